namespace Wumbles.Sdk;

/// <summary>
/// Runs actions from any thread on the game's own, in the next step. Actions that these add run in the same step.
/// </summary>
public sealed class MainThreadExecutor
{
    private readonly Session session = Session.Current;
    private readonly Queue<Action> actions = new();

    public static MainThreadExecutor Instance => Session.Current.Get<MainThreadExecutor>();

    public void Execute(Action action)
    {
        lock (actions)
        {
            actions.Enqueue(action);
            if (actions.Count == 1)
                session.Post(Drain);
        }
    }

    private void Drain()
    {
        while (true)
        {
            Action? action;
            lock (actions)
            {
                if (!actions.TryPeek(out action))
                    return;
            }
            session.Guard(action, nameof(MainThreadExecutor));
            lock (actions)
                actions.Dequeue(); // only now, so that what it added found the queue busy
        }
    }
}
