/*
 * Reports how much of the way from the player's starting place to the stopping point before the
 * finish is done, in each step while the minigame works.
 */
namespace Zudadezadar.Gameplay.Shared;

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
        // From 2 to a finish at 103 with 1 required, the way is 100, so a player at 27 gives 0.25.
        // A way of zero or less gives 0 and avoids the division.
        ProgressUpdated(way <= 0 ? 0 : (MinigameManager.PlayerX - playerStartPositionX) / way);
    }
}
