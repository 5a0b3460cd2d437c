/*
 * Listens to the button on its own node while enabled and sends an analytics event for a click. If
 * the milestone's name is to go along but there is none, it logs a warning and sends nothing.
 */
using Shared;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Reports that a button was pressed, and in which stage.</summary>
public sealed class TrackButtonClick : Component
{
    public required SharedAnalyticsEventKeyword Keyword { get; init; }

    public required string CategoryName { get; init; }

    public bool SendMilestoneNameAsAction { get; init; } = true;

    protected override void OnEnabled() => Get<CustomButtonUI>()!.OnClick += Track;

    protected override void OnDisabled() => Get<CustomButtonUI>()!.OnClick -= Track;

    private void Track(CustomButtonUI button)
    {
        // With the flag off this is null: the first test fails on the flag, the second because
        // null is not equal to false, and the event goes out without a name.
        var milestone = SendMilestoneNameAsAction ? Milestone.CurrentlyActiveMilestone : null;
        if (SendMilestoneNameAsAction && milestone == null)
            ConsoleLogger.LogWarning("No active milestone found when tracking button click");
        else if (milestone?.IsMilestoneNameExist() == false)
            ConsoleLogger.LogWarning($"Active milestone {milestone.Node.Name} has an empty name");
        else
            global::Shared.Services.Analytics?.TrackEvent(Keyword, CategoryName, milestone?.MilestoneName, null);
    }
}
