using MVC_PortraitNavigation.Base;

namespace Wumbles.Shell.Onboarding;

/// <summary>A card of the onboarding. Whatever is tapped on it, and however often, it is left once.</summary>
public abstract class OnboardingView : BaseView
{
    public const string BodyName = "Body";

    private bool isLeft;
    private Tween slide;

    /// <summary>The dot that shows it: several cards may belong together.</summary>
    public int Chapter { get; init; }

    /// <summary>The Wumble looks over its upper edge.</summary>
    public bool HasMascot { get; init; }

    private Node Body => Node.Child(BodyName)!;

    /// <summary>False from the first answer on.</summary>
    protected bool IsAnswerable => !isLeft && CurrentViewState == ViewState.Focused;

    /// <summary>Follows the card that leaves, at its pace and as a whole. The way back stays where it is.</summary>
    public void SlideIn(OnboardingView before, bool fromRight)
    {
        before.BackButton!.Node.Active = false;
        BackButton!.Node.Active = true;
        slide.Stop();
        var group = Body.Get<UiGroup>()!;
        slide = Motion.Of(MOVE_DURATION_SECONDS, Ease.OutCirc, Show, Body).Play();
        Show(0);

        void Show(float share)
        {
            Body.X = (fromRight ? Width + HideMargin : -Width - HideMargin) * (1 - share);
            group.Alpha = MathF.Min(1, share * 1.5f);
        }
    }

    public override void TriggerActionForward()
    {
        if (!IsAnswerable)
            return;
        isLeft = true;
        ReportForward();
        OnForwardAction?.Invoke();
    }

    public override void TriggerActionBack()
    {
        if (!IsAnswerable)
            return;
        isLeft = true;
        base.TriggerActionBack();
    }

    /// <summary>Also when it comes back before it was quite gone.</summary>
    public override void EnableInteractivity()
    {
        base.EnableInteractivity();
        isLeft = false;
    }

    protected override void HandleViewFocused()
    {
        base.HandleViewFocused();
        ReportFocus();
    }

    protected virtual void ReportFocus()
    {
    }

    protected virtual void ReportForward()
    {
    }
}
