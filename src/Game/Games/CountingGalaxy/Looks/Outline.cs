namespace Activities.CountingGalaxy;

/// <summary>How far a drawing reaches from its middle, in world units.</summary>
public readonly record struct Outline(float Side, float Up, float Down)
{
    private const int Points = 20;

    /// <summary>2 is an ellipse; the higher, the nearer to a box.</summary>
    public float Roundness { get; init; } = 2.5f;

    public float Towards(Vector2 way)
    {
        var (x, y) = (MathF.Abs(way.X) / Side, MathF.Abs(way.Y) / (way.Y > 0 ? Up : Down));
        return way.Length() / MathF.Pow(MathF.Pow(x, Roundness) + MathF.Pow(y, Roundness), 1 / Roundness);
    }

    /// <param name="margin">So much further out.</param>
    public Vector2[] Corners(float margin)
    {
        var outline = this;
        return [.. Enumerable.Range(0, Points).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Points);
            return new Vector2(cos, sin) * (outline.Towards(new(cos, sin)) + margin);
        })];
    }
}
