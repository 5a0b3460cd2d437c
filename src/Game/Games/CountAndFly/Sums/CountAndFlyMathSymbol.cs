/*
 * Shows a plus or an equals sign that pops up, swells and goes again. The factory makes and lends
 * it; Init picks the drawing and hides it, SetActivity brings it in or out, and PlayScaleTween
 * makes it swell for a moment. Both work through the one scaleTween, which ResetObject stops
 * before the sign goes back.
 */
namespace Activities.CountAndFly;

/// <summary>A sign between the numbers of a sum.</summary>
public sealed class CountAndFlyMathSymbol : Component, ICountAndFlyPooledVisual
{
    private const int Order = 28;
    private const float PlayScaleFactor = 1.2f;
    private const float PlayScaleDuration = 0.5f;
    private const float ToggleSeconds = 0.3f;

    private Tween scaleTween;
    private (CountAndFlyObjectFactory Factory, EquationObjectType Type) owner;

    public required SpriteRenderer SpriteRenderer { get; init; }

    public static CountAndFlyMathSymbol Add(Node parent)
    {
        var node = parent.Add("Symbol");
        return node.Add(new CountAndFlyMathSymbol { SpriteRenderer = node.Add("Picture").Add(new SpriteRenderer { Order = Order }) });
    }

    /// <summary>Unseen until its sum begins.</summary>
    public void Init(MathSymbolType symbol, float size)
    {
        Node.Name = $"{symbol}";
        // Init has to follow GetObject, which sets this scale to 1. The size lies on the picture
        // below, so the tweens can run between 0 and 1 whatever the size.
        Node.Scale = Vector3.Zero;
        SpriteRenderer.Sprite = CountAndFlyMathSymbolVisualData.GetSprite(symbol);
        SpriteRenderer.Node.Scale = new(size);
    }

    public void SetActivity(bool isActive) => Node.ScaleTo(isActive ? 1 : 0, ToggleSeconds, isActive ? Ease.OutBack : Ease.InBack).Play(ref scaleTween);

    /// <summary>While it is spoken.</summary>
    public void PlayScaleTween() =>
        Motion.Sequence(Node.ScaleTo(PlayScaleFactor, PlayScaleDuration, Ease.OutBack), Node.ScaleTo(1, PlayScaleDuration, Ease.InOutQuad)).Play(ref scaleTween);

    public void SetFactory(CountAndFlyObjectFactory factory, EquationObjectType type) => owner = (factory, type);

    public void ReturnToFactory() => owner.Factory.ReturnObject(owner.Type, this);

    public void ResetObject() => scaleTween.Stop();
}
