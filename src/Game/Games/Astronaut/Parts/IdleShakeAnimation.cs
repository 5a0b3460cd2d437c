namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>The same for an object that trembles whenever it is seen, or whenever somebody wants it to.</summary>
public sealed class IdleShakeAnimation : Component, IPlayerAnimation
{
    private readonly IdleShakeAnimationFunctionality shakeAnimation = new();

    public bool AutoStart { get; init; } = true;

    public float RotationalShakeAmount { get; init; } = 2;

    public float RotationShakeDuration { get; init; } = 0.1f;

    public Vector2 PositionShakeAmount { get; init; } = new(0.1f, 0.15f);

    public float PositionShakeDurationX { get; init; } = 0.2f;

    public float PositionShakeDurationY { get; init; } = 0.05f;

    public bool IsPlaying => shakeAnimation.IsPlaying;

    event Action<IPlayerAnimation>? IPlayerAnimation.OnAnimationCompleted
    {
        add { } // it never ends by itself
        remove { }
    }

    public void PlayAnimation()
    {
        shakeAnimation.SetSettings(RotationalShakeAmount, RotationShakeDuration, PositionShakeAmount, PositionShakeDurationX, PositionShakeDurationY);
        shakeAnimation.StartIdleAnimation(Node);
    }

    public void StopAnimation() => shakeAnimation.StopIdleAnimation();

    protected override void OnEnabled()
    {
        if (AutoStart)
            PlayAnimation();
    }

    protected override void OnDisabled() => StopAnimation();
}
