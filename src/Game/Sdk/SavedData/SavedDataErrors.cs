using System.Collections.Concurrent;
using Wumbles.Analytics;

namespace Wumbles.Sdk;

/// <summary>Tells the maker about damaged files, a few times in each run, where a grown-up allows reports.</summary>
public sealed class SavedDataErrors
{
    public const int ERROR_LIMIT = 5;

    private readonly ConcurrentQueue<string> waiting = new(); // whether they may be told stands in the data that are just being read
    private int sent;

    public void Reset()
    {
        waiting.Clear();
        Interlocked.Exchange(ref sent, 0);
    }

    public void SendError(string message)
    {
        if (SdkSettings.Current.EventCollection.Length == 0 || Interlocked.Increment(ref sent) > ERROR_LIMIT)
            return;
        waiting.Enqueue(message);
        if (SavedData.initialized)
            TellWaiting();
    }

    public void TellWaiting()
    {
        while (waiting.TryDequeue(out var message))
        {
            if (!UsageReports.AreAllowed)
                continue;
            Web.Notify($"{SdkSettings.Current.EventCollection.TrimEnd('/')}/v3/insert/temp_event?title=test&bundle_id={Uri.EscapeDataString(SystemUtils.GetBundleID())}"
                + $"&param1=saved_data_error_v2&param2=error_message&event_data={Uri.EscapeDataString(message)}");
        }
    }
}
