namespace Zudadezadar.Gameplay.Shared;

/// <summary>Switches objects on and off as others were that an earlier stage or scene has handed on, in the same order.</summary>
public sealed class DataTransferApplyGameObjectStatesAction : ActionBase
{
    public required DataTransferGetter<bool[]> DataGetter { get; init; }

    public required IReadOnlyList<Node> GameObjects { get; init; }

    /// <summary>If nothing was handed on, or it doesn't fit, all stays as it is.</summary>
    public ConditionalActionsStarter? ConditionalActionsStart { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        var areSet = TrySetGameObjectsStates();
        ConditionalActionsStart?.ApplyCondition(areSet);
        ActionCompleted();
    }

    private bool TrySetGameObjectsStates()
    {
        if (!DataGetter.TryGetData(out var states))
            return false;
        if (states.Length != GameObjects.Count)
        {
            ConsoleLogger.LogWarning("The length of states array does not match the length of game objects array in DataTransferApplyGameObjectStatesAction", this);
            return false;
        }
        for (var i = 0; i < states.Length; i++)
            GameObjects[i].Active = states[i];
        return true;
    }
}
