namespace Zudadezadar.Gameplay.Shared;

/// <summary>Swells once, as when it is taken, and has its size back.</summary>
public sealed class PulsateAnimation
{
    private readonly TweenHolder activeTween = new();
    private Node? objectToAnimate;
    private Vector3 originalScale;

    /// <summary>Times its size; a squash is wider than high.</summary>
    public Vector3 PulseScale { get; init; } = new(1.2f);

    /// <summary>Seconds to the largest, and as many back.</summary>
    public float PulseTime { get; init; } = 0.2f;

    public void PlayAnimation(Node node)
    {
        StopAnimation();
        (objectToAnimate, originalScale) = (node, node.Scale);
        // Not from the size that it has by then: it may still be growing, and comes back to this one.
        activeTween.SetTweenToHold(NodeMotions.Between(node, PulseTime, Ease.OutBack, () => originalScale, originalScale * PulseScale, scale => node.Scale = scale).Play(0, 2, Cycle.Yoyo));
    }

    public void StopAnimation()
    {
        if (!activeTween.ContainsTween())
            return;
        activeTween.StopTween();
        objectToAnimate!.Scale = originalScale;
    }
}
