namespace Zudadezadar.Gameplay.Shared;

/// <summary>Hands on what the child has painted, for an <see cref="ApplyDrawingTransferDataAction"/> in a later stage or scene.</summary>
public sealed class SetDrawingTransferDataAction : ActionBase
{
    public required DrawingDataTransferSetter DrawingDataSetter { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        DrawingDataSetter.SetData();
        ActionCompleted();
    }
}
