/*
 * Decides whether an event may go out, by the service's configuration and this user's sampling
 * number. CanSendEvent goes from checks on the whole client to those on the single event and stops
 * at the first that fails; Refuse then logs the reason and tells the event's listeners. A refused
 * event still belongs to the caller.
 */
namespace Wumbles.Analytics;

/// <summary>The gate: which events the service wants, how often and from whom.</summary>
public sealed partial class NobiBeaconWrapper
{
    /// <summary>
    /// Default events are searched first, so they win over a custom event of the same name. Null
    /// without a configuration or a match.
    /// </summary>
    public static EventConfig? GetConfigForEvent(string eventName) =>
        Config?.defaultEvents?.Find(entry => entry.ev == eventName) ?? Config?.customEvents?.Find(entry => entry.ev == eventName);

    /// <summary>A pass counts as one sending.</summary>
    public bool CanSendEvent(NobiBeaconEvent asked)
    {
        // Not being ready is no refusal: nothing is logged and the listeners hear nothing.
        if (!initialized || config == null)
            return false;
        if (config.maxSessionLength < RealtimeSinceStartup)
            return Refuse(asked, SendResult.FailedSessionTooLong, "Session is too long!");
        if (asked.eventType == EventType.defaultEvent && !config.defaultEventsEnabled)
            return Refuse(asked, SendResult.FailedEventTypeDisabled, "Default events disabled!");
        if (asked.eventType == EventType.customEvent && !config.customEventsEnabled)
            return Refuse(asked, SendResult.FailedEventTypeDisabled, "Custom events disabled!");
        if (GetConfigForEvent(asked.eventName) is not { } entry)
            return Refuse(asked, SendResult.FailedEventConfigDoesNotExist, "Cannot send event!\nEvent config is null");
        if (!entry.CanSend(userEventsPercentage, out var reason))
            return Refuse(asked, reason, $"Cannot send event!\n{reason}");
        // A negative limit means none; with a limit of 5, five parameters pass and six are
        // refused.
        if (entry.mp >= 0 && asked.eventParametersCount > entry.mp)
            return Refuse(asked, SendResult.FailedParameterCountExceeded, "Cannot send event! Optional parameters count is higher than allowed!");
        // Comes last, so that refused events don't enter the statistics.
        entry.UpdateStats(asked);
        return true;
    }

    private static bool Refuse(NobiBeaconEvent asked, SendResult reason, string message)
    {
        Logger.LogError($"NobiBeaconWrapper::CanSendEvent(NobiBeaconEvent) - {asked.eventName}, {message}");
        asked.InvokeResultAction(reason);
        return false;
    }
}
