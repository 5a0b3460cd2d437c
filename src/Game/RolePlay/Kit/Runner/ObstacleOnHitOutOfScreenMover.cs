/*
 * Turns the obstacle's hit event into a flight. FlyOff picks the side, sets a view detector on
 * that edge and lets OnStep move, lift and turn the object. When the detector finds it out of
 * view, StandStill takes back the turn and the drawing order, and the obstacle is reported as
 * gone, so that its generator can use it again.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets the obstacle beside it leap away when it is hit, turning, until it has left the window.</summary>
public class ObstacleOnHitOutOfScreenMover : Component
{
    private const float LeapHeight = 3;
    private const float LeapSeconds = 0.6f;
    private const float TurnSpeed = 600; // degrees a second
    private const int OnTop = 30;

    private ObstacleObject obstacleObject = null!;
    private OutOfCameraViewDetector outOfCameraViewDetector = null!;
    private ObjectPositionXMoverFunctionality movementX = null!;
    private Renderer[] pictures = [];
    private bool isHitDetected;
    private float flownFor;
    private int direction;

    /// <summary>Units a second; faster than the camera, or it never gets out of sight.</summary>
    public float Speed { get; init; } = 17;

    protected override void OnCreated()
    {
        obstacleObject = Get<ObstacleObject>()!;
        // A detector of its own, since the one in the obstacle's base class watches the left edge
        // only.
        outOfCameraViewDetector = Node.Add(new OutOfCameraViewDetector());
        movementX = new(Node, Speed);
        pictures = [.. Node.AllBelow<Renderer>(inactiveToo: true)];
        obstacleObject.OnObstacleHit += FlyOff;
        // The base class's left detector may end a flight first; the next spawn then puts angle
        // and order right.
        obstacleObject.OnObstacleSpawned += _ => StandStill();
        outOfCameraViewDetector.OnOutOfView += () =>
        {
            // Tidied up before the report, because that may hand the object back for its next use.
            StandStill();
            obstacleObject.OutOfLeftCameraViewDetected(); // wherever it has gone
        };
    }

    protected override void OnStep()
    {
        if (!isHitDetected)
            return;
        // Only the gain since the last step is added, so the leap begins at whatever height the
        // object stands.
        var before = HeightAfter(flownFor);
        flownFor += Time.Delta;
        movementX.UpdateMovement();
        Node.WorldPosition += new Vector3(0, HeightAfter(flownFor) - before, 0);
        Node.Angle -= direction * TurnSpeed * Time.Delta;
    }

    /// <summary>How high it has got.</summary>
    protected virtual float HeightAfter(float seconds) => LeapHeight * Eases.At(Ease.OutBack, MathF.Min(seconds / LeapSeconds, 1));

    private void FlyOff(Vector3 hitPoint)
    {
        if (isHitDetected)
            return;
        // Away from the hit: a hit at 4 on an object at 5 gives 1, to the right. A hit at exactly
        // its x gives -1.
        direction = hitPoint.X < Node.WorldPosition.X ? 1 : -1;
        (isHitDetected, flownFor) = (true, 0);
        Raise(OnTop);
        outOfCameraViewDetector.SetCameraBorder(direction > 0 ? CameraBorder.Right : CameraBorder.Left);
        outOfCameraViewDetector.StartDetection();
        movementX.SetDirection(direction);
        // Skips the run-up, so it moves at the whole Speed from the first step.
        movementX.StartAtFullSpeed();
    }

    private void StandStill()
    {
        // Keeps the raising and lowering in pairs; without it, each ordinary spawn would push the
        // pictures 30 further down.
        if (!isHitDetected)
            return;
        isHitDetected = false;
        outOfCameraViewDetector.StopDetection();
        Node.Angle = 0;
        Raise(-OnTop);
    }

    private void Raise(int by)
    {
        foreach (var picture in pictures)
            picture.Order += by;
    }
}
