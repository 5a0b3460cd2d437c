namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>The wheels roll as far as the car goes. Where it stands they can spin up, and slow down again.</summary>
public sealed class DressupCarWheelRotator : Component
{
    private const float MaxRotationSpeed = 720;
    private const float AccelerationDuration = 0.5f;
    private const float DecelerationDuration = 0.5f;
    private const float Radius = 1.1f;

    private float aim;
    private float speed;
    private float latestX;

    public required IReadOnlyList<Node> Wheels { get; init; }

    public void StartWheelRotation() => aim = MaxRotationSpeed;

    public void StopWheelRotation() => aim = 0;

    protected override void OnStarted() => latestX = Node.WorldPosition.X;

    protected override void OnStep()
    {
        var way = Node.WorldPosition.X - latestX;
        latestX = Node.WorldPosition.X;
        var change = MaxRotationSpeed / (aim > 0 ? AccelerationDuration : DecelerationDuration) * Time.Delta;
        speed += Math.Clamp(aim - speed, -change, change);
        var turn = speed * Time.Delta + way / (Radius * Node.WorldScale.X) / Maths.DegreesToRadians;
        if (turn == 0)
            return;
        foreach (var wheel in Wheels)
            wheel.Angle -= turn;
    }
}
