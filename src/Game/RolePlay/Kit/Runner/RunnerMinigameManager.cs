namespace Zudadezadar.Gameplay.Shared;

/// <summary>The road has no end until some time has passed: then the finish comes.</summary>
public sealed class RunnerMinigameManager : RunnerMinigameManagerBase
{
    public float SpawnFinishAfterTime { get; init; } = 60;

    internal RunnerMinigameTimer FinishSpawnTimer => field ??= Node.GetOrAdd<RunnerMinigameTimer>();

    public override void StartMinigame()
    {
        FinishHolder.HideFinish();
        FinishSpawnTimer.StartTimer(SpawnFinishAfterTime, StartFinishDetection);
        base.StartMinigame();
    }

    public override void StopMinigame()
    {
        FinishSpawnTimer.StopTimer();
        base.StopMinigame();
    }

    protected override void StartFinishDetection()
    {
        FinishHolder.ShowFinish(Session.MainCamera!.WideView.Right + RequiredDistanceFromFinish);
        base.StartFinishDetection();
    }

    protected override void OnCreated() => FinishHolder.HideFinish(); // it must not stand at the start
}
