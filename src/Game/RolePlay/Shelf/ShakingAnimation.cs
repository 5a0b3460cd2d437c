/*
 * Loops a vertical punch on a node and puts the node back where it was when the animation is
 * stopped.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Trembles up and down, until it is stopped.</summary>
public sealed class ShakingAnimation : PlayerAnimationFunctionality
{
    private Vector3 initialPosition;

    public required Node TransformToShake { get; init; }

    public float ShakeDuration { get; init; } = 1;

    public float ShakeMagnitude { get; init; } = 0.1f;

    public override void StopAnimation()
    {
        // The position is only known once MakeMotion has run; before that it is zero, and
        // restoring it would move the node.
        if (IsPlaying)
            TransformToShake.Position = initialPosition;
        base.StopAnimation();
    }

    protected override Tween Play(Motion motion) => motion.Loop();

    protected override Motion MakeMotion()
    {
        initialPosition = TransformToShake.Position;
        return TransformToShake.PunchPosition(new(0, ShakeMagnitude, 0), ShakeDuration);
    }
}
