/*
 * Squashes an object to 1.15 of its width and 0.7 of its height and back, 0.1 seconds each way.
 * The motion is static so that JumpAnimation can end with it without an instance.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Gives way as it comes down: flat and wide, then up again.</summary>
public sealed class LandingAnimationFunctionality : PlayerAnimationFunctionality
{
    private const float LandingSquashScaleX = 1.15f;
    private const float LandingSquashScaleY = 0.7f;
    private const float LandingSquashDuration = 0.1f;

    private Vector3 originalScale;

    public required Node ObjectToAnimate { get; set; }

    public void PlayWithObject(Node objectToAnimate)
    {
        // Must come before the exchange, so that the former object, not the new one, gets its size
        // back.
        StopAnimation();
        ObjectToAnimate = objectToAnimate;
        PlayAnimation();
    }

    public override void StopAnimation()
    {
        // Asked before the base stops the motion, while IsPlaying still tells whether
        // originalScale belongs to a running squash.
        if (IsPlaying)
            ObjectToAnimate.Scale = originalScale;
        base.StopAnimation();
    }

    /// <param name="scale">What it has at rest.</param>
    public static Motion LandingSquash(Node node, Vector3 scale) => Motion.Sequence(
        node.ScaleTo(scale * new Vector3(LandingSquashScaleX, LandingSquashScaleY, 1), LandingSquashDuration, Ease.OutExpo),
        node.ScaleTo(scale, LandingSquashDuration, Ease.Linear));

    protected override Motion MakeMotion() => LandingSquash(ObjectToAnimate, originalScale = ObjectToAnimate.Scale);
}
