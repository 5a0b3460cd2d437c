namespace Zudadezadar.Gameplay.Shared;

/// <summary>How much of a run is done: by time until the finish is there, then by the way that is left. So it never goes back.</summary>
public sealed class ProgressCalculator(RunnerMinigameManager game)
{
    private const float LastStretch = 0.1f; // from where the finish comes into view

    private float? startPositionX;

    public void MinigameStarted() => startPositionX = null;

    public float CalculateProgress()
    {
        var timer = game.FinishSpawnTimer;
        if (timer.IsWorking)
            return (1 - timer.TimeLeft / timer.Duration) * (1 - LastStretch);
        startPositionX ??= game.PlayerX;
        var way = game.FinishObject.WorldPosition.X - game.RequiredDistanceFromFinish - startPositionX.Value;
        return 1 - LastStretch * (1 - (way <= 0 ? 1 : CalculateTraveledDistance(game.PlayerX, startPositionX.Value) / way));
    }

    private static float CalculateTraveledDistance(float playerPositionX, float startPositionX) => playerPositionX - startPositionX;
}
