/*
 * Moves the session's main camera by finger, by tween and by shake. OnStep reads the finger and,
 * when a touch begins, notes the world point beneath it. OnLateStep then uses both to pull the
 * camera, lets it glide after release, or ends IsScrolling. The target of a pull is held inside
 * the confiner by TryClampPosition, while MoveCamera goes where it is told. Pull and glide share
 * one velocity, which is how a released camera keeps its speed.
 */
namespace Activities.Toolkit;

/// <summary>An activity's camera: pulled by a finger, kept inside an area, moved and shaken on request.</summary>
public class CameraController : Component
{
    public const float MoveDurationSeconds = 0.8f;

    private const float DraggingSmoothTime = 0.1f;
    private const float ReleaseSmoothTime = 0.75f;
    private const float DistanceError = 0.01f;
    /// <summary>
    /// In world units a second: a glide that has slowed to this ends.
    /// </summary>
    private const float VelError = 0.04f;

    /// <summary>
    /// Taken at creation; MoveCamera uses its Z so that tweens keep the camera's first depth.
    /// </summary>
    private Vector3 initialPosition;
    /// <summary>
    /// The world point under the finger when the pull began; it stays fixed until the next pull.
    /// </summary>
    private Vector2 touchPosition;
    /// <summary>
    /// On the screen, not in the world: written in OnStep and converted in OnLateStep with the
    /// camera where it stands then.
    /// </summary>
    private Vector2 finger;
    /// <summary>
    /// SmoothDamp reads and updates this in each step, so it must outlive the single call.
    /// </summary>
    private Vector2 velocity;
    private bool isDragging;
    private Tween zoomTween;
    private Tween moveTween;
    private Tween shakeSequence;

    /// <summary>Whether fingers pull the camera.</summary>
    public bool IsScrollingEnabled { get; set; }

    public float ZoomTargetAmount { get; init; } = 5.4f;

    public float ZoomDurationSeconds { get; init; } = 0.5f;

    public bool VerticalScrollEnabled { get; init; } = true;

    public bool HorizontalScrollEnabled { get; init; } = true;

    /// <summary>Moves softly and glides on when let go.</summary>
    public bool EnableSmoothDamping { get; init; }

    /// <summary>The view stays inside.</summary>
    public BoxCollider? CameraConfiner { get; init; }

    /// <summary>From the start of a pull until the camera has come to rest.</summary>
    public bool IsScrolling { get; private set; }

    public Camera MainCamera => Session.MainCamera ?? throw new InvalidOperationException($"{this} needs a camera in its scene.");

    /// <summary>Half of what is seen.</summary>
    public float CameraHeight => MainCamera.Size;

    /// <summary>
    /// Half the width: a Size of 5.4 at an aspect of 16:9 gives 9.6.
    /// </summary>
    public float CameraWidth => MainCamera.Size * MainCamera.Aspect;

    protected override void OnCreated() => initialPosition = MainCamera.Node.WorldPosition;

    public void ZoomCamera(Ease ease = Ease.OutSine, Action? onComplete = null)
    {
        NodeMotions.Between(MainCamera, ZoomDurationSeconds, ease, () => MainCamera.Size, ZoomTargetAmount, size => MainCamera.Size = size).Play(ref zoomTween, onComplete);
    }

    /// <summary>The depth stays.</summary>
    public void MoveCamera(Vector3 target, float duration = MoveDurationSeconds, Ease ease = Ease.OutSine, Action? onComplete = null)
    {
        MainCamera.Node.MoveWorldTo(target with { Z = initialPosition.Z }, duration, ease).Play(ref moveTween, onComplete);
    }

    /// <summary>
    /// The other axis is aimed at where the camera stands at the time of the call, not at the goal
    /// of a move still under way.
    /// </summary>
    public void MoveCameraX(float x, float duration = MoveDurationSeconds, Ease ease = Ease.OutSine, Action? onComplete = null) =>
        MoveCamera(MainCamera.Node.WorldPosition with { X = x }, duration, ease, onComplete);

