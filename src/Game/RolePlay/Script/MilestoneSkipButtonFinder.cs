namespace Zudadezadar.Gameplay.Shared;

/// <summary>The skip button that was given, else the one among the place's buttons, else any in the scene.</summary>
public sealed class MilestoneSkipButtonFinder(MilestoneSkipButton? skipMilestoneButton = null)
{
    private MilestoneSkipButton? skipMilestoneButton = skipMilestoneButton;

    /// <summary>None where nothing can be skipped.</summary>
    public MilestoneSkipButton? SkipButton => skipMilestoneButton ??=
        UIBranchCanvas.TryGetReference<MilestoneSkipButton>(out var button) ? button : Session.Current.Scene.GetBelow<MilestoneSkipButton>();
}
