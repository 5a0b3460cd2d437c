namespace Zudadezadar.Gameplay.Shared;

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
