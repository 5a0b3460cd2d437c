namespace Activities.VuzaDadaraz;

/// <summary>A sign that comes while something is to be done below it.</summary>
public sealed class AnimatedText_VuzaDadaraz : Component
{
    private const float ScaleInTarget = 0.8f; // its upper edge stays below the progress bar
    private const float ScaleDuration = 0.25f;

    private Tween scaleTween;

    /// <summary>Not there yet.</summary>
    public void SetDefaults() => Node.Scale = Vector3.Zero;

    public void PlayScaleIn() => Node.ScaleTo(ScaleInTarget, ScaleDuration, Ease.OutBack).Play(ref scaleTween);

    public void PlayScaleOut() => Node.ScaleTo(0, ScaleDuration, Ease.InBack).Play(ref scaleTween);

    protected override void OnCreated() => SetDefaults();
}
