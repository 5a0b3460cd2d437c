/*
 * Passes events on to AnalyticsTracker, all under the Subscription keyword and with 0 as the last
 * value. The install goes through SendEventOnce, the others through SendEvent.
 */
using Wumbles.Analytics;

namespace Subscription;

/// <summary>What is counted of the install, the accounts and the parental gate.</summary>
public static class SubscriptionAnalyticsTracker
{
    /// <summary>Once for each installation.</summary>
    public static void TrackGameInstall() => SendEventOnce("game_installed", "game_installed", null, null);

    public static void AccountBasicEvent(string category) => SendEvent("account", category, null);

    /// <summary>
    /// The popup calls this for each complete year, before it closes; closing it without an answer
    /// sends nothing.
    /// </summary>
    public static void ParentalGateEvent(bool success) => SendEvent("parental_gate", success ? "success" : "failure", null);

    public static void SendEvent(string category, string? action, string? label) =>
        AnalyticsTracker.TrackEvent(EventKeyword.Subscription, category, action, label, 0);

    /// <summary>
    /// The key is separate from the category, so events that share a category can still have keys
    /// of their own.
    /// </summary>
    public static void SendEventOnce(string key, string category, string? action, string? label) =>
        AnalyticsTracker.TrackEventOnce(key, EventKeyword.Subscription, category, action, label, 0);
}
