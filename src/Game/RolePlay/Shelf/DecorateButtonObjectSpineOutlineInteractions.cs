/*
 * Ties the outline of a palette slot's figures to its button. The button's down and up events both
 * call Show, and InteractionType tells from the button's state which of the two outline settings
 * applies: grow while down, shrink while up.
 */
namespace Zudadezadar.Gameplay.Shared;

public enum SelectableButtonSpineOutlineInteractionTypes
{
    Deselected = 0,
    Selected = 1,
}

/// <summary>Outlines the figures of a palette's slot while its tool is in use.</summary>
public sealed class DecorateButtonObjectSpineOutlineInteractions : SpineOutlineInteractionsGenericBase<SelectableButtonSpineOutlineInteractionTypes>
{
    public DecorateButtonObjectSpineOutlineInteractions() => OutlineInteractionSettings = new Dictionary<SelectableButtonSpineOutlineInteractionTypes, IReadOnlyList<SpineOutlineSettingChanger>>
    {
        [SelectableButtonSpineOutlineInteractionTypes.Selected] = SpineOutlineSettingChanger.Grow,
        [SelectableButtonSpineOutlineInteractionTypes.Deselected] = SpineOutlineSettingChanger.Shrink,
    };

    /// <summary>
    /// Needs a DecorateButton on the same object.
    /// </summary>
    private DecorateButton button => Get<DecorateButton>()!;

    /// <summary>
    /// Read from the button each time, not remembered, so it can't drift from the button's real
    /// state.
    /// </summary>
    protected override SelectableButtonSpineOutlineInteractionTypes InteractionType =>
        button.IsUp ? SelectableButtonSpineOutlineInteractionTypes.Deselected : SelectableButtonSpineOutlineInteractionTypes.Selected;

    protected override void Listen()
    {
        button.OnSetDown += Show;
        button.OnSetUp += Show;
    }
}
