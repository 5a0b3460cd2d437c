/*
 * Passes on what the calculator makes of the run in each step while the minigame works.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>For a run whose finish comes after some time.</summary>
public sealed class ProgressBarInfoProvider : ProgressBarInfoProviderBase<RunnerMinigameManager>
{
    private ProgressCalculator progressCalculator = null!;

    protected override void OnCreated()
    {
        // HandleMinigameStarted needs it, so it is made before the base has its turn.
        progressCalculator = new(MinigameManager);
        base.OnCreated();
    }

    protected override void HandleMinigameStarted()
    {
        // Forgets where the last stretch of an earlier run began, or the way would be measured
        // from there.
        progressCalculator.MinigameStarted();
        base.HandleMinigameStarted();
    }

    protected override void OnStep()
    {
        if (IsMinigameWorking)
            ProgressUpdated(progressCalculator.CalculateProgress());
    }
}
