/*
 * Turns a minigame's start, completion and stop into one working-state event, and passes on the
 * progress that derived classes report through ProgressUpdated.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Watches a small game and tells how far it has come.</summary>
public abstract class ProgressBarInfoProviderBase<TMinigameManagerType> : Component, IProgressBarInfoProvider where TMinigameManagerType : MinigameManagerBase
{
    public required TMinigameManagerType MinigameManager { get; init; }

    protected bool IsMinigameWorking { get; private set; }

    public event Action<bool>? OnMinigameWorkingStateChanged;

    public event Action<float>? OnProgressUpdated;

    public bool IsStarted() => MinigameManager.IsStarted;

    protected override void OnCreated()
    {
        MinigameManager.OnMinigameStarted += HandleMinigameStarted;
        MinigameManager.OnMinigameCompleted += HandleMinigameEnded;
        MinigameManager.OnMinigameStopped += HandleMinigameEnded;
        // A game that was already running raised its start event before this component subscribed,
        // so the start is made up for here.
        if (IsStarted())
            HandleMinigameStarted();
    }

    protected virtual void HandleMinigameStarted()
    {
        IsMinigameWorking = true;
        OnMinigameWorkingStateChanged?.Invoke(true);
    }

    /// <summary>
    /// Listeners get a share from 0 to 1; a reported 1.2 arrives as 1.
    /// </summary>
    protected void ProgressUpdated(float progress) => OnProgressUpdated?.Invoke(Math.Clamp(progress, 0, 1));

    private void HandleMinigameEnded()
    {
        // Completion and stop both lead here, so a game that completes and is then stopped tells
        // of its end once.
        if (!IsMinigameWorking)
            return;
        IsMinigameWorking = false;
        OnMinigameWorkingStateChanged?.Invoke(false);
    }
}
