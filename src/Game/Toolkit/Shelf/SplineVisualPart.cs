namespace Utility;

/// <summary>One dot of a way, or the marker at its end. Grows and fades again and again.</summary>
public sealed class SplineVisualPart : Component
{
    private Tween pulse;

    public required SpriteRenderer SpriteRenderer { get; init; }

    public float AnimationDuration { get; init; } = 1;

    public float AlphaChangeDuration { get; init; } = 1;

    public float RepeatedPulsingDelay { get; init; } = 1;

    public Color HiddenColor { get; init; } = Color.Clear;

    public Color ShownColor { get; init; } = Color.White;

    /// <param name="delay">Part of every repetition, so that the light runs along the way each time.</param>
    public void StartAnimation(float delay)
    {
        ResetVisuals();
        pulse = Motion.Sequence(
            Motion.Pause(delay),
            Motion.Together(Fade(1), Node.ScaleTo(1, AnimationDuration, Ease.OutSine)),
            Motion.Pause(RepeatedPulsingDelay),
            Fade(0)).Loop();
    }

    public void DisplayVisualPartInstantly() => Show(ShownColor, Vector3.One);

    public void ResetVisuals() => Show(HiddenColor, Vector3.Zero);

    protected override void OnDestroyed() => pulse.Stop();

    private void Show(Color color, Vector3 scale)
    {
        pulse.Stop();
        SpriteRenderer.Color = color;
        Node.Scale = scale;
    }

    private Motion Fade(float alpha) =>
        NodeMotions.Between(SpriteRenderer, AlphaChangeDuration, Ease.OutSine, () => SpriteRenderer.Alpha, alpha, value => SpriteRenderer.Alpha = value);
}
