using Wumbles.Analytics;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>One visit to a place: its music, and what is reported of it.</summary>
public sealed class RolePlayVisit : Component, IVisit
{
    private double startTime;

    public required BaseActivityData Data { get; init; }

    /// <summary>The child goes before the end.</summary>
    public event Action? Left;

    public void LeaveForElsewhere()
    {
        Left?.Invoke();
        ScenesManager.Instance.LeaveForElsewhere();
    }

    protected override void OnCreated()
    {
        startTime = Time.Now;
        AudioController.TryInitialize();
    }

    protected override void OnStarted()
    {
        Data.AudioData.MixerSnapshot?.TransitionTo(0);
        AudioManager.PlaySoundtrack(Data.AudioData.BackgroundMusic);
        AnalyticsTracker.TrackActivityStarted(Data.ActivityName, default);
    }

    protected override void OnDestroyed() => AnalyticsTrackerPersistentData.AddTimeSpentInScene(Data.Scene, (int)(Time.Now - startTime));
}
