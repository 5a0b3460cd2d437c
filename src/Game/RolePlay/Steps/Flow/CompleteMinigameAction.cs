namespace Zudadezadar.Gameplay.Shared;

/// <summary>Plays a small game; done when the child has reached its goal.</summary>
public sealed class CompleteMinigameAction : ActionBase
{
    public required MinigameManagerBase MinigameManager { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        MinigameManager.OnMinigameCompleted += Complete;
        MinigameManager.StartMinigame();
    }

    public override void StopAction()
    {
        base.StopAction();
        MinigameManager.OnMinigameCompleted -= Complete;
        if (MinigameManager.IsStarted)
            MinigameManager.StopMinigame();
    }

    private void Complete()
    {
        MinigameManager.OnMinigameCompleted -= Complete;
        ActionCompleted();
    }
}
