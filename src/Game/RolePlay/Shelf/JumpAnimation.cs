/*
 * Builds a jump as one motion: crouch, stretch, flight with optional somersaults, squash and
 * return to size. MakeMotion first notes scale and angle, from which the steps are reckoned, and
 * StopAnimation puts both back before it sets the object on its target.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Crouches, leaps in an arc, and lands softly.</summary>
public sealed class JumpAnimation : PlayerAnimationFunctionality
{
    private Vector3 size;
    private float angle;

    public required Node ObjectRoot { get; init; }

    /// <summary>Asked at the leap; it may move on meanwhile.</summary>
    public required Func<Vector3> TargetPosition { get; init; }

    public float JumpDuration { get; init; } = 1;

    public float JumpHeight { get; init; } = 2;

    /// <summary>Times that it turns over in the air.</summary>
    public int SomersaultRotations { get; init; }

    /// <summary>It arrives at once.</summary>
    public override void StopAnimation()
    {
        // Before the first jump the noted size is still zero, and writing it back would make the
        // object vanish.
        if (!IsPlaying)
            return;
        base.StopAnimation();
        ObjectRoot.Scale = size;
        ObjectRoot.Angle = angle;
        ObjectRoot.WorldPosition = TargetPosition();
    }

    protected override Motion MakeMotion()
    {
        (size, angle) = (ObjectRoot.Scale, ObjectRoot.Angle);
        // A target to the right turns it by negative angles: two somersaults from angle 10 end at
        // 10 - 720 = -710, which the later call sets back to 10.
        var turn = TargetPosition().X > ObjectRoot.WorldPosition.X ? -360 : 360;
        // With a JumpDuration of 1 the steps take 0.15 + 0.1 + 1 + 0.1 + 0.15 = 1.5 seconds.
        return Motion.Sequence(
            To(1.2f, 0.8f, 0.15f, Ease.InOutSine),
            To(0.8f, 1.2f, 0.1f, Ease.OutCubic),
            Motion.Together(
                ObjectRoot.HopTo(TargetPosition, JumpHeight, JumpDuration, Ease.Linear),
                ObjectRoot.TurnTo(angle + turn * SomersaultRotations, JumpDuration, Ease.Linear),
                To(1, 1, JumpDuration / 2, Ease.InSine)),
            Motion.Call(() => ObjectRoot.Angle = angle),
            To(1.15f, 0.7f, 0.1f, Ease.OutExpo),
            To(1, 1, 0.15f, Ease.OutSine));

        // Reckons from the noted size, not the current scale, so the steps do not multiply each
        // other.
        Motion To(float x, float y, float seconds, Ease ease) => ObjectRoot.ScaleTo(size * new Vector3(x, y, 1), seconds, ease);
    }
}
