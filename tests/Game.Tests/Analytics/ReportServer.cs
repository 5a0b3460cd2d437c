using System.Text.Json.Nodes;
using Wumbles.Analytics;
using Wumbles.Game.Tests.Sdk;

namespace Wumbles.Game.Tests.Analytics;

/// <summary>An analytics service on this machine. Remembers what it has accepted.</summary>
public sealed class ReportServer : IDisposable
{
    /// <summary>Its clock at each start of the game.</summary>
    public const long Time = 1_800_000_000_000;

    private readonly LoopbackServer server;
    private readonly Lock gate = new();
    private readonly List<List<Record>> batches = [];
    private readonly string configText;

    public sealed record Record(string Event, long Time, string Text, JsonNode Json)
    {
        /// <summary>One of the event's own parameters.</summary>
        public string? this[string key] => (string?)Json["ep"]?[key];

        public override string ToString() => $"{Event} {this["c"]} {this["a"]} {this["l"]}".TrimEnd();
    }

    /// <param name="change">Changes the configuration that lies beside the game.</param>
    public ReportServer(Action<JsonNode>? change = null)
    {
        server = new(Answer);
        var config = JsonNode.Parse(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "content", "config", "analytics.json")))!;
        config["trackingEndpoint"] = server.Address + "events";
        config["timestamp"] = Time;
        change?.Invoke(config);
        configText = config.ToJsonString();
    }

    /// <summary>Off: the connection is cut.</summary>
    public bool IsReachable { get; set; } = true;

    /// <summary>Off: it still hands out its configuration.</summary>
    public bool TakesReports { get; set; } = true;

    public int ConfigRequests => server.Requests.Count(request => request.Method == "GET");

    public int Posts => server.Requests.Count(request => request.Method == "POST");

    public IReadOnlyList<IReadOnlyList<Record>> Batches
    {
        get
        {
            lock (gate)
                return [.. batches];
        }
    }

    public IReadOnlyList<Record> Records => [.. Batches.SelectMany(batch => batch)];

    /// <summary>A game whose reports come here, with a grown-up's consent or without.</summary>
    public void Start(Session session, bool allowed = true)
    {
        session.Enter();
        SdkSettings.Current = SdkSettings.Current with { AnalyticsHost = server.Address };
        if (allowed)
            UsageReports.AreAllowed = true;
        Wumbles.Start.Services(session);
    }

    public void Dispose() => server.Dispose();

    private LoopbackServer.Answer? Answer(LoopbackServer.Request request)
    {
        if (!IsReachable)
            return new("", 503);
        if (request.Method == "GET")
            return new(configText);
        if (!TakesReports)
            return new("", 503);
        var records = JsonNode.Parse(request.Body)!["records"]!.AsArray().Select(record => Read(record!["value"]!)).ToList();
        lock (gate)
            batches.Add(records);
        return new("{}");
    }

    private static Record Read(JsonNode value) =>
        new((string)value["ev"]!, long.Parse((string)value["t"]!, null), value.ToJsonString(), value);
}
