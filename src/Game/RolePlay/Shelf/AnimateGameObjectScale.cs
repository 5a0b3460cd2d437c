namespace Zudadezadar.Gameplay.Shared;

/// <summary>Swells several times.</summary>
public sealed class AnimateGameObjectScale : PlayerAnimationFunctionality
{
    private Vector3 originalScale;

    public required Node TargetGameObject { get; init; }

    public float ScaleAmount { get; init; } = 1.05f;

    /// <summary>Seconds for one way.</summary>
    public float ScaleDuration { get; init; } = 0.5f;

    public int LoopCount { get; init; } = 2;

    /// <summary>Stopped midway it has its size back, or it would be larger with each play.</summary>
    public override void StopAnimation()
    {
        if (IsPlaying)
            TargetGameObject.Scale = originalScale;
        base.StopAnimation();
    }

    protected override Tween Play(Motion motion) => motion.Play(0, 2 * LoopCount, Cycle.Yoyo, Completed);

    protected override Motion MakeMotion() => TargetGameObject.ScaleTo((originalScale = TargetGameObject.Scale) * ScaleAmount, ScaleDuration, Ease.InOutSine);
}
