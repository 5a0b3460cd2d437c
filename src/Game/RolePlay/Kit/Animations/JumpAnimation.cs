/*
 * Builds a jump as one sequence: crouch, stretch, flight with optional somersaults, and the squash
 * borrowed from LandingAnimationFunctionality. MakeMotion notes scale and angle before anything
 * moves, and StopAnimation uses them to put the object into its final pose at the target. With the
 * default duration the whole takes 0.15 + 0.105 + 1 + 0.2 = 1.455 seconds.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Crouches, leaps in an arc, and lands softly.</summary>
public sealed class JumpAnimation : PlayerAnimationFunctionality
{
    private const float AnticipationDuration = 0.15f;
    private const float AnticipationScaleX = 1.2f;
    private const float AnticipationScaleY = 0.8f;
    private const float StretchScaleX = 0.8f;
    private const float StretchScaleY = 1.2f;
    private const float StretchDurationMultiplier = 0.7f; // of the crouch
    /// <summary>
    /// The scale is back to normal halfway through the flight, after 0.5 of 1 second.
    /// </summary>
    private const float MidJumpResetDurationMultiplier = 0.5f; // of the flight

    private Vector3 originalScale;
    private float angle;

    public required Node ObjectRoot { get; init; }

    /// <summary>Asked at the leap; it may move on meanwhile.</summary>
    public required Func<Vector3> TargetPosition { get; init; }

    public float JumpDuration { get; init; } = 1;

    public float JumpHeight { get; init; } = 2;

    /// <summary>Off: it flies without bending, as things do that have no knees.</summary>
    public bool UseJumpAnimations { get; init; } = true;

    /// <summary>Times that it turns over in the air.</summary>
    public int SomersaultRotations { get; init; }

    /// <summary>It arrives at once.</summary>
    public override void StopAnimation()
    {
        // Without this, stopping an idle object would throw it to the target with a scale and
        // angle that may never have been noted.
        if (!IsPlaying)
            return;
        base.StopAnimation();
        ObjectRoot.Scale = originalScale;
        ObjectRoot.Angle = angle;
        ObjectRoot.WorldPosition = TargetPosition();
    }

    protected override Motion MakeMotion()
    {
        (originalScale, angle) = (ObjectRoot.Scale, ObjectRoot.Angle);
        // Turns negative when the target lies to the right, and positive when it lies left or
        // straight above or below.
        var turn = TargetPosition().X > ObjectRoot.WorldPosition.X ? -360 : 360;
        var leap = Motion.Together(
            ObjectRoot.HopTo(TargetPosition, JumpHeight, JumpDuration, Ease.Linear),
            ObjectRoot.TurnTo(angle + turn * SomersaultRotations, JumpDuration, Ease.Linear));
        // Two somersaults end 720 degrees away from the start; this sets the noted number again,
        // so that angles do not pile up over many jumps.
        var land = Motion.Call(() => ObjectRoot.Angle = angle);
        return !UseJumpAnimations
            ? Motion.Sequence(leap, land)
            : Motion.Sequence(
                ObjectRoot.ScaleTo(originalScale * new Vector3(AnticipationScaleX, AnticipationScaleY, 1), AnticipationDuration, Ease.InOutSine),
                ObjectRoot.ScaleTo(originalScale * new Vector3(StretchScaleX, StretchScaleY, 1), AnticipationDuration * StretchDurationMultiplier, Ease.OutCubic),
                Motion.Together(leap, ObjectRoot.ScaleTo(originalScale, JumpDuration * MidJumpResetDurationMultiplier, Ease.InSine)),
                land,
                LandingAnimationFunctionality.LandingSquash(ObjectRoot, originalScale));
    }
}
