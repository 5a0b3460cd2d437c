/*
 * Waits for a LoadAddressableAction to finish, then starts the Milestone found in the loaded
 * object and completes. StartAction subscribes Check and also calls it once with the present
 * status, so a load that ended earlier is handled at once. A failed load or a missing Milestone
 * only logs a warning, and the step completes all the same.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Begins the stage that came with loaded content, as soon as it is there.</summary>
public sealed class StartLoadedMilestoneAction : ActionBase
{
    public required LoadAddressableAction LoadObjectAction { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        // Removed first, so that a repeated start leaves one subscription.
        LoadObjectAction.OnLoadingStatusChanged -= Check;
        LoadObjectAction.OnLoadingStatusChanged += Check;
        Check(LoadObjectAction.LoadingStatus);
    }

    public override void StopAction()
    {
        base.StopAction();
        LoadObjectAction.OnLoadingStatusChanged -= Check;
    }

    private void Check(LoadingStatus status)
    {
        if (status is LoadingStatus.NotStarted or LoadingStatus.InProgress)
            return;
        LoadObjectAction.OnLoadingStatusChanged -= Check;
        if (status == LoadingStatus.Failed)
            ConsoleLogger.LogWarning("StartLoadedMilestoneAction can't start milestone. Milestone object loading failed", this);
        else if (LoadObjectAction.LoadedAddressableObject?.GetBelow<Milestone>() is { } milestoneToStart)
            milestoneToStart.StartMilestoneActions();
        else
            ConsoleLogger.LogWarning("Milestone component not found on loaded milestone object.", this);
        ActionCompleted();
    }
}
