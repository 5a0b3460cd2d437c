namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>A flight that ends when enough stars are caught, however long that takes.</summary>
public sealed class StarHunt : RunnerMinigameManagerBase
{
    private const float LastWay = 3; // the last star is still ringing

    public required int Stars { get; init; }

    public int Caught { get; private set; }

    public override void StartMinigame()
    {
        Caught = 0;
        base.StartMinigame();
    }

    public void Catch()
    {
        if (!IsStarted || ++Caught != Stars)
            return;
        FinishHolder.ShowFinish(PlayerX + LastWay + RequiredDistanceFromFinish);
        StartFinishDetection();
    }
}

/// <summary>The bar fills with each star.</summary>
public sealed class StarHuntInfoProvider : ProgressBarInfoProviderBase<StarHunt>
{
    private int shown;

    protected override void OnStep()
    {
        if (!IsMinigameWorking || MinigameManager.Caught == shown)
            return;
        shown = MinigameManager.Caught;
        ProgressUpdated(shown / (float)MinigameManager.Stars);
    }
}
