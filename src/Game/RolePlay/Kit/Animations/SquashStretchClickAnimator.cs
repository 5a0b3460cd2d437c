namespace Zudadezadar.Gameplay.Shared;

/// <summary>Gives way under a finger and springs back, with a sound: for all that can be touched just for fun.</summary>
public sealed class SquashStretchClickAnimator : Component
{
    private const float PressTime = 0.08f;
    private const float ReleaseTime = 0.4f;

    private Vector3 originalScale;
    private Tween tween;

    public Vector2 PressScale { get; init; } = new(1.1f, 0.85f);

    public AudioPlayerFunctionality? TouchSound { get; init; }

    /// <summary>What else happens.</summary>
    public Action? Touched { get; init; }

    protected override void OnCreated()
    {
        originalScale = Node.Scale;
        var detector = Node.GetOrAdd<InteractionDetector>();
        detector.OnTouchDown += (_, _) => Press();
        detector.OnTouchUp += (_, _) => Node.ScaleTo(originalScale, ReleaseTime, Ease.OutElastic).Play(ref tween);
    }

    private void Press()
    {
        Node.ScaleTo(originalScale * new Vector3(PressScale, 1), PressTime, Ease.OutQuad).Play(ref tween);
        TouchSound?.Play();
        Touched?.Invoke();
    }
}
