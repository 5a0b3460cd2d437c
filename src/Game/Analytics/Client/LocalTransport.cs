using System.Text.Json;
using System.Text.Json.Nodes;

namespace Wumbles.Analytics;

/// <summary>Stands in for the service while no address is set: the configuration lies beside the program, and reports end here.</summary>
public sealed class LocalTransport : IAnalyticsTransport
{
    private readonly Session session = Session.Current;
    private readonly SerialQueue work = new();

    public string ConfigAddress => Path.Combine(session.Options.ContentFolder, "config", "analytics.json");

    public void GetConfig(string link, Action<bool, string> answer) => work.Run(() =>
    {
        var (success, text) = (true, "");
        try
        {
            var config = JsonNode.Parse(File.ReadAllText(ConfigAddress))!;
            config["timestamp"] = session.Clock.Calendar().ToUnixTimeMilliseconds();
            text = config.ToJsonString();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            (success, text) = (false, exception.Message);
        }
        session.Post(() => answer(success, text));
    });

    public void Post(Uri endpoint, string body, Action<bool, string> answer) => session.Post(() => answer(true, ""));
}
