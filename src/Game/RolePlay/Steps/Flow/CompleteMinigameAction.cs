using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Plays a small game; done when the child has reached its goal.</summary>
public sealed class CompleteMinigameAction : ChildsTurnAction
{
    public required MinigameManagerBase MinigameManager { get; init; }

    public override IEnumerable<Chance> Chances => MinigameManager.Chances;

    public override void StartAction()
    {
        base.StartAction();
        MinigameManager.OnMinigameCompleted += Complete;
        MinigameManager.GotOn += NoteProgress;
        MinigameManager.StartMinigame();
    }

    public override void StopAction()
    {
        base.StopAction();
        Forget();
        if (MinigameManager.IsStarted)
            MinigameManager.StopMinigame();
    }

    // The game itself knows best how it is played.
    public override void OfferTouches(List<RobotTouch> touches)
    {
    }

    private void Complete()
    {
        Forget();
        ActionCompleted();
    }

    private void Forget()
    {
        MinigameManager.OnMinigameCompleted -= Complete;
        MinigameManager.GotOn -= NoteProgress;
    }
}
