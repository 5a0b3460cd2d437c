namespace Zudadezadar.Gameplay.Shared;

/// <summary>Breathes until it is stopped, and then has its size back.</summary>
public sealed class IdleScaleAnimationFunctionality
{
    private readonly TweenHolder activeTween = new();
    private Node? breathing;
    private Vector3 originalScale;

    /// <summary>Times its size. Flames grow only upwards.</summary>
    public Vector3 ScaleAmount { get; set; } = new(1.05f);

    /// <summary>Seconds for one way.</summary>
    public float ScaleDuration { get; set; } = 0.3f;

    public bool IsPlaying => activeTween.ContainsTween();

    public void SetSettings(Vector3 scaleAmount, float scaleDuration) => (ScaleAmount, ScaleDuration) = (scaleAmount, scaleDuration);

    public void StartIdleAnimation(Vector3 originalScale, Node node)
    {
        StopIdleAnimation();
        (this.originalScale, breathing) = (originalScale, node);
        activeTween.SetTweenToHold(node.ScaleTo(originalScale * ScaleAmount, ScaleDuration, Ease.InOutSine).Adorn(Cycle.Yoyo));
    }

    public void StopIdleAnimation()
    {
        if (!IsPlaying)
            return; // its size may be somebody else's matter by now
        activeTween.StopTween();
        breathing!.Scale = originalScale;
    }
}
