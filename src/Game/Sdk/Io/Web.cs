using System.Net.NetworkInformation;

namespace Wumbles.Sdk;

/// <summary>Requests to servers. The game looks now and then whether they are done; it never waits.</summary>
public static class Web
{
    private const int LargestAnswer = 50_000_000; // bytes: a larger one could take all of the memory

    /// <summary>Shared by all games of the process; it keeps nothing of theirs. The one door to the outside.</summary>
    public static HttpClient Client { get; } = new(new Door()) { Timeout = TimeSpan.FromSeconds(60), MaxResponseContentBufferSize = LargestAnswer };

    /// <summary>Whatever is asked for, on any thread.</summary>
    public static event Action<Uri>? Requested;

    /// <summary>Nobody on the way may read or change what is said. This computer itself is for tests.</summary>
    public static bool IsSafe(Uri address) => address.Scheme == Uri.UriSchemeHttps || (address.Scheme == Uri.UriSchemeHttp && address.IsLoopback);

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

    private sealed class Door() : DelegatingHandler(new SocketsHttpHandler())
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            var address = request.RequestUri!;
            Requested?.Invoke(address);
            return IsSafe(address) ? base.SendAsync(request, cancellationToken) : throw new HttpRequestException($"{address.Host} isn't asked: its address must begin with https.");
        }
    }
}
