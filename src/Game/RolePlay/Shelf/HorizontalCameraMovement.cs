namespace Zudadezadar.Gameplay.Shared;

/// <summary>A finger beside all things pushes the camera along a wide scene.</summary>
public sealed class HorizontalCameraMovement : Component
{
    private float targetX;
    private float? latestFinger;
    private float velocity;

    /// <summary>Seconds in which the camera comes after the finger.</summary>
    public float SmoothTime { get; init; } = 0.2f;

    /// <summary>By how much the finger's way moves the scene; 1: that stays under the finger.</summary>
    public float DragSensitivity { get; init; } = 1;

    /// <summary>Goes along with the camera and lies behind all that can be touched: see <see cref="RunnerMovementControllerBase.AddTouchArea"/>.</summary>
    public required InteractionDetector TouchArea { get; init; }

    /// <summary>The edges of the scene.</summary>
    public required float MinX { get; init; }

    public required float MaxX { get; init; }

    protected override void OnCreated()
    {
        targetX = Node.X;
        TouchArea.OnTouchDown += (_, place) => latestFinger = place.X - Node.WorldPosition.X;
        TouchArea.OnTouchMove += (_, place) => Push(place.X - Node.WorldPosition.X);
        TouchArea.OnTouchUp += (_, _) => latestFinger = null;
    }

    protected override void OnStarted() => TouchArea.SetDetectionAllowed(true);

    protected override void OnLateStep() => Node.X = Maths.SmoothDamp(Node.X, targetX, ref velocity, SmoothTime, Time.Delta);

    /// <param name="finger">From the middle of the view, as the world moves under it.</param>
    private void Push(float finger)
    {
        if (latestFinger is { } latest)
        {
            var half = Session.MainCamera!.View.Width / 2;
            targetX = MaxX - MinX <= 2 * half ? (MinX + MaxX) / 2 : Math.Clamp(targetX - (finger - latest) * DragSensitivity, MinX + half, MaxX - half);
        }
        latestFinger = finger;
    }
}
