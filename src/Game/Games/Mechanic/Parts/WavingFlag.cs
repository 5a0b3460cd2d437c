namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Its cloth goes up and down in the wind, and faster when the car drives.</summary>
public sealed class WavingFlag : Component
{
    private const float Calm = 0.9f; // seconds for a wave

    private float latestX;
    private float phase;

    public required Node Cloth { get; init; }

    protected override void OnStep()
    {
        var speed = MathF.Min(MathF.Abs(Node.WorldPosition.X - latestX) / Time.Delta, 12);
        latestX = Node.WorldPosition.X;
        phase += Time.Delta * MathF.Tau / Calm * (1 + speed / 6);
        Cloth.Angle = 4 * MathF.Sin(phase);
        Cloth.Scale = new(1 + 0.05f * MathF.Sin(phase + 1), 1, 1);
    }
}