    public void MoveCameraY(float y, float duration = MoveDurationSeconds, Ease ease = Ease.OutSine, Action? onComplete = null) =>
        MoveCamera(MainCamera.Node.WorldPosition with { Y = y }, duration, ease, onComplete);

    public void ShakeCamera(float strengthFactor = 0.5f, float duration = 0.5f)
    {
        shakeSequence.Complete(); // back to where it was, or shakes would add up
        shakeSequence = MainCamera.Node.ShakePosition(new(strengthFactor, strengthFactor, 0), duration).Play();
    }

    public void TryAdjustCameraXBounds(float width)
    {
        // A width of zero or less leaves the area as it is, and the height is never touched.
        if (width > 0 && CameraConfiner != null)
            CameraConfiner.Size = CameraConfiner.Size with { X = width };
    }

    public Vector3 TryClampPosition(Vector3 position)
    {
        if (CameraConfiner == null)
            return position;
        var area = CameraConfiner.WorldBounds;
        // The camera's middle must stay half a view away from each edge. With a half width of 9.6,
        // an area from -20 to 20 allows X from -10.4 to 10.4. An area from -5 to 5 gives a low of
        // 4.6 above a high of -4.6, so X becomes 0; Math.Clamp would throw on such limits.
        return new(
            Clamp(position.X, area.X + CameraWidth, area.Right - CameraWidth),
            Clamp(position.Y, area.Y + CameraHeight, area.Top - CameraHeight),
            position.Z);

        // An area smaller than the view is shown in the middle.
        static float Clamp(float value, float low, float high) => low > high ? (low + high) / 2 : Math.Clamp(value, low, high);
    }

    public void UpdateCameraPosition(Vector3 position) => MainCamera.Node.WorldPosition = position;

    public void MoveCameraSmoothDamp(Vector3 target, float smoothTime)
    {
        var place = MainCamera.Node.WorldPosition;
        // Only X and Y are smoothed; the camera's own depth is put back, whatever Z the target
        // has.
        UpdateCameraPosition(Maths.SmoothDamp(place.XY(), target.XY(), ref velocity, smoothTime, Time.Delta).WithZ(place.Z));
    }

    /// <summary>Let go there, it still has speed to glide on.</summary>
    public bool CanDecelerateScroll(Vector3 target) =>
        EnableSmoothDamping && Vector3.Distance(MainCamera.Node.WorldPosition, target) < DistanceError && velocity.Length() > VelError;

    protected override void OnStep()
    {
        // With scrolling switched off the finger is not read at all, and a pull under way ends in
        // this step.
        var touched = IsScrollingEnabled && InputProvider.TryGetTouchScreenPos(out finger);
        if (touched && !isDragging)
        {
            // Reached only in the first step of a touch, also when scrolling is switched on under
            // a resting finger.
            IsScrolling = true;
            touchPosition = MainCamera.ScreenToWorld(finger).XY();
        }
        isDragging = touched;
    }

    protected override void OnLateStep()
    {
        var place = MainCamera.Node.WorldPosition;
        if (isDragging)
        {
            // The point of the world that was touched stays under the finger.
            var pull = touchPosition - MainCamera.ScreenToWorld(finger).XY();
            // If the point touched was at X 3 and the finger is now over 1, the pull is 2: the
            // camera goes 2 to the right and the finger is over 3 again. A locked axis gets no
            // pull but is still clamped.
            var target = TryClampPosition(place + new Vector3(HorizontalScrollEnabled ? pull.X : 0, VerticalScrollEnabled ? pull.Y : 0, 0));
            if (EnableSmoothDamping)
                MoveCameraSmoothDamp(target, DraggingSmoothTime);
            else
                UpdateCameraPosition(target);
        }
        else if (CanDecelerateScroll(place))
        {
            // The target is the camera's own place, so only the leftover velocity carries it on
            // while the damping wears it down.
            MoveCameraSmoothDamp(place, ReleaseSmoothTime);
        }
        else
        {
            // Without smooth damping this is reached in the first late step after release, as
            // there is no glide.
            IsScrolling = false;
        }
    }
}
