/*
 * Turns the movement controller on and off with the run and answers obstacles that the detector on
 * the same node reports. A hit halts the forward movement until the next frame, when it continues
 * from standstill.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>The runner: it moves, takes what can be taken, and is stopped by what stands in its way. Its object needs a collider.</summary>
public class RunnerPlayerController : Component
{
    private const float InvincibilityDuration = 0.5f;

    private Routine? movementStartAfterHitCoroutine;
    /// <summary>
    /// Below zero by more than the pause between hits, so that a hit at time 0 counts too.
    /// </summary>
    private double previousHitTime = -1;

    public required RunnerMovementControllerBase MovementController { get; init; }

    public bool IsPlaying { get; private set; }

    public virtual void Initialize()
    {
        IsPlaying = true;
        MovementController.StartMovement();
    }

    public virtual void StopPlayerControls()
    {
        IsPlaying = false;
        // A continuation that still waits from the last hit must not come after the stop.
        WaitAndDo.Stop(movementStartAfterHitCoroutine);
        MovementController.StopMovement();
    }

    protected override void OnCreated()
    {
        Node.GetOrAdd<ObstacleDetector>().ObstacleDetected += Meet;
        Node.GetOrAdd<CollectablesCollector>();
        Node.GetOrAdd<CameraObstacleHitShaker>();
    }

    private void Meet(ObstacleObject obstacle, Vector3 point)
    {
        if (!IsPlaying)
            return;
        // After a hit at 10.0, one at 10.3 doesn't halt the runner again, but one at 10.5 does.
        // The obstacle is told of its hit either way.
        if (Time.Now - previousHitTime >= InvincibilityDuration)
        {
            previousHitTime = Time.Now;
            MovementController.PauseMovementX();
            WaitAndDo.Stop(movementStartAfterHitCoroutine);
            movementStartAfterHitCoroutine = WaitAndDo.WaitNextFrame(MovementController.ContinueMovementX);
        }
        obstacle.ObstacleHit(point);
    }
}
