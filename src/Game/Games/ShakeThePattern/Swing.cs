namespace Activities.ShakeThePattern;

/// <summary>Moves to and fro in the wind or to the music.</summary>
public sealed class Swing : Component
{
    private Vector3 size;
    private float angle;

    /// <summary>Degrees to either side.</summary>
    public float Angle { get; init; }

    /// <summary>How much larger it gets.</summary>
    public float Beat { get; init; }

    /// <summary>World units up.</summary>
    public float Hop { get; init; }

    /// <summary>To and fro.</summary>
    public required float Seconds { get; init; }

    /// <summary>A share of that, so that neighbours don't move as one.</summary>
    public float Phase { get; init; }

    protected override void OnCreated() => (size, angle) = (Node.Scale, Node.Angle);

    protected override void OnStep()
    {
        var wave = MathF.Sin((Time.Sway / Seconds + Phase) * MathF.Tau);
        if (Angle != 0)
            Node.Angle = angle + Angle * wave;
        if (Beat != 0)
            Node.Scale = size * (1 + Beat * MathF.Max(wave, 0));
        if (Hop != 0)
            Node.Y = Hop * MathF.Abs(wave);
    }
}
