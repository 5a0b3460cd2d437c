/*
 * A tab button with an ordinary and a highlighted look. OnCreated remembers the ordinary sprites
 * and colour, Highlight swaps in the other look while the button grows, and Dim puts the ordinary
 * one back at once. Both stop the running tween first, as it would go on writing the scale. Dim
 * relies on what OnCreated stored.
 */
namespace Wumbles.Shell;

/// <summary>Opens a tab of the menu. It stands out while its tab is open.</summary>
public sealed class ButtonTab : AnimatableButton
{
    private const float SCALE_UP_DURATION = 0.3f;
    private const float IMG_SIZE_MULT = 1.18f;
    private const float ICON_ROTATE_ANGLE = 8;
    private const float HAPTICS_INTENSITY = 1.2f;
    private const int HAPTICS_DURATION_MS = 75;

    private Sprite? defaultIconSprite;
    private Sprite? defaultTextBgSprite;
    private Color defaultIconColor;
    private Tween highlightSequence;
    private VibrationEffect? clickVibration;

    public UiImage? TextBgImage { get; init; }

    public UiImage? IconImage { get; init; }

    public Sprite? HighlightedIcon { get; init; }

    public Sprite? HighlightedTextBg { get; init; }

    /// <summary>Of icon and text while it stands out.</summary>
    public Color HighlightedColor { get; init; } = Color.White;

    /// <summary>
    /// Needs an IconImage, and so do TweenIconScaleUp and RotateIcon; Dim checks for one first.
    /// </summary>
    private Node ImageTransform => IconImage!.Node;

    public event Action<ButtonTab>? OnButtonTabClick;

    protected override void OnCreated()
    {
        base.OnCreated();
        clickVibration = new VibrationEffect().AddComposition(VibrationEffect.CurvePattern.Thump, HAPTICS_INTENSITY, 0, HAPTICS_DURATION_MS).Build();
        defaultIconSprite = IconImage?.Sprite;
        // Also the label's colour after Dim, since Show paints icon and label alike; white where
        // there is no icon.
        defaultIconColor = IconImage?.Color ?? Color.White;
        defaultTextBgSprite = TextBgImage?.Sprite;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        OnButtonTabClick = null;
    }

    public override void Click()
    {
        base.Click();
        OnButtonTabClick?.Invoke(this);
        clickVibration?.Play();
    }

    public override void ListPictures(PictureNeeds needs)
    {
        base.ListPictures(needs);
        // Asked for at 1.18 times its size, because it is shown while the button is scaled up.
        if (HighlightedTextBg != null)
            needs.Add(HighlightedTextBg, IMG_SIZE_MULT);
    }

    public void Highlight()
    {
        highlightSequence.Stop();
        InitScale = new(IMG_SIZE_MULT); // a finger on it must not shrink it for good
        highlightSequence = TweenScaleButtonUp();
        Show(HighlightedIcon, HighlightedTextBg, HighlightedColor);
    }

    public void Dim()
    {
        highlightSequence.Stop();
        CancelScaleTween();
        // Has to go back together with the scale: it is the size the button returns to after a
        // press.
        InitScale = Vector3.One;
        Node.Scale = Vector3.One;
        Show(defaultIconSprite, defaultTextBgSprite, defaultIconColor);
        if (IconImage != null)
            ImageTransform.Angle = 0;
    }

    public Tween TweenScaleButtonUp() => Node.ScaleTo(IMG_SIZE_MULT, SCALE_UP_DURATION, Ease.OutBack).Play();

    public Tween TweenIconScaleUp() => ImageTransform.ScaleTo(IMG_SIZE_MULT, SCALE_UP_DURATION, Ease.OutSine).Play();

    public Tween RotateIcon()
    {
        // Starting from 0 makes repeated calls end at the same -8.
        ImageTransform.Angle = 0;
        return ImageTransform.TurnTo(-ICON_ROTATE_ANGLE, SCALE_UP_DURATION, Ease.OutSine).Play();
    }

    /// <summary>
    /// Sprites are written as given, so null empties the image; parts the button lacks are passed
    /// over.
    /// </summary>
    private void Show(Sprite? icon, Sprite? textBg, Color color)
    {
        if (IconImage != null)
            (IconImage.Sprite, IconImage.Color) = (icon, color);
        if (TextBgImage != null)
            TextBgImage.Sprite = textBg;
        if (TextLabel is { } label)
            label.Color = color;
    }
}
