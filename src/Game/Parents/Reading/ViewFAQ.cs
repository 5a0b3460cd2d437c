using MVC_PortraitNavigation.Base;

namespace MVC_PortraitNavigation.ParentalArea.Views;

/// <summary>What parents ask.</summary>
public sealed class ViewFAQ : BaseView
{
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

    private void BringIntoView(ViewFAQChild child) => ScrollRect.ScrollToElement(child.RootRect);
}
