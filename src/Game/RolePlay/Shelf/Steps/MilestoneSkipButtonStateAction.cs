namespace Zudadezadar.Gameplay.Shared;

public enum SkipButtonState
{
    Enabled = 0,
    Disabled = 1,
}

/// <summary>For moments that nobody should skip. It holds until the next one says something else, in later stages too.</summary>
public sealed class MilestoneSkipButtonStateAction : ActionBase
{
    public required SkipButtonState StateToSet { get; init; }

    public MilestoneSkipButtonFinder SkipButtonFinder { get; init; } = new();

    public override void StartAction()
    {
        base.StartAction();
        SkipButtonFinder.SkipButton?.IsSkipAllowed = StateToSet == SkipButtonState.Enabled;
        ActionCompleted();
    }
}
