namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shakes to both sides until it is stopped, and then stands as before.</summary>
public sealed class ObjectRotationShakeAnimation : Component, IPlayerAnimation
{
    private const float MinPeriod = 0.01f;

    private Tween shakeTween;
    private float baseLocalRotation;

    /// <summary>Its own object if left out.</summary>
    public Node? Target { get; init; }

    /// <summary>To each side.</summary>
    public float ShakeAngle { get; init; } = 6;

    /// <summary>Seconds from one side to the other.</summary>
    public float ShakeHalfPeriod { get; init; } = 0.08f;

    public Ease ShakeEase { get; init; } = Ease.InOutSine;

    public bool IsPlaying => shakeTween.IsRunning;

    event Action<IPlayerAnimation>? IPlayerAnimation.OnAnimationCompleted
    {
        add { } // it never ends by itself
        remove { }
    }

    public void PlayAnimation()
    {
        if (IsPlaying)
            return;
        var target = Target ?? Node;
        baseLocalRotation = target.Angle;
        shakeTween = Motion.Value(-ShakeAngle, ShakeAngle, MathF.Max(ShakeHalfPeriod, MinPeriod), ShakeEase, angle => target.Angle = baseLocalRotation + angle, this).Loop(Cycle.Yoyo);
    }

    public void StopAnimation()
    {
        if (!IsPlaying)
            return;
        shakeTween.Stop();
        (Target ?? Node).Angle = baseLocalRotation;
    }
}
