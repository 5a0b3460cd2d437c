namespace Subscription.Database;

/// <summary>The addresses that are being asked, and who wants to know when that begins and ends.</summary>
public sealed class CurrentlyRunningRequestsList
{
    private readonly HashSet<string> running = [];
    private readonly Dictionary<string, Action<bool>?> events = [];

    public bool Contains(string url) => running.Contains(url);

    public void Add(string url)
    {
        running.Add(url);
        events.GetValueOrDefault(url)?.Invoke(true);
    }

    public void Remove(string url)
    {
        running.Remove(url);
        events.GetValueOrDefault(url)?.Invoke(false);
    }

    /// <param name="callback">Hears true when a request to the address begins, and false when it ends.</param>
    public void AddEvent(string url, Action<bool>? callback) => events[url] = events.GetValueOrDefault(url) + callback;

    public void RemoveEvent(string url, Action<bool>? callback) => events[url] = events.GetValueOrDefault(url) - callback;
}
