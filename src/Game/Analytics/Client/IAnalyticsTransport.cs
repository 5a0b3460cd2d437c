namespace Wumbles.Analytics;

/// <summary>The way to the analytics service. Answers come on the game's thread; the text is empty when there is none.</summary>
public interface IAnalyticsTransport
{
    /// <summary>Nothing more of what was asked for may leave.</summary>
    void Stop()
    {
    }

    /// <summary>The address that configurations come from, for the log.</summary>
    string ConfigAddress { get; }

    void GetConfig(string link, Action<bool, string> answer);

    void Post(Uri endpoint, string body, Action<bool, string> answer);
}
