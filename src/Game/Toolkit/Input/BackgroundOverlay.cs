/*
 * Fades an image to a dimming colour and back, and switches its catching of touches along with it.
 * Enabling and disabling both end in SetOverlay, and do nothing when the overlay is already in
 * that state.
 */
namespace Utility;

/// <summary>Dims all that lies behind a window and takes the touches meant for it.</summary>
public class BackgroundOverlay : AnimatableButton
{
    private Color initColor;
    private bool isOn;
    private Tween colorTween;

    public required UiImage TargetImage { get; init; }

    public Color TargetColor { get; init; } = Color.Hex("#3A2A78AD");

    public event Action? OnOverlayClicked;

    /// <summary>Whether it catches touches, dark or not.</summary>
    public bool IsRaycastTarget
    {
        set => TargetImage.CatchesTouches = value;
    }

    public void EnableOverlay(float fadeLength) => EnableOverlay(fadeLength, TargetColor);

    public void EnableOverlay(float fadeLength, Color color)
    {
        // While it is on, a second call is ignored, its colour included.
        if (!isOn)
            SetOverlay(true, color, fadeLength);
    }

    public void DisableOverlay(float fadeLength)
    {
        if (isOn)
            SetOverlay(false, initColor, fadeLength);
    }

    public override void Click()
    {
        // Subscribers of the button's own click events run before those of OnOverlayClicked.
        base.Click();
        OnOverlayClicked?.Invoke();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // DisableOverlay fades back to this, so the image must still have its undimmed colour
        // here.
        initColor = TargetImage.Color;
    }

    private void SetOverlay(bool on, Color color, float fadeLength)
    {
        // A fade still running would go on writing its colour over the new one.
        colorTween.Stop();
        isOn = on;
        // Switches at once, not when the fade ends: touches pass through while the dimming still
        // fades out.
        IsRaycastTarget = on;
        if (fadeLength == 0)
            TargetImage.Color = color;
        else
            colorTween = NodeMotions.Between(TargetImage, fadeLength, Ease.OutSine, () => TargetImage.Color, color, value => TargetImage.Color = value).Play();
    }
}
