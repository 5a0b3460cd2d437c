namespace Zudadezadar.Gameplay.Shared;

/// <summary>Something to watch. A <see cref="CompleteCinematicAction"/> waits for its end.</summary>
public abstract class CinematicPlayer : Component
{
    private Action? onComplete;

    public bool IsPlaying { get; private set; }

    /// <summary>What leads on when it is tapped, if the child has a part in it.</summary>
    public virtual Node? Waits => null;

    /// <summary>The child has led it on.</summary>
    public event Action? GotOn;

    public virtual void PlayCinematicRequest(Action? onComplete)
    {
        if (IsPlaying)
            ConsoleLogger.LogError($"Cinematic already playing {Node.Name}", this);
        this.onComplete = onComplete;
        IsPlaying = true;
    }

    /// <summary>Nobody is called back.</summary>
    public virtual void StopCinematic()
    {
        onComplete = null;
        IsPlaying = false;
    }

    protected void CinematicEnded()
    {
        var completed = onComplete;
        StopCinematic();
        completed?.Invoke();
    }

    protected void NoteProgress() => GotOn?.Invoke();
}
