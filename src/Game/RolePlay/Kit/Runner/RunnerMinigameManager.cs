namespace Zudadezadar.Gameplay.Shared;

/// <summary>The road has no end until some time has passed: then the finish comes.</summary>
public sealed class RunnerMinigameManager : RunnerMinigameManagerBase
{
    private float elapsed;

    public float SpawnFinishAfterTime { get; init; } = 60;

    public override void StartMinigame()
    {
        elapsed = 0;
        FinishObject.Active = false;
        base.StartMinigame();
    }

    protected override void OnCreated() => FinishObject.Active = false; // it must not stand at the start

    protected override void OnStep()
    {
        if (IsStarted && elapsed < SpawnFinishAfterTime && (elapsed += Time.Delta) >= SpawnFinishAfterTime)
            ShowFinish(Session.MainCamera!.WideView.Right + RequiredDistanceFromFinish);
        base.OnStep();
    }

    protected override float GetProgress()
    {
        const float LastStretch = 0.1f; // from where the finish comes into view
        if (elapsed < SpawnFinishAfterTime)
            return elapsed / SpawnFinishAfterTime * (1 - LastStretch);
        var left = FinishObject.WorldPosition.X - RequiredDistanceFromFinish - PlayerX;
        return 1 - LastStretch * Math.Clamp(left / 15, 0, 1);
    }
}
