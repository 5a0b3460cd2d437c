/*
 * Offers one avatar for selection, with a ring that follows IsSelected and pops from 0.8 to full
 * size as it appears.
 */
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Buttons;

public sealed class AvatarSelectionButton : SelectableButton
{
    private const float PopSeconds = 0.2f;

    public required AvatarType AvatarType { get; init; }

    public required UiImage AvatarImage { get; init; }

    /// <summary>Pops up around the chosen one.</summary>
    public required Node Ring { get; init; }

    public Sprite? AvatarSprite => AvatarImage.Sprite;

    protected override void UpdateSelectionVisuals()
    {
        base.UpdateSelectionVisuals();
        // Without this, a refresh that changes nothing would play the pop again.
        if (Ring.Active == IsSelected)
            return;
        Ring.Active = IsSelected;
        Ring.Scale = new(0.8f);
        Ring.ScaleTo(1, PopSeconds, Ease.OutBack).Play();
    }
}
