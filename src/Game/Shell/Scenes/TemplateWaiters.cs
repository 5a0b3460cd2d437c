namespace Wumbles.Shell;

/// <summary>Those who wait for a service whose templates are still being fetched.</summary>
internal sealed class TemplateWaiters
{
    private readonly Queue<Action> requests = new();

    /// <summary>Called once, when the start is over.</summary>
    public Action? OnInitializationComplete { get; set; }

    public void Add(Action request) => requests.Enqueue(request);

    /// <summary>After a failed start: a later one must not carry out old requests out of the blue.</summary>
    public void DropRequests() => requests.Clear();

    public void Answer()
    {
        var complete = OnInitializationComplete;
        OnInitializationComplete = null;
        complete?.Invoke();
        while (requests.TryDequeue(out var request))
            request();
    }
}
