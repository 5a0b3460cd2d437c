namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Tells what a finger does on its object: down, each step while it is there, up, and a click if that was short. It needs a
/// collider on its object or below, and has one finger at a time.
/// </summary>
public sealed class InteractionDetector : Component, IPressHandler, IReleaseHandler
{
    private const float MaxClickTime = 0.5f;
    private const float MaxClickMovement = 2 * 160 / 25.4f; // two millimetres on a usual screen

    private IReadOnlyList<Collider>? colliders;
    private Vector2 start;
    private Vector2 latest;
    private double startTime;
    private int finger;

    /// <summary>All on its object, or else all below it.</summary>
    public IReadOnlyList<Collider> InteractionColliders
    {
        get => colliders ??= Node.Components.OfType<Collider>().ToArray() is { Length: > 0 } own ? own : [.. Node.AllBelow<Collider>(inactiveToo: true)];
        init => colliders = value;
    }

    public bool IsDetectionAllowed { get; private set; } = true;

    public bool IsPressed { get; private set; }

    /// <summary>Its place for hints and robots.</summary>
    public Vector3 Middle => InteractionColliders is [var first, ..] ? first.WorldBounds.Center.WithZ(0) : Node.WorldPosition;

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

    public void OnPressed(PointerEvent pointer)
    {
        if (IsPressed && pointer.Id != finger)
            return;
        (finger, IsPressed, start, latest, startTime) = (pointer.Id, true, pointer.Position, pointer.Position, Time.Now);
        OnTouchDown?.Invoke(finger, InWorld(latest));
        OnDetectorTouchDown?.Invoke(this, finger);
    }

    public void OnReleased(PointerEvent pointer)
    {
        if (!IsPressed || pointer.Id != finger)
            return;
        latest = pointer.Position;
        if (Time.Now - startTime <= MaxClickTime && Vector2.Distance(start, latest) <= MaxClickMovement)
            OnDetectorClick?.Invoke(this);
        Release();
    }

    protected override void OnStep()
    {
        if (!IsPressed)
            return;
        foreach (var touch in Session.Input.Touches)
        {
            if (touch.Id != finger || touch.Phase == TouchPhase.Began)
                continue;
            latest = touch.Position;
            if (touch.IsDown)
                OnTouchMove?.Invoke(finger, InWorld(latest));
        }
    }

    // Its release will not come, and whoever follows the finger must not wait for it.
    protected override void OnDisabled()
    {
        if (IsPressed)
            Release();
    }

    private void Release()
    {
        IsPressed = false;
        OnTouchUp?.Invoke(finger, InWorld(latest));
        OnDetectorTouchUp?.Invoke(this, finger);
    }

    private Vector2 InWorld(Vector2 screen) => Session.MainCamera?.ScreenToWorld(screen).XY() ?? screen;
}
