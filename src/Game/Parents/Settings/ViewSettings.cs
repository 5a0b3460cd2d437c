using MVC_PortraitNavigation.Base;
using Wumbles.Analytics;

namespace MVC_PortraitNavigation.ParentalArea.Views;

/// <summary>The switches for sounds, music, vibration and reports.</summary>
public sealed class ViewSettings : BaseView
{
    public required SelectableButton BtnVFX { get; init; }

    public required SelectableButton BtnMusic { get; init; }

    /// <summary>Null where nothing can vibrate.</summary>
    public SelectableButton? BtnHaptics { get; init; }

    /// <summary>Null where nobody gets reports anyway.</summary>
    public SelectableButton? BtnReports { get; init; }

    private static IndicatorController Vibration => IndicatorManager.GetController(IndicatorType.Vibration);

    public override void Initialize(Action onForwardActionTrigger, Action onBackAction, Action onViewCentered)
    {
        base.Initialize(onForwardActionTrigger, onBackAction, onViewCentered);
        Vibration.Enabled = true;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        BtnVFX.SetToggleAction(static button => AudioController.IsVFXEnabled = button.IsSelected);
        BtnMusic.SetToggleAction(static button => AudioController.IsMusicEnabled = button.IsSelected);
        BtnHaptics?.SetToggleAction(static button => Vibration.Value = button.IsSelected);
        BtnReports?.SetToggleAction(static button => UsageReports.AreAllowed = button.IsSelected);
    }

    protected override void HandleViewFocused()
    {
        base.HandleViewFocused();
        BtnVFX.IsSelected = AudioController.IsVFXEnabled;
        BtnMusic.IsSelected = AudioController.IsMusicEnabled;
        if (BtnHaptics != null)
            BtnHaptics.IsSelected = Vibration.Value;
        if (BtnReports != null)
            BtnReports.IsSelected = UsageReports.AreAllowed;
    }
}
