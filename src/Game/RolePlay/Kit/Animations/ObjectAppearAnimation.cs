namespace Zudadezadar.Gameplay.Shared;

/// <summary>Grows from nothing.</summary>
public sealed class ObjectAppearAnimation : PlayerAnimationBase
{
    /// <summary>Whenever it is switched on.</summary>
    public bool AutoPlay { get; init; }

    public float AppearTime { get; init; } = 0.4f;

    /// <summary>Left out, it is the size that it has at first.</summary>
    public Vector3? TargetScale { get; init; }

    protected override PlayerAnimationFunctionality MakeFunctionality() =>
        new ObjectAppearAnimationFunctionality { TargetObject = Node, AppearTime = AppearTime, TargetScale = TargetScale };

    protected override void OnEnabled()
    {
        if (AutoPlay)
            PlayAnimation();
    }

    protected override void OnDisabled() => StopAnimation();
}
