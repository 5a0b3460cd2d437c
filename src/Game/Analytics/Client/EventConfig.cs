using System.Globalization;
using Wumbles.DevTools;

namespace Wumbles.Analytics;

public sealed class KeyValue
{
    public string k { get; set; } = "";
    public string v { get; set; } = "";
}

/// <summary>What the service wants of one kind of event, and what this run has sent of it.</summary>
public sealed class EventConfig
{
    private int leftEvents = -1; // until the first check
    private bool eventThrottlingEnabled;
    private bool eventThrottlingReached;
    private double eventThrottlingWindow;
    private int eventThrottlingThreshold;
    private readonly Queue<float> lastEvents = new();

    public string ev { get; set; } = "";

    /// <summary>May be sent. Throttling switches it off.</summary>
    public bool en { get; set; }

    /// <summary>The most in one run; negative for no limit.</summary>
    public int mts { get; set; }

    /// <summary>The most parameters; negative for no limit.</summary>
    public int mp { get; set; }

    /// <summary>Only users whose sampling number is at most this send it.</summary>
    public double p { get; set; }

    /// <summary>Further settings.</summary>
    public List<KeyValue> pr { get; set; } = [];

    public string GetString(string key, string @default) => pr.Find(pair => pair.k == key)?.v ?? @default;

    public int GetInt(string key, int @default) =>
        int.TryParse(GetString(key, ""), CultureInfo.InvariantCulture, out var value) ? value : @default;

    public float GetFloat(string key, float @default) =>
        GetString(key, "") is { Length: > 0 } text ? MathUtils.ParseFloat(text, @default) : @default;

    public bool GetBool(string key) => GetString(key, "").ToLowerInvariant() is "true" or "t" or "1";

    public void SetThrottlingParameters(double window, int threshold)
    {
        eventThrottlingWindow = window;
        eventThrottlingThreshold = threshold;
        eventThrottlingEnabled = true;
    }

    /// <param name="percentage">The user's sampling number.</param>
    public bool CanSend(double percentage, out SendResult reason)
    {
        reason = !en ? eventThrottlingReached ? SendResult.FailedThrottleLimitsReached : SendResult.FailedEventDisabled
            : !CheckPercentage(percentage) ? SendResult.FailedEventPercentage
            : !CheckEventTrackCount() ? SendResult.FailedEventTrackLimitsReached
            : SendResult.Success;
        return reason == SendResult.Success;
    }

    public bool CheckPercentage(double percentage) => p >= percentage;

    public bool CheckEventTrackCount()
    {
        if (mts < 0)
            return true;
        if (leftEvents == -1)
            leftEvents = mts;
        return leftEvents > 0;
    }

    /// <summary>Counts an event that is about to be sent.</summary>
    public void UpdateStats(NobiBeaconEvent sent)
    {
        if (mts >= 0)
            leftEvents--;
        if (eventThrottlingEnabled)
            UpdateThrottling(sent);
    }

    private void UpdateThrottling(NobiBeaconEvent sent)
    {
        lastEvents.Enqueue(sent.realtimeSinceStartup);
        while (lastEvents.TryPeek(out var oldest) && oldest + eventThrottlingWindow < NobiBeaconWrapper.RealtimeSinceStartup)
            lastEvents.Dequeue();
        if (lastEvents.Count < eventThrottlingThreshold)
            return;
        en = false;
        eventThrottlingReached = true;
        SDKDebug.Log(SDKDebug.ServiceName.NobiBeacon, $"EventConfig::UpdateThrottling(NobiBeaconEvent) - {sent.eventName} is banned for this session!");
    }
}
