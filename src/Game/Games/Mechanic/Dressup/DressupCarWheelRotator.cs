namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>Lets the wheels of a car that stands spin up and slow down again. As it goes they roll by <see cref="WheelRotator"/>.</summary>
public sealed class DressupCarWheelRotator : Component
{
    private const float MaxRotationSpeed = 720;
    private const float AccelerationDuration = 0.5f;
    private const float DecelerationDuration = 0.5f;
    private const float Radius = 1.1f;

    private float timeLeft;
    private float currentRotationSpeed;

    public required IReadOnlyList<Node> Wheels { get; init; }

    /// <summary>Seconds until they slow down.</summary>
    public float TotalRotationDuration { get; init; } = 5;

    /// <summary>Until <see cref="StopWheelRotation"/>.</summary>
    public bool RotateForever { get; init; }

    public void StartWheelRotation() => timeLeft = RotateForever ? float.PositiveInfinity : TotalRotationDuration;

    public void StopWheelRotation() => timeLeft = 0;

    protected override void OnCreated() => Node.Add(new WheelRotator { Wheels = Wheels, Radius = Radius });

    protected override void OnStep()
    {
        timeLeft -= Time.Delta;
        currentRotationSpeed = timeLeft > 0
            ? MathF.Min(currentRotationSpeed + MaxRotationSpeed / AccelerationDuration * Time.Delta, MaxRotationSpeed)
            : MathF.Max(currentRotationSpeed - MaxRotationSpeed / DecelerationDuration * Time.Delta, 0);
        if (currentRotationSpeed == 0)
            return;
        for (var i = 0; i < Wheels.Count; i++)
            Wheels[i].Angle -= currentRotationSpeed * Time.Delta;
    }
}
