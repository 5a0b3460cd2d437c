namespace Zudadezadar.Gameplay.Shared;

/// <summary>Hands on which of some objects are on, for a <see cref="DataTransferApplyGameObjectStatesAction"/> in a later stage or scene.</summary>
public sealed class DataTransferSetGameObjectStatesAction : ActionBase
{
    public required GameObjectsStateDataTransferSetter DataSetter { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        DataSetter.SetData();
        ActionCompleted();
    }
}
