namespace Zudadezadar.Gameplay.Shared;

/// <summary>Gives way under a finger and springs back, with a sound: for all that can be touched just for fun.</summary>
public class ClickAnimator : Component
{
    private readonly TweenHolder activeTween = new();
    private Vector3 originalScale;

    public AudioPlayerFunctionality? TouchSound { get; init; }

    /// <summary>What else happens.</summary>
    public Action? Touched { get; init; }

    /// <summary>Times its size under a finger.</summary>
    public virtual Vector2 PressScale { get; init; } = new(0.9f);

    protected virtual (float Seconds, Ease Ease) Press => (0.1f, Ease.InBack);

    protected virtual (float Seconds, Ease Ease) Release => (0.1f, Ease.OutBack);

    protected override void OnCreated()
    {
        originalScale = Node.Scale;
        if (TouchSound != null)
            Node.Add(new PlayAudioOnClick { TouchDownAudioToPlay = TouchSound });
        var detector = Node.GetOrAdd<InteractionDetector>();
        detector.OnTouchDown += (_, _) =>
        {
            ScaleTo(originalScale * new Vector3(PressScale, 1), Press);
            Touched?.Invoke();
        };
        detector.OnTouchUp += (_, _) => ScaleTo(originalScale, Release);
    }

    private void ScaleTo(Vector3 scale, (float Seconds, Ease Ease) how)
    {
        activeTween.StopTween();
        activeTween.SetTweenToHold(Node.ScaleTo(scale, how.Seconds, how.Ease).Play());
    }
}
