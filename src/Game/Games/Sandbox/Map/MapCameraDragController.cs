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
    private Tween glide;

    public required Camera TargetCamera { get; init; }

    public required CameraBounds2D MovementBounds { get; init; }

    public bool IsPushed => activePointer != null;

    public bool IsGliding => glide.IsRunning;

    /// <param name="way">In the world.</param>
    public void Move(Vector2 way) => target = MovementBounds.ClampOrthographicCameraPosition(TargetCamera, target + way);

    /// <summary>Goes there by itself, until a finger comes.</summary>
    public void GlideTo(Vector3 place, float seconds)
    {
        var (from, to) = (target, MovementBounds.ClampOrthographicCameraPosition(TargetCamera, place.XY()));
        Motion.Of(seconds, Ease.InOutSine, t => target = Vector2.Lerp(from, to, t), Node).Play(ref glide);
    }

    public void OnDragBegan(PointerEvent pointer)
    {
        activePointer ??= pointer.Id;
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
        if (glide.IsRunning && Session.Input.Touches.Any(static touch => touch.Phase == TouchPhase.Began))
            glide.Stop();
        Move(default); // the bounds may have changed
        var eye = Maths.SmoothDamp(TargetCamera.Node.Position.XY(), target, ref velocity, SmoothTime, Time.Delta);
        if (Vector2.DistanceSquared(eye, target) < 1e-6f)
            eye = target; // at rest nothing has to be drawn again
        TargetCamera.Node.Position = eye.WithZ(0);
    }
}
