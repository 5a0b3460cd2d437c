using System.Text;

namespace Wumbles.Analytics;

/// <summary>Speaks to a real service.</summary>
public sealed class HttpTransport(string host) : IAnalyticsTransport
{
    private readonly Session session = Session.Current;
    private Task last = Task.CompletedTask;

    public string ConfigAddress => host.TrimEnd('/') + "/api/v1/config";

    /// <summary>What a child does may not be read on the way. This computer itself is for tests.</summary>
    public static bool IsSafe(Uri address) => address.Scheme == Uri.UriSchemeHttps || (address.Scheme == Uri.UriSchemeHttp && address.IsLoopback);

    public void GetConfig(string link, Action<bool, string> answer) => Send(new(link), null, answer);

    public void Post(Uri endpoint, string body, Action<bool, string> answer) => Send(endpoint, body, answer);

    private void Send(Uri address, string? body, Action<bool, string> answer)
    {
        if (!IsSafe(address))
        {
            NobiLogger.LogError($"Usage reports are not sent to {address.Host}: its address must begin with https.");
            session.Post(() => answer(false, ""));
            return;
        }
        var before = last;
        last = Task.Run(async () =>
        {
            await before.ConfigureAwait(false); // or a later report would overtake an earlier one
            var (success, text) = await Ask(address, body).ConfigureAwait(false);
            session.Post(() => answer(success, text));
        });
    }

    private static async Task<(bool, string)> Ask(Uri address, string? body)
    {
        try
        {
            using var request = new HttpRequestMessage(body == null ? HttpMethod.Get : HttpMethod.Post, address);
            if (body != null)
            {
                request.Content = new ByteArrayContent(Encoding.UTF8.GetBytes(body));
                request.Content.Headers.ContentType = new("application/json");
            }
            using var answer = await Web.Client.SendAsync(request).ConfigureAwait(false);
            return (answer.IsSuccessStatusCode, await answer.Content.ReadAsStringAsync().ConfigureAwait(false));
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException or IOException)
        {
            return (false, exception.Message);
        }
    }
}
