namespace Zudadezadar.Gameplay.Baker;

/// <summary>A spring scale. Its load presses the spring together, and the number counts along.</summary>
public sealed class ScalesSpringAnimation : Component
{
    private float originalScale;
    private int? shown;
    private Tween pop;

    /// <summary>Stands on its foot. Its height shows the load.</summary>
    public required Node Spring { get; init; }

    /// <summary>Its upper end.</summary>
    public required Node SpringAttachPoint { get; init; }

    /// <summary>Stays on that end.</summary>
    public required Node Bowl { get; init; }

    public required Label WeightText { get; init; }

    /// <summary>The number at full load.</summary>
    public float TotalWeight { get; init; } = 100;

    /// <summary>The spring's height at full load.</summary>
    public float MinScaleY { get; init; } = 0.3f;

    /// <summary>What it shows.</summary>
    public float Weight { get; private set; }

    public void Show(float weight) => UpdateProgress(weight / TotalWeight);

    /// <param name="progress">1 at full load.</param>
    public void UpdateProgress(float progress)
    {
        Spring.Scale = Spring.Scale with { Y = Maths.Lerp(originalScale, MinScaleY, Math.Clamp(progress, 0, 1)) };
        Bowl.WorldPosition = SpringAttachPoint.WorldPosition;
        Weight = progress * TotalWeight;
        var weight = (int)MathF.Round(Weight);
        if (weight == shown)
            return;
        shown = weight;
        WeightText.Text = $"{weight}";
        Motion.Sequence(WeightText.Node.ScaleTo(1.15f, 0.05f, Ease.OutSine), WeightText.Node.ScaleTo(1, 0.1f, Ease.OutSine)).Play(ref pop);
    }

    protected override void OnCreated()
    {
        originalScale = Spring.Scale.Y;
        UpdateProgress(0);
    }
}
