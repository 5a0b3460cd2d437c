using MVC_PortraitNavigation.Base;

namespace MVC_PortraitNavigation.ParentalArea.Views;

/// <summary>What parents ask.</summary>
public sealed class ViewFAQ : BaseView
{
    private Tween unfolding;

    public required ExtendedScrollRect ScrollRect { get; init; }

    public required IReadOnlyList<ViewFAQChild> ChildViews { get; init; }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        foreach (var child in ChildViews)
            child.OnClick += BringIntoView;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        foreach (var child in ChildViews)
            child.OnClick -= BringIntoView;
    }

    public override void ResetViewData()
    {
        foreach (var child in ChildViews)
            child.Reset();
    }

    // Before it has unfolded, the list doesn't know how much room the answer needs.
    private void BringIntoView(ViewFAQChild child) =>
        Motion.Pause(child.OpenCloseTime + 2 * Clock.StepSeconds).Play(ref unfolding, () => ScrollRect.ScrollToElement(child.Reach));
}
