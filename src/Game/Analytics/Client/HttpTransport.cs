using System.Text;

namespace Wumbles.Analytics;

/// <summary>Speaks to a real service.</summary>
public sealed class HttpTransport : IAnalyticsTransport
{
    private readonly string host;
    private readonly Session session = Session.Current;
    private Task last = Task.CompletedTask;
    private Action stopAll = static () => { };
    private CancellationToken stop;

    public HttpTransport(string host)
    {
        this.host = host;
        Stop(); // from here on, the next one can
    }

    public string ConfigAddress => host.TrimEnd('/') + "/api/v1/config";

    public void GetConfig(string link, Action<bool, string> answer) => Send(new(link), null, answer);

    public void Post(Uri endpoint, string body, Action<bool, string> answer) => Send(endpoint, body, answer);

    /// <summary>A grown-up has said no: that counts for what waits and for what is on its way.</summary>
    public void Stop()
    {
        stopAll();
        var next = new CancellationTokenSource();
        (stopAll, stop) = (next.Cancel, next.Token);
    }

    private void Send(Uri address, string? body, Action<bool, string> answer)
    {
        if (!Web.IsSafe(address))
        {
            NobiLogger.LogError($"Usage reports are not sent to {address.Host}: its address must begin with https.");
            session.Post(() => answer(false, ""));
            return;
        }
        var (before, mayGo) = (last, stop);
        last = Task.Run(async () =>
        {
            await before.ConfigureAwait(false); // or a later report would overtake an earlier one
            var (success, text) = await Ask(address, body, mayGo).ConfigureAwait(false);
            session.Post(() => answer(success, text));
        });
    }

    private static async Task<(bool, string)> Ask(Uri address, string? body, CancellationToken stop)
    {
        try
        {
            stop.ThrowIfCancellationRequested();
            using var request = new HttpRequestMessage(body == null ? HttpMethod.Get : HttpMethod.Post, address);
            if (body != null)
            {
                request.Content = new ByteArrayContent(Encoding.UTF8.GetBytes(body));
                request.Content.Headers.ContentType = new("application/json");
            }
            using var answer = await Web.Client.SendAsync(request, stop).ConfigureAwait(false);
            return (answer.IsSuccessStatusCode, await answer.Content.ReadAsStringAsync(stop).ConfigureAwait(false));
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException or IOException or InvalidOperationException or NotSupportedException)
        {
            return (false, exception.Message);
        }
    }
}
