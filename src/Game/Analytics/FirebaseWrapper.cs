namespace Wumbles.Analytics;

/// <summary>Events for an outside analytics service. A desktop has none, so they only reach the log.</summary>
public static class FirebaseWrapper
{
    public static void TrackGenericEvent(string name) => Log.Info($"Outside analytics: {name}");

    public static void TrackGenericEvent(string name, string parameter, string value) =>
        Log.Info($"Outside analytics: {name}, {parameter} = {value}");
}
