/*
 * Picks one of two outline states from the object's InteractionDetector and leaves the change
 * itself to the base class. That one calls Listen once at the start and then Show, which reads
 * InteractionType and runs the changers listed for it. The detector must be there by then, because
 * Listen subscribes to it directly.
 */
namespace Zudadezadar.Gameplay.Shared;

public enum ClickablesSpineOutlineInteractionTypes
{
    ObjectActive = 0,
    ObjectInactive = 1,
}

/// <summary>Outlines the figures of its object while a child can tap them, and not while a finger is on them.</summary>
public sealed class ClickableObjectSpineOutlineInteractions : SpineOutlineInteractionsGenericBase<ClickablesSpineOutlineInteractionTypes>
{
    public ClickableObjectSpineOutlineInteractions() => OutlineInteractionSettings = new Dictionary<ClickablesSpineOutlineInteractionTypes, IReadOnlyList<SpineOutlineSettingChanger>>
    {
        [ClickablesSpineOutlineInteractionTypes.ObjectActive] = SpineOutlineSettingChanger.Grow,
        [ClickablesSpineOutlineInteractionTypes.ObjectInactive] = SpineOutlineSettingChanger.Shrink,
    };

    private InteractionDetector interactionDetector => Get<InteractionDetector>()!;

    /// <summary>
    /// Both conditions must hold: allowed but pressed gives ObjectInactive, so the line shrinks
    /// during a touch and grows again after it.
    /// </summary>
    protected override ClickablesSpineOutlineInteractionTypes InteractionType => interactionDetector is { IsDetectionAllowed: true, IsPressed: false }
        ? ClickablesSpineOutlineInteractionTypes.ObjectActive
        : ClickablesSpineOutlineInteractionTypes.ObjectInactive;

    protected override void Listen()
    {
        // The events' arguments are ignored, since Show reads the state afresh.
        interactionDetector.OnDetectionAllowedChanged += _ => Show();
        interactionDetector.OnTouchDown += (_, _) => Show();
        interactionDetector.OnTouchUp += (_, _) => Show();
    }
}
