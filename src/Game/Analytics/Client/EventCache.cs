namespace Wumbles.Analytics;

/// <summary>Keeps what a mandatory event said the first time, until the service has taken it.</summary>
internal static class EventCache
{
    public static string TryGetCachedEvent(NobiBeaconEvent item)
    {
        var key = "nobi_beacon_cached_event_" + item.eventName;
        item.SendResultAction += result =>
        {
            if (result == SendResult.Success)
                SavedData.DeleteKey(key);
        };
        if (SavedData.GetJSON(key) is { Length: > 0 } known)
            return known;
        var text = item.ToJson();
        SavedData.SetJSON(key, text);
        return text;
    }
}
