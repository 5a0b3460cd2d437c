using System.Net.Http.Headers;
using System.Text;
using System.Text.Json;

namespace Wumbles.DevTools;

/// <summary>What the snapshot service has sent.</summary>
/// <param name="Error">Set when no answer came at all.</param>
public sealed record SnapshotAnswer(string ContentType, byte[] Body, string? Error = null)
{
    /// <returns>Null when it is something else.</returns>
    public T? Read<T>() where T : class
    {
        try
        {
            return SdkJson.Read<T>(Encoding.UTF8.GetString(Body));
        }
        catch (JsonException)
        {
            return null;
        }
    }
}

/// <summary>The requests that the maker's snapshot service understands.</summary>
public static class SnapshotService
{
    public const string CONTENT_TYPE_ZIP = "application/zip";
    public const string CONTENT_TYPE_JSON = "application/json";

    private static readonly TimeSpan limit = TimeSpan.FromMinutes(1);

    public static Task<SnapshotAnswer> GetSessionToken(string name, string password)
    {
        var request = new HttpRequestMessage(HttpMethod.Get, Address("login", ""));
        request.Headers.Add("login-username", Uri.EscapeDataString(name));
        request.Headers.Add("login-password", Uri.EscapeDataString(password));
        return Send(request);
    }

    public static Task<SnapshotAnswer> List(string token) => Send(new(HttpMethod.Get, Address("get", Query(token))));

    public static Task<SnapshotAnswer> Upload(string token, string name, byte[] archive)
    {
        name = name.Replace("\"", "%22", StringComparison.Ordinal); // as browsers do in forms
        var file = new ByteArrayContent(archive);
        file.Headers.ContentType = new MediaTypeHeaderValue(CONTENT_TYPE_ZIP);
        // Written here, and into no form that reads it again: "Für Oma" would travel as a code that the service keeps as the name, and "Oma\" without any.
        file.Headers.TryAddWithoutValidation("Content-Disposition", $"form-data; name=\"{name}\"; filename=\"{name}.zip\"");
        var form = new MultipartContent("form-data") { HeaderEncodingSelector = static (_, _) => Encoding.UTF8 };
        form.Add(file);
        return Send(new(HttpMethod.Post, Address("upload", Query(token))) { Content = form });
    }

    public static Task<SnapshotAnswer> Delete(string token, string name) =>
        Send(new(HttpMethod.Get, Address("delete", $"{Query(token)}&file={Uri.EscapeDataString(name)}")));

    public static Task<SnapshotAnswer> Download(string url) => Send(new(HttpMethod.Get, new Uri(url, UriKind.RelativeOrAbsolute)));

    private static Uri Address(string operation, string query) =>
        new($"{SdkSettings.Current.SnapshotHost.TrimEnd('/')}/saved_data_manager/{operation}{query}", UriKind.RelativeOrAbsolute);

    private static string Query(string token) => $"?{token}&bundle_id={SystemUtils.GetBundleID()}";

    private static Task<SnapshotAnswer> Send(HttpRequestMessage request) => Task.Run(async () =>
    {
        using (request)
        {
            // A login and a family's progress don't travel in the open.
            if (request.RequestUri is not { IsAbsoluteUri: true } address || address.Scheme != Uri.UriSchemeHttps && !address.IsLoopback)
                return new("", [], "The address of the snapshot service doesn't begin with https.");
            try
            {
                using var stop = new CancellationTokenSource(limit);
                using var answer = await Web.Client.SendAsync(request, stop.Token).ConfigureAwait(false);
                var body = await answer.Content.ReadAsByteArrayAsync(stop.Token).ConfigureAwait(false);
                return new SnapshotAnswer(answer.Content.Headers.ContentType?.ToString() ?? "", body);
            }
            catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException or IOException or InvalidOperationException or NotSupportedException)
            {
                return new("", [], exception.Message);
            }
        }
    });
}
