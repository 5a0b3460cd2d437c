/*
 * Small animations for nodes and pictures, most of them a motion built in MakeMotion. Where one
 * run of it is not enough, Play is overridden: shaking loops until it is stopped, and swelling
 * goes there and back a set number of times. LandingAnimation only wraps a functionality for its
 * own node.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>The soft landing of an object that lies in the scene.</summary>
public sealed class LandingAnimation : PlayerAnimationBase
{
    protected override PlayerAnimationFunctionality MakeFunctionality() => new LandingAnimationFunctionality { ObjectToAnimate = Node };
}

/// <summary>Trembles up and down, until it is stopped.</summary>
public sealed class ShakingAnimation : PlayerAnimationFunctionality
{
    private Vector3 initialPosition;

    public required Node TransformToShake { get; init; }

    public float ShakeDuration { get; init; } = 1;

    public float ShakeMagnitude { get; init; } = 0.1f;

    public override void StopAnimation()
    {
        // Only a running shake has a valid position to go back to; before the first one the field
        // is zero. The check comes before the base call, since that ends the playing.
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

/// <summary>Mirrors a picture again and again.</summary>
public sealed class AnimateFlipSprite : PlayerAnimationFunctionality
{
    public required SpriteRenderer SpriteRenderer { get; init; }

    public bool FlipX { get; init; }

    public bool FlipY { get; init; }

    public required float FlipInterval { get; init; }

    public required float AnimationDuration { get; init; }

    protected override Motion MakeMotion()
    {
        // Counts the flips done in this run; each new motion starts again from zero.
        var flips = 0;
        return Motion.Of(AnimationDuration, Ease.Linear, t =>
        {
            // Flip number n, counted from 0, is due at n * FlipInterval. With a duration of 1 and
            // an interval of 0.5, flips come at 0 and 0.5 seconds; the end itself is left out, so
            // the picture finishes as it began.
            if (t >= 1 || t * AnimationDuration < flips * FlipInterval)
                return;
            flips++;
            // Exclusive or turns the mirroring over if the setting is true and leaves it as it is
            // if false.
            SpriteRenderer.FlipX ^= FlipX;
            SpriteRenderer.FlipY ^= FlipY;
        }, SpriteRenderer);
    }
}

/// <summary>Changes a number of a picture's material, such as how full it is.</summary>
public sealed class AnimateSpriteMaterialValue : PlayerAnimationFunctionality
{
    public required SpriteRenderer TargetSprite { get; init; }

    public required string AnimatedValueName { get; init; }

    public required float StartValue { get; init; }

    public required float EndValue { get; init; }

    public float AnimationDuration { get; init; } = 1;

    /// <summary>
    /// The picture must have a material by the time the motion runs.
    /// </summary>
    protected override Motion MakeMotion() =>
        Motion.Value(StartValue, EndValue, AnimationDuration, Ease.Linear, value => TargetSprite.Material!.Set(AnimatedValueName, value), TargetSprite);
}

/// <summary>Swells several times.</summary>
public sealed class AnimateGameObjectScale : PlayerAnimationFunctionality
{
    public required Node TargetGameObject { get; init; }

    public float ScaleAmount { get; init; } = 1.05f;

    /// <summary>Seconds for one way.</summary>
    public float ScaleDuration { get; init; } = 0.5f;

    public int LoopCount { get; init; } = 2;

    /// <summary>
    /// Each loop is two ways, out and back: a LoopCount of 2 plays four. The even number brings the
    /// object back to its first scale.
    /// </summary>
    protected override Tween Play(Motion motion) => motion.Play(0, 2 * LoopCount, Cycle.Yoyo, Completed);

    /// <summary>
    /// The amount is a factor on the present scale: 1.05 takes a scale of 2 to 2.1.
    /// </summary>
    protected override Motion MakeMotion() => TargetGameObject.ScaleTo(TargetGameObject.Scale * ScaleAmount, ScaleDuration, Ease.InOutSine);
}
