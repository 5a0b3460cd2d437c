using System.Net.NetworkInformation;

namespace Wumbles.Sdk;

/// <summary>Requests to servers. The game looks now and then whether they are done; it never waits.</summary>
public static class Web
{
    /// <summary>Shared by all games of the process; it keeps nothing of theirs.</summary>
    public static HttpClient Client { get; } = new() { Timeout = TimeSpan.FromSeconds(60) };

    /// <returns>Null for every kind of failure, being offline included.</returns>
    public static Task<string?> GetText(string address) => Task.Run(async () =>
    {
        try
        {
            var uri = new Uri(address);
            if (!uri.IsLoopback && !NetworkInterface.GetIsNetworkAvailable())
                return null;
            using var answer = await Client.GetAsync(uri).ConfigureAwait(false);
            return answer.IsSuccessStatusCode ? await answer.Content.ReadAsStringAsync().ConfigureAwait(false) : null;
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException or UriFormatException
            or InvalidOperationException or NotSupportedException or IOException or NetworkInformationException)
        {
            return null;
        }
    });

    /// <summary>Sends without waiting; nobody learns how it ended.</summary>
    public static void Notify(string address) => _ = GetText(address);
}
