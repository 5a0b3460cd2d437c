namespace Activities.CountAndFly;

/// <summary>The way up from one sum to the next, and at last to the reward.</summary>
public sealed class CountAndFlyGameplayController : Component
{
    private const float RiseSeconds = 2;
    private const float RiseDelay = 0.5f; // just before the vehicle
    private const float WumbleNewScale = 0.36f; // there is room at the goal

    private static readonly Vector3 parking = new(6.2f, -0.6f, 0); // the plane's propeller still fits

    private Tween cameraTween;

    public required Camera Camera { get; init; }

    public required CountAndFlyEquationController EquationController { get; init; }

    public required CountAndFlyEndResultObject EndReward { get; init; }

    /// <summary>Where the camera stops: at each sum, and at the goal.</summary>
    public required IReadOnlyList<Vector3> Stops { get; init; }

    public Action? HandleActivityEnd { get; set; }

    /// <summary>The camera has come to the first sum.</summary>
    public void HandleIntroFinished()
    {
        EquationController.HandleEquationsIntroAnimation();
        EquationController.PlayStarSpawnInitialScaleAnimations();
    }

    protected override void OnCreated() => EquationController.SubscribeToRowEvents(HandleNextRow, vehicle => Run(HandleEndRewardInteraction(vehicle)));

    private void HandleNextRow(int row)
    {
        if (row == 1)
            CountAndFlyMapSoundType.AmbienceSky.Play(Camera.Node, loop: true);
        MoveCamera(Stops[row], RiseDelay);
    }

    private IEnumerator<Wait?> HandleEndRewardInteraction(CountAndFlyFlyingCarryObject vehicle)
    {
        var goal = Stops[^1];
        vehicle.Node.SetParent(EndReward.Node.Parent!);
        yield return Wait.Seconds(0.7f);
        vehicle.PlayGoingUpSound();
        vehicle.Rise();
        MoveCamera(goal);
        yield return Wait.Call(done => vehicle.Node.MoveTo(goal + parking, RiseSeconds, Ease.InOutSine).Play(done));

        yield return Wait.Seconds(0.1f);
        EndReward.TryConfigureWumblePositions(CountAndFlyWumbleSlotPositions.AtGoal(vehicle.CarriedWumbles.Count, WumbleNewScale));
        EndReward.PutWumblesInTheBounds(vehicle);
        yield return Wait.Seconds(0.5f);
        vehicle.PlayCarryObjectFullSound();
        yield return Wait.Seconds(0.5f);
        EndReward.PlayCastleWin();
        EndReward.PlayWumblesParticles();
        yield return Wait.Seconds(0.5f);
        NarrationRequests.GivePositiveFeedback(forcePlay: true);
        yield return Wait.Seconds(1.4f);
        vehicle.PlayFlyingCarryNewAppearSound();
        vehicle.Rise();
        vehicle.Node.MoveTo(EndReward.CarryObjectFlyAwayPosition, 2, Ease.InCubic).Play();
        MoveCamera(goal with { X = EndReward.Node.X }); // until now the vehicle has needed the room
        yield return Wait.Seconds(3);
        HandleActivityEnd?.Invoke();
    }

    private void MoveCamera(Vector3 to, float delay = 0)
    {
        cameraTween.Stop();
        cameraTween = Camera.Node.MoveTo(to, RiseSeconds, Ease.InOutSine).Play(delay);
    }
}
