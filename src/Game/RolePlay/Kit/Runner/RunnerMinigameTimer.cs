/*
 * Counts down in OnStep and calls back once when the time is used up. Starting it again replaces
 * both the time and the callback.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>How long a run still has no end.</summary>
public sealed class RunnerMinigameTimer : Component
{
    private Action? onCompleted;

    public float Duration { get; private set; }

    public float TimeLeft { get; private set; }

    public bool IsWorking { get; private set; }

    public void StartTimer(float timeToWait, Action onCompleted)
    {
        this.onCompleted = onCompleted;
        Duration = TimeLeft = timeToWait;
        IsWorking = true;
    }

    /// <summary>Nobody is called back.</summary>
    public void StopTimer() => IsWorking = false;

    public void TimerCompleted()
    {
        // Cleared before the callback, so that a callback that starts the timer again isn't
        // switched off afterwards.
        IsWorking = false;
        onCompleted?.Invoke();
    }

    protected override void OnStep()
    {
        if (IsWorking && (TimeLeft -= Time.Delta) <= 0)
            TimerCompleted();
    }
}
