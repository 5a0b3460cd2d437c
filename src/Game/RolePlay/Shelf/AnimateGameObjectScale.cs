namespace Zudadezadar.Gameplay.Shared;

/// <summary>Swells several times.</summary>
public sealed class AnimateGameObjectScale : PlayerAnimationFunctionality
{
    public required Node TargetGameObject { get; init; }

    public float ScaleAmount { get; init; } = 1.05f;

    /// <summary>Seconds for one way.</summary>
    public float ScaleDuration { get; init; } = 0.5f;

    public int LoopCount { get; init; } = 2;

    protected override Tween Play(Motion motion) => motion.Play(0, 2 * LoopCount, Cycle.Yoyo, Completed);

    protected override Motion MakeMotion() => TargetGameObject.ScaleTo(TargetGameObject.Scale * ScaleAmount, ScaleDuration, Ease.InOutSine);
}
