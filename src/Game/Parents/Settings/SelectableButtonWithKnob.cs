namespace MVC_PortraitNavigation.ParentalArea.Buttons;

/// <summary>A switch whose knob slides.</summary>
public sealed class SelectableButtonWithKnob : SelectableButton
{
    private const float MOVE_DURATION_SECONDS = 0.25f;
    private const float Reached = 1e-10f; // squared

    private const float HopHeight = 26;

    private static readonly Color discOn = Color.Hex("#DDF5F1");
    private static readonly Color discOff = Color.Hex("#F3EDF5");

    private Tween moveTween;
    private Tween hop;

    public required Vector3 KnobOnPosition { get; init; }

    public required Vector3 KnobOffPosition { get; init; }

    public required UiImage KnobImage { get; init; }

    public required Sprite EnabledSprite { get; init; }

    public required Sprite DisabledSprite { get; init; }

    /// <summary>A picture of what is switched: pale while that is off.</summary>
    public UiImage? Icon { get; init; }

    /// <summary>Below the picture.</summary>
    public UiImage? Disc { get; init; }

    public override void Click()
    {
        base.Click();
        if (IsSelected)
            Icon?.Node.PunchPosition(new(0, HopHeight, 0), 0.35f, 2).Play(ref hop);
    }

    protected override void UpdateSelectionVisuals()
    {
        base.UpdateSelectionVisuals();
        if (Icon != null)
            Icon.Alpha = IsSelected ? 1 : 0.5f;
        if (Disc != null)
            Disc.Color = IsSelected ? discOn : discOff;
        KnobImage.Sprite = IsSelected ? EnabledSprite : DisabledSprite;
        var target = IsSelected ? KnobOnPosition : KnobOffPosition;
        if (Vector3.DistanceSquared(KnobImage.Node.Position, target) < Reached)
            return;
        moveTween.Stop();
        moveTween = KnobImage.Node.MoveTo(target, MOVE_DURATION_SECONDS, Ease.OutSine).Play();
    }
}
