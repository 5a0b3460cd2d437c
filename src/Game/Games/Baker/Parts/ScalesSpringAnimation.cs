using static Wumbles.Art.Games.Baker;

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

    /// <summary>In the middle of the table, without a load yet.</summary>
    public static ScalesSpringAnimation Add(Node room, float totalWeight)
    {
        var load = room.Add("Load", Props.At(960, 774));
        load.Put(ScalePlate, 960, 538, 1.1f, Bakery.Back, new(230, 34)).Name = "Plate";
        var spring = room.Put(ScaleSpring, 960, 910, 1, Bakery.Furniture, new(110, 160));
        spring.Scale = new(1.25f, 0.85f, 1);
        var foot = room.Put(ScaleBase, 960, 940, 1.08f, Bakery.Back, new(280, 85));
        foot.Add(new BoxCollider { Size = new(5, 1.6f) });
        foot.Add(new SquashStretchClickAnimator { PressScale = new(1.03f, 0.94f), TouchSound = "Baker/ScalesSpring" });
        var digits = room.AddWorldCanvas("Weight", new(160, 90), Props.At(960, 932), Bakery.Inside).AddUiFill("Text").Add(new Label { Text = "0", Size = 76, Weight = 130, Color = Color.Hex("#5A409F") });
        return room.Add(new ScalesSpringAnimation { Spring = spring, SpringAttachPoint = spring.Add("Top", new(0, 1.6f, 0)), Bowl = load, WeightText = digits, TotalWeight = totalWeight, MinScaleY = 0.58f });
    }

    /// <summary>What it shows.</summary>
    public float Weight { get; private set; }

    public void Show(float weight) => UpdateProgress(weight / TotalWeight);

    /// <param name="progress">1 at full load.</param>
    public void UpdateProgress(float progress)
    {
        Press(HeightUnder(progress * TotalWeight));
        Count(progress * TotalWeight);
    }

    /// <returns>The spring's height once it has come to rest.</returns>
    public float HeightUnder(float weight) => Maths.Lerp(originalScale, MinScaleY, Math.Clamp(weight / TotalWeight, 0, 1));

    public void Press(float height)
    {
        Spring.Scale = Spring.Scale with { Y = height };
        Bowl.WorldPosition = SpringAttachPoint.WorldPosition;
    }

    public void Count(float newWeight)
    {
        Weight = newWeight;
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
