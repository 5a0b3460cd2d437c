namespace Zudadezadar.Gameplay.Shared;

/// <summary>The runner: it moves, takes what can be taken, and is stopped by what stands in its way. Its object needs a collider.</summary>
public class RunnerPlayerController : Component
{
    private const float InvincibilityDuration = 0.5f;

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
        StopRoutines(); // it must not go on after a hit
        MovementController.StopMovement();
    }

    protected override void OnCreated() => Node.GetOrAdd<Sensor>().Entered += Meet;

    private void Meet(Collider other)
    {
        if (!IsPlaying || other.Get<RunnerObject>() is not { IsGone: false } thing)
            return;
        var middle = Get<Collider>()!.WorldBounds.Center;
        thing.Meet(Vector2.Lerp(middle, other.WorldBounds.Center, 0.6f).WithZ(0));
        if (thing is not ObstacleObject || Time.Now - previousHitTime < InvincibilityDuration)
            return;
        previousHitTime = Time.Now;
        ObjectShakeAction.Shake(Session.MainCamera!.Node, 0.2f, 0.1f).Play();
        MovementController.PauseMovementX();
        Run(GoOn());
    }

    private IEnumerator<Wait?> GoOn()
    {
        yield return null;
        MovementController.ContinueMovementX();
    }
}
