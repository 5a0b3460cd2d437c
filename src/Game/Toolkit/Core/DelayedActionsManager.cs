namespace Utility;

/// <summary>Runs actions some steps later. Pending ones go with their scene.</summary>
public sealed class DelayedActionsManager : MonoSingleton<DelayedActionsManager>
{
    private readonly OrderedDictionary<Guid, DelayedActionData> delayedActions = [];
    private readonly List<Guid> due = [];

    /// <param name="frames">1 is the next step.</param>
    /// <returns>What <see cref="TryCancelCall"/> takes.</returns>
    public static Guid DelayedCall(Action? action, int frames)
    {
        var id = Guid.NewGuid();
        Instance.delayedActions.Add(id, new DelayedActionData(action, frames));
        return id;
    }

    /// <returns>False when it ran already, was cancelled or belonged to another scene.</returns>
    public static bool TryCancelCall(Guid id) => Instance.delayedActions.Remove(id);

    protected override void OnStep()
    {
        if (delayedActions.Count == 0)
            return;
        due.Clear();
        foreach (var (id, call) in delayedActions)
        {
            if (--call.RemainingFrames <= 0)
                due.Add(id);
        }
        foreach (var id in due)
        {
            // Taken out before it runs: one that fails must not stop the others or be tried for ever.
            if (delayedActions.Remove(id, out var call) && call.Action != null)
                Session.Guard(call.Action, "delayed call");
        }
    }

    private sealed class DelayedActionData(Action? action, int frames)
    {
        public Action? Action { get; } = action;
        public int RemainingFrames { get; set; } = frames;
    }
}
