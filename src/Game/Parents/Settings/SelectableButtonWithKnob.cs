namespace MVC_PortraitNavigation.ParentalArea.Buttons;

/// <summary>A switch whose knob slides.</summary>
public sealed class SelectableButtonWithKnob : SelectableButton
{
    private const float MOVE_DURATION_SECONDS = 0.25f;
    private const float Reached = 1e-10f; // squared

    private Tween moveTween;

    public required Vector3 KnobOnPosition { get; init; }

    public required Vector3 KnobOffPosition { get; init; }

    public required UiImage KnobImage { get; init; }

    public required Sprite EnabledSprite { get; init; }

    public required Sprite DisabledSprite { get; init; }

    protected override void UpdateSelectionVisuals()
    {
        base.UpdateSelectionVisuals();
        KnobImage.Sprite = IsSelected ? EnabledSprite : DisabledSprite;
        var target = IsSelected ? KnobOnPosition : KnobOffPosition;
        if (Vector3.DistanceSquared(KnobImage.Node.Position, target) < Reached)
            return;
        moveTween.Stop();
        moveTween = KnobImage.Node.MoveTo(target, MOVE_DURATION_SECONDS, Ease.OutSine).Play();
    }
}
