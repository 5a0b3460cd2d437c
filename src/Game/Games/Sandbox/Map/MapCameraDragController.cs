/*
 * Moves the camera by way of targetPosition, a place in world units that is kept within
 * MovementBounds. A finger's drag, GlideTo and Move only shift this target; OnStep then clamps it
 * again and lets the camera node follow by SmoothDamp. Each step takes at most one event from
 * DragInput and hands it to Follow, which tells PointerDragState when a real drag starts and ends.
 * SnapToBounds, which also runs on enabling, puts the camera there without the softness.
 */
namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>A finger pushes the camera over the town, which goes along softly.</summary>
public sealed class MapCameraDragController : Component
{
    /// <summary>
    /// At 254 dpi this is 254 * 2 / 25.4 = 20 virtual pixels. A larger InputRouter.DragThreshold
    /// wins.
    /// </summary>
    private const float DragStartThresholdMillimeters = 2;
    private const float SmoothTime = 0.12f;

    private int? activePointerId;
    private bool isDragActive;
    private Vector2 dragStartScreenPosition;
    private Vector2 lastPointerScreenPosition;
    private Vector2 targetPosition;
    private Vector2 movementVelocity;
    private Tween glide;

    public required Camera TargetCamera { get; init; }

    public required CameraBounds2D MovementBounds { get; init; }

    public required IDragInput DragInput { get; init; }

    public required SandboxPointerDragState PointerDragState { get; init; }

    public bool IsGliding => glide.IsRunning;

    /// <param name="way">In the world.</param>
    public void Move(Vector2 way) => targetPosition = GetClampedPosition(targetPosition + way);

    /// <summary>Goes there by itself, until a finger comes.</summary>
    public void GlideTo(Vector3 place, float seconds)
    {
        var (from, to) = (targetPosition, GetClampedPosition(place.XY()));
        Motion.Of(seconds, Ease.InOutSine, t => targetPosition = Vector2.Lerp(from, to, t), Node).Play(ref glide);
    }

    /// <summary>Is there at once.</summary>
    public void SnapToBounds()
    {
        // Starts from where the camera is, not from the old target, and drops the velocity, so
        // that no movement is left over.
        targetPosition = GetClampedPosition(TargetCamera.Node.Position.XY());
        movementVelocity = default;
        TargetCamera.Node.Position = targetPosition.WithZ(0);
    }

    /// <summary>In virtual pixels. It is never shorter than the way by which a drag is told from a tap elsewhere.</summary>
    public float GetDragStartThresholdPixels() => MathF.Max(InputRouter.DragThreshold, ScreenDensityUtility.MillimetersToPixels(DragStartThresholdMillimeters));

    protected override void OnEnabled() => SnapToBounds();

    protected override void OnDisabled() => CancelDrag();

    protected override void OnStep()
    {
        // The tween writes targetPosition outright, so a glide that ran on would undo what the
        // finger adds.
        if (glide.IsRunning && Session.Input.Touches.Any(static touch => touch.Phase == TouchPhase.Began))
            glide.Stop();
        if (DragInput.TryGetInput(out var finger))
            Follow(finger);
        Move(default); // the bounds may have changed
        var eye = Maths.SmoothDamp(TargetCamera.Node.Position.XY(), targetPosition, ref movementVelocity, SmoothTime, Time.Delta);
        if (Vector2.DistanceSquared(eye, targetPosition) < 1e-6f)
            eye = targetPosition; // at rest nothing has to be drawn again
        TargetCamera.Node.Position = eye.WithZ(0);
    }

    private Vector2 GetClampedPosition(Vector2 desired) => MovementBounds.ClampOrthographicCameraPosition(TargetCamera, desired);

    private void Follow(DragInputData finger)
    {
        switch (finger.Phase)
        {
            case DragInputPhase.Began:
                CancelDrag();
                activePointerId = finger.PointerId;
                dragStartScreenPosition = finger.ScreenPosition;
                break;

            case DragInputPhase.Moved when isDragActive:
                // The camera goes against the finger, so the town goes with it. The quotient turns
                // pixels into world units: with a view 10 high on a screen of 1000 pixels, 50
                // pixels make 0.5.
                Move((lastPointerScreenPosition - finger.ScreenPosition) * TargetCamera.View.Height / Session.Screen.Height);
                lastPointerScreenPosition = finger.ScreenPosition;
                break;

            // Reached only while no drag is active. The way up to the threshold is not made good,
            // so the town does not jump here.
            case DragInputPhase.Moved when Vector2.Distance(finger.ScreenPosition, dragStartScreenPosition) >= GetDragStartThresholdPixels():
                isDragActive = true;
                lastPointerScreenPosition = finger.ScreenPosition;
                PointerDragState.MarkDragStarted(finger.PointerId);
                break;

            case DragInputPhase.Ended:
                CancelDrag();
                break;
        }
    }

    private void CancelDrag()
    {
        // Only a drag that passed the threshold was marked as started, so a mere tap ends without
        // a mark.
        if (activePointerId is { } pointer && isDragActive)
            PointerDragState.MarkDragEnded(pointer);
        (activePointerId, isDragActive) = (null, false);
    }
}
