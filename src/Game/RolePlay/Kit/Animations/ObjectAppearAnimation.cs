namespace Zudadezadar.Gameplay.Shared;

/// <summary>Grows from nothing.</summary>
public sealed class ObjectAppearAnimation : PlayerAnimationBase
{
    private ObjectAppearAnimationFunctionality? growth;

    /// <summary>Whenever it is switched on.</summary>
    public bool AutoPlay { get; init; }

    public float AppearTime { get; init; } = 0.4f;

    /// <summary>Left out, it is the size that it has at first.</summary>
    public Vector3? TargetScale
    {
        get;
        set
        {
            field = value;
            growth?.TargetScale = value;
        }
    }

    /// <summary>To this size, which it has from then on.</summary>
    public void PlayAnimation(Vector2 targetScale)
    {
        TargetScale = targetScale.WithZ(1);
        PlayAnimation();
    }

    protected override PlayerAnimationFunctionality MakeFunctionality() =>
        growth = new ObjectAppearAnimationFunctionality { TargetObject = Node, AppearTime = AppearTime, TargetScale = TargetScale };

    protected override void OnEnabled()
    {
        if (AutoPlay)
            PlayAnimation();
    }

    protected override void OnDisabled() => StopAnimation();
}
