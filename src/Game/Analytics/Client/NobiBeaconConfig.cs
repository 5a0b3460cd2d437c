namespace Wumbles.Analytics;

/// <summary>What the analytics service tells the client at each start. Members that are missing keep their defaults.</summary>
public sealed class NobiBeaconConfig
{
    public string country { get; set; } = "";

    /// <summary>Where events are posted to.</summary>
    public string trackingEndpoint { get; set; } = "";

    public bool defaultEventsEnabled { get; set; }
    public bool customEventsEnabled { get; set; }

    /// <summary>Seconds on the client's clock; later nothing is sent.</summary>
    public double maxSessionLength { get; set; }

    /// <summary>Put at the head of every post.</summary>
    public string value_schema { get; set; } = "";

    public int platformId { get; set; }

    /// <summary>The service's time in milliseconds.</summary>
    public long timestamp { get; set; }

    public bool eventThrottlingEnabled { get; set; }

    /// <summary>Seconds.</summary>
    public int eventThrottlingWindow { get; set; }

    public int eventThrottlingThreshold { get; set; }

    /// <summary>Events that failed go out with the next ones.</summary>
    public bool sessionEventCachingEnabled { get; set; } = true;

    public List<EventConfig>? defaultEvents { get; set; }
    public List<EventConfig>? customEvents { get; set; }

    public bool IsUsable => defaultEvents != null && trackingEndpoint.Length > 0;

    public IEnumerable<EventConfig> AllEvents => (defaultEvents ?? []).Concat(customEvents ?? []);

    public void UpdateEventThrottling()
    {
        if (!eventThrottlingEnabled)
            return;
        foreach (var config in AllEvents)
            config.SetThrottlingParameters(eventThrottlingWindow, eventThrottlingThreshold);
    }
}
