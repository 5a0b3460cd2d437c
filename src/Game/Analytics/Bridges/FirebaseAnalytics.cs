using System.Globalization;

namespace Firebase.Analytics;

/// <summary>
/// Takes the place of an outside analytics service that a desktop doesn't have: events go no further than the log.
/// </summary>
public static class FirebaseAnalytics
{
    private const int MostEvents = 200;

    public sealed record Event(string Name, IReadOnlyList<(string Key, object? Value)> Parameters)
    {
        public override string ToString() => Parameters.Aggregate(Name, (text, pair) =>
            string.Create(CultureInfo.InvariantCulture, $"{text}, {pair.Key} = {pair.Value}"));
    }

    private sealed class State
    {
        public readonly Queue<Event> Events = new();
        public bool Enabled;
    }

    /// <summary>The latest, oldest first.</summary>
    public static IReadOnlyCollection<Event> Events => Session.Current.Get<State>().Events;

    public static bool IsCollectionEnabled => Session.Current.Get<State>().Enabled;

    public static void SetAnalyticsCollectionEnabled(bool enabled) => Session.Current.Get<State>().Enabled = enabled;

    public static void LogEvent(string name, params IReadOnlyList<(string Key, object? Value)> parameters)
    {
        var events = Session.Current.Get<State>().Events;
        if (events.Count == MostEvents)
            events.Dequeue();
        var logged = new Event(name, parameters);
        events.Enqueue(logged);
        Log.Info($"Outside analytics: {logged}");
    }
}
