/*
 * Forwards clicks to the InGameAdUnit found by GetAbove, and switches itself and its collider
 * along with that unit's HandleClick.
 */
namespace Wumbles.Ads;

/// <summary>Passes taps on to the unit on this object or above it.</summary>
public sealed class InGameAdUnitClickHandler : Component, IClickHandler
{
    private InGameAdUnit? ad_unit;

    public void OnClicked(PointerEvent pointer) => OnClick();

    public void OnClick()
    {
        if (IsEnabled)
            ad_unit?.Interact();
    }

    protected override void OnCreated()
    {
        ad_unit = Node.GetAbove<InGameAdUnit>();
        if (ad_unit != null)
            ad_unit.HandleClickStateChangedEvent += Apply;
        // The event reports only changes, so the first value is applied by hand; without a unit,
        // everything is off.
        Apply(ad_unit, ad_unit is { HandleClick: true });
    }

    protected override void OnDestroyed() => ad_unit?.HandleClickStateChangedEvent -= Apply;

    private void Apply(InGameAdUnit? unit, bool isOn)
    {
        IsEnabled = isOn;
        Node.Get<Collider>()?.IsEnabled = isOn;
    }
}
