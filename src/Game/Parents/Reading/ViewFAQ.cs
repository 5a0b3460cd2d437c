using MVC_PortraitNavigation.Base;

namespace MVC_PortraitNavigation.ParentalArea.Views;

/// <summary>What parents ask.</summary>
public sealed class ViewFAQ : BaseView
{
    private const float TitleTop = 12; // below the list's upper edge
    private const float FadeWay = 40;

    private Tween unfolding;

    public required ExtendedScrollRect ScrollRect { get; init; }

    public required IReadOnlyList<ViewFAQChild> ChildViews { get; init; }

    /// <summary>Must not lie over a title that stays there.</summary>
    public required EndFade UpperFade { get; init; }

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

    protected override void OnLateStep()
    {
        base.OnLateStep();
        var top = ScrollRect.Viewport!.OnScreen.Top - TitleTop;
        var strength = 1f;
        for (var i = 0; i < ChildViews.Count; i++)
            strength = MathF.Min(strength, ChildViews[i].KeepTitleBelow(top) / FadeWay);
        UpperFade.Strength = MathF.Max(0, strength);
    }

    private void BringIntoView(ViewFAQChild child)
    {
        if (!child.IsOpen)
            ScrollRect.Content!.Y -= child.TitleShift; // it folds up below its title, which stays where it was tapped
        // Before it has unfolded, the list doesn't know how much room the answer needs.
        Motion.Pause(child.OpenCloseTime + 2 * Clock.StepSeconds).Play(ref unfolding, () => ScrollRect.ScrollToElement(child.Reach));
    }
}
