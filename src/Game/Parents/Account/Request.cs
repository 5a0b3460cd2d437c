using System.Text.Json;
using Subscription.Auth;
using Wumbles.Parents;

namespace Subscription.Database;

/// <summary>Posts forms to the account service, or to its stand-in on this computer. Answers come on the game's thread.</summary>
public static class Request
{
    private static readonly TimeSpan longestWait = TimeSpan.FromSeconds(30);

    private sealed class Line : IDisposable
    {
        private readonly HttpClient local = new(new LocalAccountService());

        public HttpClient Client => AuthenticationConfig.IsLocal ? local : Web.Client;

        public void Dispose() => local.Dispose();
    }

    /// <param name="callback">Whether it worked, and what was answered, also when it didn't.</param>
    public static void Post(string? url, WWWForm form, Action<bool, string> callback)
    {
        if (string.IsNullOrEmpty(url))
        {
            callback(false, "");
            return;
        }
        var session = Session.Current;
        var client = session.Get<Line>().Client;
        Task.Run(async () =>
        {
            var (success, text) = await Send(client, url, form).ConfigureAwait(false);
            session.Post(() => callback(success, text));
        });
    }

    /// <param name="callback">Receives nothing when it failed or the answer can't be read; for a text always what was answered, for a bool whether it worked.</param>
    public static void Post<T>(string? url, WWWForm form, Action<T?> callback) => Post(url, form, (success, text) => callback(Convert<T>(success, text)));

    internal static T? Convert<T>(bool success, string text)
    {
        if (typeof(T) == typeof(bool))
            return (T)(object)success;
        if (typeof(T) == typeof(string))
            return (T)(object)text;
        return success ? Read<T>(text) : default;
    }

    /// <returns>Nothing when the text doesn't fit.</returns>
    public static T? Read<T>(string text)
    {
        try
        {
            return SdkJson.Read<T>(text);
        }
        catch (JsonException exception)
        {
            Log.Error($"The account service's answer is no {typeof(T).Name}: {exception.Message}");
            return default;
        }
    }

    // Neither forms nor answers are logged: they hold passwords and tokens.
    private static async Task<(bool Success, string Text)> Send(HttpClient client, string url, WWWForm form)
    {
        try
        {
            var address = new Uri(url);
            if (address.Scheme != Uri.UriSchemeHttps && !address.IsLoopback)
            {
                Log.Error($"Nothing is sent to {address.Host}: its address must begin with https.");
                return (false, "");
            }
            using var limit = new CancellationTokenSource(longestWait);
            using var content = new FormUrlEncodedContent(form.Fields);
            using var answer = await client.PostAsync(address, content, limit.Token).ConfigureAwait(false);
            if (!answer.IsSuccessStatusCode)
                Log.Warning($"Request.Post error:\n{address.AbsolutePath} answered {(int)answer.StatusCode}");
            return (answer.IsSuccessStatusCode, await answer.Content.ReadAsStringAsync(limit.Token).ConfigureAwait(false));
        }
        catch (Exception exception) // whatever it is: somebody waits for an answer under an overlay
        {
            Log.Warning($"Request.Post error:\n{exception.Message}");
            return (false, "");
        }
    }
}
