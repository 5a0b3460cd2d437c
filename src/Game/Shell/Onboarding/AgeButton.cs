using MVC_PortraitNavigation.Base;

namespace Wumbles.Shell.Onboarding;

/// <summary>Keeps a tick, for those who come back to the question.</summary>
public sealed class AgeButton : SelectableButton
{
    public const string TickName = "Tick";

    protected override void UpdateSelectionVisuals() => PlateButtons.FaceOf(this).Child(TickName)!.Active = IsSelected;
}
