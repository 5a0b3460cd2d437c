/*
 * Squashes a node and brings it back to the scale it had when the motion was made. Playing stops
 * the old motion first, so a replay in mid-squash measures the restored scale.
 */
namespace Zudadezadar;


/// <summary>Something heavy has come down on it: flat and wide, then up again.</summary>
public sealed class PlatformSquashAnimation : PlayerAnimationFunctionality
{
    private Vector3 originalScale;

    public required Node ObjectToSquash { get; init; }

    public float SquashAmount { get; init; } = 0.2f;

    public float StretchAmount { get; init; } = 0.15f;

    public float SquashDuration { get; init; } = 0.12f;

    public float ReturnDuration { get; init; } = 0.18f;

    public override void StopAnimation()
    {
        // Before the first play originalScale is still zero, and would shrink the node to nothing.
        if (IsPlaying)
            ObjectToSquash.Scale = originalScale;
        base.StopAnimation();
    }

    protected override Motion MakeMotion()
    {
        originalScale = ObjectToSquash.Scale;
        // The amounts are added: scale 1 goes to (1.15, 0.8, 1), then 1.03, then 1.
        return Motion.Sequence(
            ObjectToSquash.ScaleTo(originalScale + new Vector3(StretchAmount, -SquashAmount, 0), SquashDuration, Ease.OutQuad),
            ObjectToSquash.ScaleTo(originalScale * 1.03f, ReturnDuration, Ease.OutBack),
            ObjectToSquash.ScaleTo(originalScale, 0.1f, Ease.InSine));
    }
}
