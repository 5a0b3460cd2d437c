namespace Zudadezadar.Gameplay.Shared;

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
