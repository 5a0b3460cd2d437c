using System.Text.Json;
using System.Text.Json.Nodes;

namespace Wumbles.Analytics;

/// <summary>
/// Stands in for the service while no address is set: nothing leaves this computer. The configuration lies beside the
/// program, and reports go into a file for whoever wants to see them.
/// </summary>
public sealed class LocalTransport : IAnalyticsTransport, IDisposable
{
    public const string ReportsName = "usage_reports.jsonl";

    /// <summary>In bytes. A full file becomes the old one, which takes the place of the one before.</summary>
    public const int MostBytes = 512 * 1024;

    private readonly Session session = Session.Current;
    private readonly SerialQueue work = new();

    public string ConfigAddress => Path.Combine(session.Options.ContentFolder, "config", "analytics.json");

    public void GetConfig(string link, Action<bool, string> answer) => Run(() =>
    {
        var config = JsonNode.Parse(File.ReadAllText(ConfigAddress))!;
        config["timestamp"] = session.Clock.Calendar().ToUnixTimeMilliseconds();
        return config.ToJsonString();
    }, answer);

    public void Post(Uri endpoint, string body, Action<bool, string> answer) => Run(() =>
    {
        var path = Path.Combine(session.Options.DataFolder, ReportsName);
        Directory.CreateDirectory(session.Options.DataFolder);
        if (File.Exists(path) && new FileInfo(path).Length + body.Length > MostBytes)
            File.Move(path, path + ".old", overwrite: true);
        SafeFile.Append(path, body + "\n");
        return "";
    }, answer);

    /// <summary>What was made last is on the disk before the game is gone.</summary>
    public void Dispose() => work.Drain(TimeSpan.FromSeconds(5));

    private void Run(Func<string> action, Action<bool, string> answer) => work.Run(() =>
    {
        var (success, text) = (true, "");
        try
        {
            text = action();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            (success, text) = (false, exception.Message);
        }
        session.Post(() => answer(success, text));
    });
}
