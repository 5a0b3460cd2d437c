namespace Zudadezadar.Gameplay.Shared;

/// <summary>The same for clips that were made while the game runs. The script goes on at once.</summary>
public sealed class SpinePlayAnimRefSequenceAction : ActionBase
{
    public required SpineAnimationsPlayer SpineAnimationsPlayer { get; init; }

    public required IReadOnlyList<Clip> AnimationReferences { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        SpinePlayAnimationsSequenceFunctionality.PlayAnimationsSequence(SpineAnimationsPlayer, AnimationReferences);
        ActionCompleted();
    }
}
