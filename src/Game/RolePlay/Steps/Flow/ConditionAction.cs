namespace Zudadezadar.Gameplay.Shared;

public interface ICondition
{
    bool IsConditionMet();
}

/// <summary>What depends on conditions.</summary>
public interface IConditionFunctionalityRunner
{
    /// <summary>The script waits for it.</summary>
    bool IsWorking => false;

    void Run(bool conditionMet);

    void Stop()
    {
    }
}

/// <summary>Any question, asked when its turn comes.</summary>
public sealed class FunctionCondition(Func<bool> isMet) : ICondition
{
    public bool IsConditionMet() => isMet();
}

/// <summary>Asks whether all conditions are met, tells those who depend on it, and then the script goes on.</summary>
public sealed class ConditionAction : ActionBase
{
    public required IReadOnlyList<ICondition> Conditions { get; init; }

    public required IReadOnlyList<IConditionFunctionalityRunner> ConditionFunctionalityRunners { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        var areMet = Conditions.All(static condition => condition.IsConditionMet());
        foreach (var runner in ConditionFunctionalityRunners)
            runner.Run(areMet);
        CompleteWhen(HaveRunnersEnded);
    }

    public override void StopAction()
    {
        base.StopAction();
        foreach (var runner in ConditionFunctionalityRunners)
            runner.Stop();
    }

    private bool HaveRunnersEnded()
    {
        for (var i = 0; i < ConditionFunctionalityRunners.Count; i++)
        {
            if (ConditionFunctionalityRunners[i].IsWorking)
                return false;
        }
        return true;
    }
}
