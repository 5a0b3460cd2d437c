namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>A flight that ends when enough stars are caught, however long that takes.</summary>
public sealed class StarHunt : RunnerMinigameManagerBase
{
    private const float LastWay = 3; // the last star is still ringing

    private int caught;

    public required int Stars { get; init; }

    public override void StartMinigame()
    {
        caught = 0;
        base.StartMinigame();
    }

    public void Catch()
    {
        if (IsStarted && ++caught == Stars)
            ShowFinish(PlayerX + LastWay + RequiredDistanceFromFinish);
    }

    protected override float GetProgress() => MathF.Min(caught / (float)Stars, 1);
}
