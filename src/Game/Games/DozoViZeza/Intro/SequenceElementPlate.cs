/*
 * Drops the plate from its waiting height to its place as the sequence steps, then lands it and
 * lets the guest be surprised before it idles.
 */
namespace Activities.DozoViZeza;

/// <summary>The first plate falls in, and its guest marvels at it.</summary>
public sealed class SequenceElementPlate : IntroSequenceElementBase
{
    public required Plate Plate { get; init; }

    public required WumbleNPCAnimator Guest { get; init; }

    /// <summary>
    /// Nothing to prepare: the plate goes to its waiting height when it is created.
    /// </summary>
    public override void Initialize()
    {
    }

    protected override void StepAction(float value) => Plate.Node.Position = Vector3.Lerp(Plate.DropFromPos, Plate.InitPos, value);

    protected override void Complete()
    {
        Plate.Land();
        Guest.SpineController.PlayAnimation(WumbleSpineAnimationName.Surprised, loop: false, Guest.PlayRandomIdleAnimation);
        base.Complete();
    }
}
