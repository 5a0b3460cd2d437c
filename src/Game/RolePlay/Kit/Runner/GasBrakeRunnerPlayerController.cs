namespace Zudadezadar.Gameplay.Shared;

/// <summary>A driver who lets others cross, and stops for good at the end of the road. The car brakes for both by itself.</summary>
public sealed class GasBrakeRunnerPlayerController : RunnerPlayerController
{
    private CrosswalkSituation? currentCrosswalkSituation;

    public IReadOnlyList<CrosswalkSituation> CrosswalkSituations { get; init; } = [];

    public required Node FinalStopPosition { get; init; }

    private RunnerGasBrakeMovement Car => (RunnerGasBrakeMovement)MovementController;

    public override void StopPlayerControls()
    {
        base.StopPlayerControls();
        Car.Pedals.Hide();
        Car.StopAtPosition(FinalStopPosition.WorldPosition.X);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Car.OnCarStopped += () => currentCrosswalkSituation?.AllowWalking();
        foreach (var situation in CrosswalkSituations)
            situation.OnSituationEnded += GoOn;
    }

    protected override void OnStep()
    {
        for (var i = 0; i < CrosswalkSituations.Count && IsPlaying && currentCrosswalkSituation == null; i++)
        {
            if (!CrosswalkSituations[i].HasStarted && CrosswalkSituations[i].IsNear(Node.WorldPosition.X))
                StopFor(CrosswalkSituations[i]);
        }
    }

    private void StopFor(CrosswalkSituation situation)
    {
        currentCrosswalkSituation = situation;
        situation.Begin();
        Car.StopAtPosition(situation.StopPosition.WorldPosition.X);
        Car.Pedals.SetGasActive(false);
    }

    private void GoOn()
    {
        currentCrosswalkSituation = null;
        if (!IsPlaying)
            return;
        Car.SituationEnded();
        Car.Pedals.SetGasActive(true);
    }
}
