namespace Zudadezadar.Gameplay.Shared;

/// <summary>Hands on a yes or no to a later stage or scene.</summary>
public sealed class DataTransferBooleanSetAction : ActionBase
{
    public required BooleanTransferDataSetter DataSetter { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        DataSetter.SetData();
        ActionCompleted();
    }
}
