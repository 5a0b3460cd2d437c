/*
 * Moves the camera through the world and stages the end. OnCreated hooks into the intro and the
 * equation controller, whose callbacks then drive everything: the finished intro starts the
 * journey to the first sum, each next row lifts the camera, and the last vehicle starts the reward
 * scene. That scene runs as a coroutine and ends with HandleActivityEnd. All camera moves go
 * through MoveCamera and share one tween.
 */
namespace Activities.CountAndFly;

/// <summary>The way through the world: from the letter to the first sum, up from one to the next, and at last to the reward.</summary>
public sealed class CountAndFlyGameplayController : Component
{
    /// <summary>The letter lies a screen to the left of the first sum.</summary>
    public const float IntroX = -25.6f;

    private const float LetterSeconds = 2;
    private const float TravelSeconds = 3.5f;
    private const float RiseSeconds = 2.2f;

    private static readonly Vector3 parking = new(6.2f, -0.6f, 0); // the plane's propeller still fits
    private static readonly Vector3 flyAwayTo = new(14, 9, 0);

    private Tween cameraTween;

    public required Camera Camera { get; init; }

    public required CountAndFlyEquationController EquationController { get; init; }

    public required CountAndFlyEndResultObject EndReward { get; init; }

    public required Node Ground { get; init; }

    public required CountAndFlyIntroTouchAnimator Intro { get; init; }

    public Action? HandleActivityEnd { get; set; }

    protected override void OnCreated()
    {
        Camera.Node.Position = new(IntroX, 0, 0);
        Intro.OnAnimationComplete = () =>
        {
            // The camera arrives after 2 + 3.5 = 5.5 seconds and only then starts the sums. The
            // friends leave at second 2 with 3.3 seconds to go, so they are there 0.2 seconds
            // earlier.
            MoveCamera(Vector3.Zero, LetterSeconds, TravelSeconds, EquationController.HandleEquationsIntroAnimation);
            Motion.Pause(LetterSeconds).Play(() => Intro.SendFriends(TravelSeconds - 0.2f)); // seated when the first sum is read
        };
        EquationController.HandleNextRow = HandleNextRow;
        EquationController.HandleEndSpawn = vehicle => Run(HandleEndRewardInteraction(vehicle));
        foreach (var place in Ground.Children)
            FlightSounds.Play("AmbienceGround", place, loop: true); // fades as the camera goes on
    }

    private void HandleNextRow(int row)
    {
        // Only at the first rise, or another loop would be laid over it with each row.
        if (row == 1)
            FlightSounds.Play("AmbienceSky", Camera.Node, loop: true);
        MoveCamera(new(0, row * CountAndFlyRowInstance.DistanceBetweenEquations, 0), delay: 0.6f, seconds: RiseSeconds);
    }

    private IEnumerator<Wait?> HandleEndRewardInteraction(CountAndFlyFlyingCarryObject vehicle)
    {
        var height = EquationController.EquationLength * CountAndFlyRowInstance.DistanceBetweenEquations;
        // The heights below are counted from the bottom of the world, so the vehicle has to leave
        // its row before it moves.
        vehicle.Node.SetParent(EndReward.Node.Parent!);
        yield return Wait.Seconds(0.7f);
        vehicle.PlayGoingUp();
        MoveCamera(new(0, height, 0), delay: 0, seconds: 2.2f);
        // Same start, length and easing as the camera's move, so both rise together; the coroutine
        // goes on when the vehicle has arrived.
        yield return Wait.Call(done => vehicle.Node.MoveTo(parking with { Y = parking.Y + height }, 2.2f, Ease.InOutSine).Play(done));

        yield return Wait.Seconds(0.1f);
        EndReward.PutWumblesInTheBounds(vehicle, vehicle.CarriedWumbles.Count);
        yield return Wait.Seconds(1);
        EndReward.PlayCastleWin();
        yield return Wait.Seconds(0.5f);
        NarrationRequests.GivePositiveFeedback(forcePlay: true);
        yield return Wait.Seconds(1.4f);
        vehicle.PlayGoingUp();
        vehicle.Node.MoveTo(flyAwayTo with { Y = flyAwayTo.Y + height }, 2, Ease.InCubic).Play();
        // Covers the flight of 2 seconds, which is not waited for itself, and one second more.
        yield return Wait.Seconds(3);
        HandleActivityEnd?.Invoke();
    }

    private void MoveCamera(Vector3 to, float delay, float seconds, Action? then = null)
    {
        // Ends a move still under way, so that two tweens never pull at the camera at once.
        cameraTween.Stop();
        cameraTween = Camera.Node.MoveTo(to, seconds, Ease.InOutSine).Play(delay, onDone: then);
    }
}
