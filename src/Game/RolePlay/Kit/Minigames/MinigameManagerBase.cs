using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>A small game within a stage. <see cref="CompleteMinigameAction"/> plays it.</summary>
public abstract class MinigameManagerBase : Component, IOffersTouches
{
    public bool IsStarted { get; private set; }

    public event Action? OnMinigameStarted;

    public event Action? OnMinigameStopped;

    /// <summary>The child has reached its goal.</summary>
    public event Action? OnMinigameCompleted;

    /// <summary>The child has got on, so it needs no hand now.</summary>
    public event Action? GotOn;

    /// <summary>What the hand can show to a child that hesitates.</summary>
    public virtual IEnumerable<ChildsTurnAction.Chance> Chances => [];

    public virtual void StartMinigame()
    {
        IsStarted = true;
        OnMinigameStarted?.Invoke();
    }

    public virtual void StopMinigame()
    {
        IsStarted = false;
        OnMinigameStopped?.Invoke();
    }

    /// <summary>Brings it to its end without the child, and without telling of a completion.</summary>
    public virtual void AutocompleteMinigame() => IsStarted = false;

    public abstract void OfferTouches(List<RobotTouch> touches);

    protected virtual void MinigameCompleted() => OnMinigameCompleted?.Invoke();

    protected void NoteProgress() => GotOn?.Invoke();
}
