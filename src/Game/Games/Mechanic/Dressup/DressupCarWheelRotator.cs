namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>The wheels roll as far as the car goes. Where it stands they can show off.</summary>
public sealed class DressupCarWheelRotator : Component
{
    private const float MaxRotationSpeed = 720;
    private const float AccelerationDuration = 0.5f;
    private const float DecelerationDuration = 0.5f;
    private const float TotalRotationDuration = 0.9f;
    private const float Radius = 1.1f;

    private float left;
    private float speed;
    private float latestX;

    public required IReadOnlyList<Node> Wheels { get; init; }

    /// <summary>They spin up, and slow down again.</summary>
    public void Spin() => left = TotalRotationDuration;

    protected override void OnStarted() => latestX = Node.WorldPosition.X;

    protected override void OnStep()
    {
        var way = Node.WorldPosition.X - latestX;
        latestX = Node.WorldPosition.X;
        left -= Time.Delta;
        speed = left > 0
            ? MathF.Min(speed + MaxRotationSpeed / AccelerationDuration * Time.Delta, MaxRotationSpeed)
            : MathF.Max(speed - MaxRotationSpeed / DecelerationDuration * Time.Delta, 0);
        var turn = speed * Time.Delta + way / (Radius * Node.WorldScale.X) / Maths.DegreesToRadians;
        if (turn == 0)
            return;
        for (var i = 0; i < Wheels.Count; i++)
            Wheels[i].Angle -= turn;
    }
}
