namespace Zudadezadar.Gameplay.Shared;

/// <summary>The finish stands on the road from the start.</summary>
public sealed class RunnerMinigameParallaxEdition : RunnerMinigameManagerBase
{
    public override void StartMinigame()
    {
        base.StartMinigame();
        StartFinishDetection();
    }

    protected override void StartFinishDetection()
    {
        FinishHolder.ShowFinish();
        base.StartFinishDetection();
    }
}
