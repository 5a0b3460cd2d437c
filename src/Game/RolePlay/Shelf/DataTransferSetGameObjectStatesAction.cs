namespace Zudadezadar.Gameplay.Shared;

/// <summary>Hands on which of these objects are on, for a <see cref="DataTransferApplyGameObjectStatesAction"/> in a later stage or scene.</summary>
public sealed class DataTransferSetGameObjectStatesAction : ActionBase
{
    public required string Key { get; init; }

    public required IReadOnlyList<Node> GameObjects { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        DataTransferService.Current.Set(Key, GameObjects.Select(static thing => thing.Active).ToArray());
        ActionCompleted();
    }
}
