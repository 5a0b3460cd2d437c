using MVC_PortraitNavigation.Base;

namespace Wumbles.Shell.Onboarding;

/// <summary>A card of the onboarding. Whatever is tapped on it, and however often, it is left once.</summary>
public abstract class OnboardingView : BaseView
{
    public const string PanelName = "Panel";

    private const float SlideWidth = 340;
    private const float SlideSeconds = 0.45f;
    private const float PopDelay = 0.22f;

    private bool isLeft;
    private Tween slide;
    private Tween pop;

    /// <summary>The dot that shows it: several cards may belong together.</summary>
    public int Chapter { get; init; }

    /// <summary>The Wumble looks over its upper edge.</summary>
    public bool HasMascot { get; init; }

    /// <summary>What lies on the panel.</summary>
    public required Node Content { get; init; }

    /// <summary>Pops up above the panel, once whoever looked over the last card has ducked.</summary>
    public Node? Picture { get; init; }

    private UiImage Panel => Node.Child(PanelName)!.Get<UiImage>()!;

    /// <summary>False from the first answer on.</summary>
    protected bool IsAnswerable => !isLeft && CurrentViewState == ViewState.Focused;

    /// <summary>The panel appears in its place, below the card that leaves; what it says follows that card.</summary>
    public void SlideIn(bool fromRight)
    {
        slide.Stop();
        var group = Content.GetOrAdd<UiGroup>();
        slide = Motion.Of(SlideSeconds, Ease.OutCubic, Show, Content).Play();
        Show(0);
        if (Picture == null)
            return;
        pop.Stop();
        Picture.Scale = Vector3.Zero;
        pop = Motion.Sequence(Motion.Pause(PopDelay), Picture.ScaleTo(1, SlideSeconds, Ease.OutBack)).Play();

        void Show(float share)
        {
            Panel.Alpha = MathF.Min(1, share * 3);
            Content.X = (fromRight ? SlideWidth : -SlideWidth) * (1 - share);
            group.Alpha = share;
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

    protected override void HandleViewFocused()
    {
        isLeft = false;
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
