namespace Zudadezadar.Gameplay.Shared;

/// <summary>A driver who lets others cross, and stops for good at the end of the road.</summary>
public sealed class GasBrakeRunnerPlayerController : RunnerPlayerController
{
    private CrosswalkSituation? current;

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
        Car.OnCarStopped += () => current?.AllowWalking();
        foreach (var situation in CrosswalkSituations)
            situation.OnSituationEnded += GoOn;
    }

    protected override void OnStep()
    {
        if (!IsPlaying || current != null)
            return;
        current = CrosswalkSituations.FirstOrDefault(situation => situation.TryStart(Node.WorldPosition.X));
        if (current == null)
            return;
        Car.StopAtPosition(current.StopPosition.WorldPosition.X);
        Car.Pedals.SetGasActive(false);
    }

    private void GoOn()
    {
        current = null;
        if (!IsPlaying)
            return;
        Car.SituationEnded();
        Car.Pedals.SetGasActive(true);
    }
}
