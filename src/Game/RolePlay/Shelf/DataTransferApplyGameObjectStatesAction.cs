namespace Zudadezadar.Gameplay.Shared;

/// <summary>Switches objects on and off as others were that an earlier stage or scene has handed on, in the same order.</summary>
public sealed class DataTransferApplyGameObjectStatesAction : ActionBase
{
    public required string Key { get; init; }

    public required IReadOnlyList<Node> GameObjects { get; init; }

    /// <summary>Nothing was handed on, or it doesn't fit: all stays as it is.</summary>
    public Action? NotMet { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        if (!TryApply())
            NotMet?.Invoke();
        ActionCompleted();
    }

    private bool TryApply()
    {
        if (!DataTransferService.Current.TryGetAndRemove<bool[]>(Key, out var states))
            return false;
        if (states.Length != GameObjects.Count)
        {
            ConsoleLogger.LogWarning($"{states.Length} states were handed on as '{Key}', but {Node.Path} has {GameObjects.Count} objects.");
            return false;
        }
        for (var i = 0; i < states.Length; i++)
            GameObjects[i].Active = states[i];
        return true;
    }
}
