namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>The rocket raises its nose when it climbs, lowers it when it sinks, and is never quite still.</summary>
public sealed class RocketRotator : Component
{
    private const float MaxTiltAngle = 25;
    private const float TiltForSpeed = 8.3f; // degrees for a unit a second
    private const float DeadZone = 1.2f; // units a second
    private const float ResponseSpeed = 6;
    private const float ReturnSpeed = 4;
    private const float WobbleAmount = 1.5f;
    private const float WobbleSpeed = 6;

    private float lastY;
    private float currentTilt;
    private float tiltVelocity;
    private float tipping;

    public required Node TransformToRotate { get; init; }

    /// <summary>Stays upright.</summary>
    public required Node Seat { get; init; }

    /// <summary>It has come from below, and now its nose goes down.</summary>
    public void TipOver(float seconds)
    {
        TransformToRotate.Angle = tipping = 90;
        Seat.WorldAngle = 0;
        Motion.Value(90, 0, seconds, Ease.InOutSine, angle => tipping = angle, this).Play();
    }

    protected override void OnStarted() => lastY = Node.WorldPosition.Y;

    protected override void OnStep()
    {
        var speed = (Node.WorldPosition.Y - lastY) / Time.Delta;
        lastY = Node.WorldPosition.Y;
        var isMoving = MathF.Abs(speed) > DeadZone;
        var tilt = isMoving ? Math.Clamp(speed * TiltForSpeed, -MaxTiltAngle, MaxTiltAngle) : 0;
        currentTilt = Maths.SmoothDamp(currentTilt, tilt, ref tiltVelocity, 1 / (isMoving ? ResponseSpeed : ReturnSpeed), Time.Delta);
        TransformToRotate.Angle = tipping + currentTilt + WobbleAmount * MathF.Sin(Time.Sway * WobbleSpeed);
        Seat.WorldAngle = 0;
    }
}
