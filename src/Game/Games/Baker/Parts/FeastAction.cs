namespace Zudadezadar.Gameplay.Baker;

/// <summary>Each friend is asked to the cake once. Who taps the cake asks the next one.</summary>
public sealed class FeastAction : ClickOrSwipeAction
{
    public required InteractionDetector Cake { get; init; }

    protected override IEnumerable<InteractionDetector> Detectors => InteractionDetectors.Append(Cake);

    protected override void HandleClick(InteractionDetector detector) =>
        base.HandleClick(detector == Cake ? InteractionDetectors.Except(ClickedDetectorsList).First() : detector);
}
