namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// A driver who lets others cross, and stops for good at the end of the road. The brake begins a crossing as soon as it is in sight;
/// if the child doesn't touch it, the car stops by itself.
/// </summary>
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
        Car.Pedals.BrakeDetector.OnTouchDown += (_, _) =>
        {
            if (!IsPlaying || currentCrosswalkSituation != null || FindCrossing() is not { } next)
                return;
            StopFor(next);
            next.JumpForJoy();
        };
    }

    protected override void OnStep()
    {
        if (!IsPlaying || currentCrosswalkSituation != null)
            return;
        var next = FindCrossing();
        Car.Pedals.SetBrakeActive(next != null);
        Car.Pedals.SetGasActive(next == null);
        Car.IsCareful = next != null;
        if (next != null && next.IsNear(Node.WorldPosition.X))
            StopFor(next);
    }

    private CrosswalkSituation? FindCrossing()
    {
        for (var i = 0; i < CrosswalkSituations.Count; i++)
        {
            if (CrosswalkSituations[i].IsSeenFrom(Node.WorldPosition.X))
                return CrosswalkSituations[i];
        }
        return null;
    }

    private void StopFor(CrosswalkSituation situation)
    {
        currentCrosswalkSituation = situation;
        situation.Begin();
        Car.StopAtPosition(situation.StopPosition.WorldPosition.X);
        Car.Pedals.SetGasActive(false);
        Car.Pedals.SetBrakeActive(false);
        Car.IsCareful = false;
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
