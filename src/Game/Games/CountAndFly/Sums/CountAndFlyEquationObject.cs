namespace Activities.CountAndFly;

/// <summary>A number in a coloured rim.</summary>
public sealed class CountAndFlyEquationObject : Component
{
    public const float Scale = 0.92f;

    private const float PlayScaleFactor = 1.2f;
    private const float PlayScaleDuration = 0.5f;
    private const float GrowDuration = 1;

    private static readonly Color ink = Color.Hex("#5A409F");

    private Tween scaleTween;

    public required Label NumberText { get; init; }

    public required Node Picture { get; init; }

    /// <summary>Seen in its stead while nobody knows the number.</summary>
    public Node? EmptyPlace { get; init; }

    public int CurrentNumber { get; private set; }

    public static CountAndFlyEquationObject Add(Node parent, string name, Vector2 at, int order, Node? emptyPlace = null)
    {
        var node = parent.Add(name, at.WithZ(0));
        var picture = node.Add("Picture").AddParts(CountAndFlyColorBorderData.GetSpriteByType(default), order);
        picture.Scale = new(Scale);
        var text = picture.Add("Text", new(0, 0.02f, 0)).Add(new Label { Size = 68 / 0.7f, Weight = 150, Color = ink, Order = order + 1 });
        return node.Add(new CountAndFlyEquationObject { NumberText = text, Picture = picture, EmptyPlace = emptyPlace });
    }

    public void TryChangerNumberValue(int numberValue)
    {
        CurrentNumber = numberValue;
        NumberText.Text = $"{numberValue}";
    }

    /// <summary>It is known by now.</summary>
    public void Reveal(int number)
    {
        TryChangerNumberValue(number);
        TryChangeCircleActivityState(true);
        Node.Scale = Vector3.Zero;
        Node.ScaleTo(1, GrowDuration, Ease.OutBack).Play(ref scaleTween);
    }

    public void TryChangeCircleActivityState(bool isActive)
    {
        Node.Active = isActive;
        EmptyPlace?.Active = !isActive;
    }

    public void TryChangeBorder(SimpleColorType color) => Picture.Redraw(CountAndFlyColorBorderData.GetSpriteByType(color));

    /// <summary>While it is spoken.</summary>
    public void PlayScaleTween(float seconds = PlayScaleDuration) =>
        Motion.Sequence(Node.ScaleTo(PlayScaleFactor, seconds, Ease.OutBack), Node.ScaleTo(1, seconds, Ease.InOutQuad)).Play(ref scaleTween);

    public void CancelTweens()
    {
        scaleTween.Stop();
        Node.Scale = Vector3.One;
    }
}
