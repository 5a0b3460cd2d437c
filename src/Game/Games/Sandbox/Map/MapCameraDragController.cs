namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>
/// A finger pushes the camera over all that lies below this object. One has the map at a time: a palm that rests on the screen
/// neither pushes nor keeps others from it.
/// </summary>
public sealed class MapCameraDragController : Component, IDragHandler
{
    private const float SmoothTime = 0.12f;

    private int? activePointer;
    private Vector2 target;
    private Vector2 velocity;

    public required Camera TargetCamera { get; init; }

    public required CameraBounds2D MovementBounds { get; init; }

    /// <summary>A finger has begun to push.</summary>
    public event Action? Pushed;

    /// <param name="way">In the world.</param>
    public void Move(Vector2 way) => target = MovementBounds.Clamp(TargetCamera, target + way);

    public void OnDragBegan(PointerEvent pointer)
    {
        if (activePointer != null)
            return;
        activePointer = pointer.Id;
        Pushed?.Invoke();
    }

    public void OnDragged(PointerEvent pointer)
    {
        if (pointer.Id == activePointer)
            Move(-pointer.Delta * TargetCamera.View.Height / Session.Screen.Height);
    }

    public void OnDragEnded(PointerEvent pointer)
    {
        if (pointer.Id == activePointer)
            activePointer = null;
    }

    protected override void OnCreated() => target = TargetCamera.Node.Position.XY();

    // Its release will not come.
    protected override void OnDisabled() => activePointer = null;

    protected override void OnStep()
    {
        Move(default); // the bounds may have changed
        var eye = Maths.SmoothDamp(TargetCamera.Node.Position.XY(), target, ref velocity, SmoothTime, Time.Delta);
        if (Vector2.DistanceSquared(eye, target) < 1e-6f)
            eye = target; // at rest nothing has to be drawn again
        TargetCamera.Node.Position = eye.WithZ(0);
    }
}
