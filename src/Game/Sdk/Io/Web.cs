namespace Wumbles.Sdk;

/// <summary>Requests to servers. Answers are looked at, not waited for.</summary>
public static class Web
{
    // Connections are shared by all games of the process; it keeps nothing of theirs.
    private static readonly HttpClient client = new() { Timeout = TimeSpan.FromSeconds(60) };

    public static HttpClient Client => client;

    /// <summary>Sends without waiting; nobody learns how it ended.</summary>
    public static void Notify(string address) => _ = SendQuietly(address);

    private static async Task SendQuietly(string address)
    {
        try
        {
            using var answer = await client.GetAsync(address).ConfigureAwait(false);
        }
        catch (Exception exception) when (exception is HttpRequestException or TaskCanceledException or UriFormatException or InvalidOperationException)
        {
            // Offline is normal.
        }
    }
}
