namespace Zudadezadar.Gameplay.Shared;

/// <summary>For a run whose finish comes after some time.</summary>
public sealed class ProgressBarInfoProvider : ProgressBarInfoProviderBase<RunnerMinigameManager>
{
    private ProgressCalculator progressCalculator = null!;

    protected override void OnCreated()
    {
        progressCalculator = new(MinigameManager);
        base.OnCreated();
    }

    protected override void HandleMinigameStarted()
    {
        progressCalculator.MinigameStarted();
        base.HandleMinigameStarted();
    }

    protected override void OnStep()
    {
        if (IsMinigameWorking)
            ProgressUpdated(progressCalculator.CalculateProgress());
    }
}

/// <summary>For a run whose finish stands on the road from the start.</summary>
public sealed class InfoProviderParallaxEdition : ProgressBarInfoProviderBase<RunnerMinigameManagerBase>
{
    private float playerStartPositionX;

    protected override void HandleMinigameStarted()
    {
        playerStartPositionX = MinigameManager.PlayerX;
        base.HandleMinigameStarted();
    }

    protected override void OnStep()
    {
        if (!IsMinigameWorking)
            return;
        var way = MinigameManager.FinishObject.WorldPosition.X - MinigameManager.RequiredDistanceFromFinish - playerStartPositionX;
        ProgressUpdated(way <= 0 ? 0 : (MinigameManager.PlayerX - playerStartPositionX) / way);
    }
}
