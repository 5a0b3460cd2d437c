namespace Zudadezadar.Gameplay.Shared;

/// <summary>Grows from nothing, a little too far at first.</summary>
public sealed class ObjectAppearAnimationFunctionality : PlayerAnimationFunctionality, IAppearPlayableAnimation
{
    private Vector3? size;

    public required Node TargetObject { get; init; }

    public float AppearTime { get; init; } = 0.4f;

    public float OvershootAmount { get; init; } = 1.2f;

    /// <summary>Left out, it is the size that the object has at its first play.</summary>
    public Vector3? TargetScale { get; set; }

    public Node ObjectToAppear => TargetObject;

    /// <summary>It has its whole size at once.</summary>
    public override void StopAnimation()
    {
        if (IsPlaying)
            TargetObject.Scale = size!.Value;
        base.StopAnimation();
    }

    protected override Motion MakeMotion()
    {
        // Played again while it still grows, it must not take its small size for the right one.
        size = TargetScale ?? size ?? TargetObject.Scale;
        TargetObject.Scale = Vector3.Zero;
        return Motion.Sequence(
            TargetObject.ScaleTo(size.Value * OvershootAmount, AppearTime / 2, Ease.OutSine),
            TargetObject.ScaleTo(size.Value, AppearTime / 2, Ease.InOutSine));
    }
}
