namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Tells what a finger does on its object: down, each step while it is there, up, and a click if that was short. It needs a
/// collider on its object or below, and has one finger at a time.
/// </summary>
public sealed class InteractionDetector : Component, ICustomTouchHandler
{
    private const float MaxClickTime = 0.5f;
    private const float MaxClickMovementMillimeters = 2;
    private const float DefaultDpi = 160; // of a usual screen; coarser ones are as patient
    private const float MillimetersPerInch = 25.4f;

    private IReadOnlyList<Collider>? colliders;
    private Vector2 tapStartScreenPosition;
    private double tapStartTime;
    private Vector2 latest;
    private int finger;

    /// <summary>All on its object, or else all below it.</summary>
    public IReadOnlyList<Collider> InteractionColliders
    {
        get => colliders ??= Node.Components.OfType<Collider>().ToArray() is { Length: > 0 } own ? own : [.. Node.AllBelow<Collider>(inactiveToo: true)];
        init => colliders = value;
    }

    /// <summary>Fingers find it only once somebody calls <see cref="SetDetectionAllowed"/>.</summary>
    public bool DisabledFromStart { get; init; }

    public bool IsDetectionAllowed { get; private set; } = true;

    public bool IsPressed { get; private set; }

    /// <summary>Its place for hints and robots.</summary>
    public Vector3 Middle => InteractionColliders is [var first, ..] ? first.WorldBounds.Center.WithZ(0) : Node.WorldPosition;

    public event Action? OnClick;

    public event Action<Vector2>? OnClickWorldPosition;

    public event Action<InteractionDetector>? OnDetectorClick;

    public event Action<InteractionDetector, int>? OnDetectorTouchDown;

    public event Action<InteractionDetector, int>? OnDetectorTouchUp;

    /// <summary>The finger, and where it is in the world.</summary>
    public event Action<int, Vector2>? OnTouchDown;

    public event Action<int, Vector2>? OnTouchMove;

    public event Action<int, Vector2>? OnTouchUp;

    public event Action<bool>? OnDetectionAllowedChanged;

    /// <summary>Off: fingers reach what lies behind. A press that runs already goes on.</summary>
    public void SetDetectionAllowed(bool allowed)
    {
        IsDetectionAllowed = allowed;
        foreach (var collider in InteractionColliders)
            collider.IsEnabled = allowed;
        OnDetectionAllowedChanged?.Invoke(allowed);
    }

    /// <summary>
    /// Small children leave a finger on the screen. One that is down already has it, too, as soon as it moves there; but not while
    /// it rests, as after a long tap, or has something else.
    /// </summary>
    /// <param name="alsoAtRest">For what is held and not moved, such as a pedal.</param>
    public void TakeFingersThatAreThere(bool alsoAtRest = false)
    {
        foreach (var touch in Session.Input.Touches)
        {
            if (touch.IsDown)
                Run(Take(touch.Id, touch.Position, alsoAtRest));
        }
    }

    public bool IsOnCollider(Vector2 position) => InteractionColliders.Any(collider => collider.IsUnder(position));

    public void SimulateTouchDown() => TouchDown(0, default);

    public void SimulateTouchUp() => TouchUp(0, default);

    void ICustomTouchHandler.OnTouchDown(int touchId, Vector2 position) => TouchDown(touchId, position);

    void ICustomTouchHandler.OnTouchMove(int touchId, Vector2 position)
    {
        if (!IsPressed || touchId != finger)
            return;
        latest = position;
        OnTouchMove?.Invoke(touchId, position);
    }

    void ICustomTouchHandler.OnTouchUp(int touchId, Vector2 position) => TouchUp(touchId, position);

    protected override void OnCreated()
    {
        if (DisabledFromStart)
            SetDetectionAllowed(false);
    }

    // Its release will not come, and whoever follows the finger must not wait for it.
    protected override void OnDisabled() => Release();

    private void TouchDown(int touchId, Vector2 position)
    {
        if (IsPressed && touchId != finger)
            return;
        (finger, IsPressed, latest, tapStartScreenPosition, tapStartTime) = (touchId, true, position, OnScreen(position), Time.Now);
        OnTouchDown?.Invoke(touchId, position);
        OnDetectorTouchDown?.Invoke(this, touchId);
    }

    private void TouchUp(int touchId, Vector2 position)
    {
        if (!IsPressed || touchId != finger)
            return;
        latest = position;
        if (IsClick())
        {
            OnClick?.Invoke();
            OnDetectorClick?.Invoke(this);
            OnClickWorldPosition?.Invoke(position);
        }
        Release();
    }

    private IEnumerator<Wait?> Take(int touchId, Vector2 start, bool alsoAtRest)
    {
        while (Session.Input.IsDown(touchId, out var touch))
        {
            if ((alsoAtRest || touch.Phase == TouchPhase.Moved && Vector2.Distance(start, touch.Position) > InputRouter.DragThreshold) && IsFree(touchId)
                && InputRouter.HandlerOf<ICustomTouchHandler>(Session.Pick(touch.Position)) == Node)
            {
                Session.Input.HandOver(touchId, Node);
                yield break;
            }
            yield return null;
        }
    }

    /// <summary>What it had, if anything, is done with: a former step's tool, say.</summary>
    private bool IsFree(int touchId) => Session.Input.PressedBy(touchId) is not { ActiveInTree: true } other
        || other.Get<InteractionDetector>() is { } detector && !detector.InteractionColliders.Any(static collider => collider.IsEnabled);

    private bool IsClick() => Time.Now - tapStartTime <= MaxClickTime
        && Vector2.Distance(tapStartScreenPosition, OnScreen(latest)) <= MaxClickMovementMillimeters * MathF.Max(DefaultDpi, Session.Screen.Dpi) / MillimetersPerInch;

    private void Release()
    {
        if (!IsPressed)
            return; // the click has hidden it
        IsPressed = false;
        OnTouchUp?.Invoke(finger, latest);
        OnDetectorTouchUp?.Invoke(this, finger);
    }

    private Vector2 OnScreen(Vector2 place) => Session.MainCamera?.WorldToScreen(place.WithZ(0)) ?? place;
}
