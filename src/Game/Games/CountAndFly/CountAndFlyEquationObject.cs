namespace Activities.CountAndFly;

/// <summary>A number in a coloured rim: how many Wumbles there are, or a choice to tap.</summary>
public sealed class CountAndFlyEquationObject : AnimatableButton
{
    private const float PictureScale = 0.95f;
    private const float PlayScaleFactor = 1.2f;
    private const float PlayScaleDuration = 0.5f;
    private const float CLICK_SHRINK_DURATION = 0.2f;
    private const float PulseDuration = 0.3f;

    private static readonly Color ink = Color.Hex("#5A409F");

    private Tween scaleTween;
    private Tween lightTween;

    public required Label NumberText { get; init; }

    public required Node Picture { get; init; }

    /// <summary>Around a choice whose turn it is to pulse.</summary>
    public SpriteRenderer? Light { get; init; }

    /// <summary>Shown while nobody knows the number yet.</summary>
    public SpriteRenderer? Empty { get; init; }

    public int CurrentNumber { get; private set; }

    /// <param name="touchable">A choice; otherwise it only tells.</param>
    public static CountAndFlyEquationObject Add(Node parent, string name, Vector2 at, SimpleColorType color, int order, bool touchable = false, bool canBeEmpty = false)
    {
        var node = parent.Add(name, at.WithZ(0));
        if (touchable)
            node.Add(new CircleCollider { Size = 0.9f });
        var light = touchable ? node.Add("Light").Add(new SpriteRenderer { Sprite = Wumbles.Art.Particles.Dot, Size = new(2.15f), Color = color.Tint().WithAlpha(0), Order = order }) : null;
        var empty = canBeEmpty ? node.Add("Empty").Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.CountAndFly.NumberEmpty, Order = order }) : null;
        if (empty != null)
            empty.Node.Scale = new(0.78f);
        var picture = node.Add("Picture").AddParts(color.Drawing("number"), order);
        picture.Scale = new(PictureScale);
        var text = picture.Add("Text", new(0, 0.02f, 0)).Add(new Label { Size = 68 / 0.7f, Weight = 150, Color = ink, Order = order + 1 });
        return node.Add(new CountAndFlyEquationObject { NumberText = text, Picture = picture, Light = light, Empty = empty, IsInteractive = touchable, ClickSound = GenericSoundName.None });
    }

    public void TryChangerNumberValue(int numberValue)
    {
        CurrentNumber = numberValue;
        NumberText.Text = $"{numberValue}";
    }

    /// <summary>Nobody has counted yet.</summary>
    public void Clear()
    {
        Picture.Scale = Vector3.Zero;
        Empty!.Node.Active = true;
    }

    public void Reveal(int number)
    {
        TryChangerNumberValue(number);
        Empty!.Node.Active = false;
        Picture.ScaleTo(PictureScale, 0.6f, Ease.OutBack).Play();
    }

    public void TryChangeBorder(SimpleColorType color)
    {
        var drawings = Session.Get<Drawings>();
        foreach (var group in (string[])["lip", "face"])
            Picture.Part(group).Get<SpriteRenderer>()!.Sprite = drawings.Part(color.Drawing("number"), group);
    }

    /// <summary>While it is spoken.</summary>
    public void PlayScaleTween() => Swell(PlayScaleDuration, PlayScaleDuration);

    /// <summary>Among the choices, in its turn.</summary>
    public void Pulse()
    {
        Swell(PulseDuration, PulseDuration);
        Motion.Sequence(Light!.FadeTo(0.9f, PulseDuration, Ease.OutSine), Light!.FadeTo(0, PulseDuration, Ease.InSine)).Play(ref lightTween);
    }

    public void StartShrinkTween(Action? onShrunk = null)
    {
        IsInteractive = false;
        CancelScaleTween();
        Node.ScaleTo(0, CLICK_SHRINK_DURATION, Ease.InCubic).Play(ref scaleTween, onShrunk);
    }

    private void Swell(float up, float down)
    {
        if (IsPointerDown)
            return;
        Motion.Sequence(Node.ScaleTo(InitScale * PlayScaleFactor, up, Ease.OutBack), Node.ScaleTo(InitScale, down, Ease.InOutQuad)).Play(ref scaleTween);
    }
}
