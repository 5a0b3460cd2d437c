namespace Wumbles.Analytics;

/// <summary>
/// Takes the place of an outside service that finds out which advertisement led to an installation. Nothing is sent:
/// it remembers what it was told, for tests and the log.
/// </summary>
public sealed class SingularSDK : Component
{
    private const int MostEvents = 200;

    private sealed class Slot
    {
        public SingularSDK? Instance;
    }

    public string SingularAPIKey { get; set; } = "";
    public string SingularAPISecret { get; set; } = "";

    /// <summary>Seconds.</summary>
    public long SessionTimeoutSec { get; set; }

    public bool IsAllTrackingStopped { get; private set; }
    public bool IsInitialized { get; private set; }
    public bool LimitsDataSharing { get; private set; }
    public bool TracksUnder13 { get; private set; }
    public Dictionary<string, string> GlobalProperties { get; } = [];

    /// <summary>The latest, oldest first.</summary>
    public Queue<string> Events { get; } = new();

    public static SingularSDK? instance => Session.Current.Get<Slot>().Instance;

    protected override void OnCreated() => Session.Get<Slot>().Instance = this;

    protected override void OnDestroyed() => Session.Get<Slot>().Instance = null;

    public void StopAllTracking() => IsAllTrackingStopped = true;

    public void ResumeAllTracking() => IsAllTrackingStopped = false;

    public void LimitDataSharing(bool limit) => LimitsDataSharing = limit;

    public void TrackingUnder13() => TracksUnder13 = true;

    /// <summary>Never written anywhere.</summary>
    public string? CustomUserId { get; private set; }

    public void SetCustomUserId(string id) => CustomUserId = id;

    public void UnsetCustomUserId() => CustomUserId = null;

    public void InitializeSingularSDK() => IsInitialized = true;

    public void Event(string name, params ReadOnlySpan<(string Key, string? Value)> attributes)
    {
        foreach (var (key, value) in attributes)
            name += $", {key} = {value}";
        if (IsAllTrackingStopped)
            return;
        if (Events.Count == MostEvents)
            Events.Dequeue();
        Events.Enqueue(name);
        Log.Info($"Attribution: {name}");
    }
}
