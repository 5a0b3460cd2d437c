/*
 * Applies the drawing data that was handed on and completes whether or not there was any to apply.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shows what the child has painted earlier.</summary>
public sealed class ApplyDrawingTransferDataAction : ActionBase
{
    public required DrawingDataTransferApplier DrawingDataApplier { get; init; }

    public ConditionalActionsStarter? ConditionalActionsStart { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        var isApplied = DrawingDataApplier.ApplyData();
        // The result goes to the optional starter before this step reports its end.
        ConditionalActionsStart?.ApplyCondition(isApplied);
        ActionCompleted();
    }
}
