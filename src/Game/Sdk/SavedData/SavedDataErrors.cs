namespace Wumbles.Sdk;

/// <summary>Tells the maker about damaged files, a few times in each run.</summary>
public sealed class SavedDataErrors
{
    public const int ERROR_LIMIT = 5;

    private int sent;

    public void Reset() => Interlocked.Exchange(ref sent, 0);

    public void SendError(string message)
    {
        var endpoint = SdkSettings.Current.EventCollection;
        if (endpoint.Length == 0 || Interlocked.Increment(ref sent) > ERROR_LIMIT)
            return;
        var bundleId = Uri.EscapeDataString(SystemUtils.GetBundleID());
        Web.Notify($"{endpoint.TrimEnd('/')}/v3/insert/temp_event?title=test&bundle_id={bundleId}"
            + $"&param1=saved_data_error_v2&param2=error_message&event_data={Uri.EscapeDataString(message)}");
    }
}
