namespace Zudadezadar.Gameplay.Shared;

/// <summary>An animation that lies on its object, so that whoever finds the object can play it.</summary>
public abstract class PlayerAnimationBase : Component, IPlayerAnimation
{
    private PlayerAnimationFunctionality? functionality;

    public event Action<IPlayerAnimation>? OnAnimationCompleted;

    public bool IsPlaying => functionality is { IsPlaying: true };

    public void PlayAnimation()
    {
        if (functionality == null)
        {
            functionality = MakeFunctionality();
            functionality.OnAnimationCompleted += _ => OnAnimationCompleted?.Invoke(this);
        }
        functionality.PlayAnimation();
    }

    public void StopAnimation() => functionality?.StopAnimation();

    protected abstract PlayerAnimationFunctionality MakeFunctionality();
}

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

/// <summary>Swells a little and shrinks to nothing.</summary>
public sealed class ObjectDisappearAnimation : PlayerAnimationBase
{
    public float DisappearTime { get; init; } = 0.4f;

    public bool HideObjectOnComplete { get; init; } = true;

    protected override PlayerAnimationFunctionality MakeFunctionality() =>
        new ObjectDisappearAnimationFunctionality { TargetObject = Node, DisappearTime = DisappearTime, DisappearOnComplete = HideObjectOnComplete };
}
