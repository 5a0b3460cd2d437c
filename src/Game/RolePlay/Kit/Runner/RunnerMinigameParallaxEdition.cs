namespace Zudadezadar.Gameplay.Shared;

/// <summary>The finish stands on the road from the start.</summary>
public sealed class RunnerMinigameParallaxEdition : RunnerMinigameManagerBase
{
    private float startX;

    public override void StartMinigame()
    {
        startX = PlayerX;
        base.StartMinigame();
        ShowFinish(FinishObject.WorldPosition.X);
    }

    protected override float GetProgress()
    {
        var way = FinishObject.WorldPosition.X - RequiredDistanceFromFinish - startX;
        return way <= 0 ? 0 : (PlayerX - startX) / way;
    }
}
