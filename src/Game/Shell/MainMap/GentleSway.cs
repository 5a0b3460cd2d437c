namespace MainMap;

/// <summary>Lets a landmark breathe, so that the landscape never stands still.</summary>
public sealed class GentleSway : Component
{
    private const float Seconds = 3.2f;

    private float start;

    /// <summary>How far it rises from the ground, for what can fly.</summary>
    public float Lift { get; init; }

    protected override void OnCreated() => start = Session.Random.Range(0f, Seconds);

    protected override void OnStep()
    {
        var (sin, cos) = MathF.SinCos((start + (float)(Time.Now % Seconds)) / Seconds * MathF.Tau);
        Node.Scale = new(1 - 0.012f * sin, 1 + 0.018f * sin, 1);
        Node.Angle = cos * (Lift > 0 ? 2 : 0.7f);
        Node.Y = Lift * (1 + sin) / 2;
    }
}
