namespace Zudadezadar.Gameplay.Shared;

/// <summary>The head of a chain of steps. The chain below it ends there, and never goes on beside it.</summary>
public sealed class FirstActionStarter : Component
{
    public bool IsActionsStarted { get; private set; }

    public void StartFirstAction()
    {
        IsActionsStarted = true;
        var first = ActionStartFunctionality.FirstReady(Node);
        if (first == null)
            ConsoleLogger.LogWarning("FirstActionStarter: No actions found to start.", this);
        else if (first.IsWorking)
            ConsoleLogger.LogWarning("FirstActionStarter: Action is already working, cannot start it again.", first);
        else
            first.StartAction();
    }
}
