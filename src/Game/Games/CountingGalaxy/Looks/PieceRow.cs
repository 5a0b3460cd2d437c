namespace Activities.CountingGalaxy;

/// <summary>Where small pieces lie in a row below a face, in world units from the drawing's middle.</summary>
/// <param name="Rise">How much higher its ends are: round things have a bow.</param>
/// <param name="PieceScale">Flat things are drawn larger, or one can't count them.</param>
public readonly record struct PieceRow(float HalfWidth, float Down, float Rise = 0, float PieceScale = 1)
{
    private const float WidestStep = 0.45f;

    public Vector2 PlaceOf(int index, int count)
    {
        var x = (index - (count - 1) / 2f) * MathF.Min(WidestStep * PieceScale, 2 * HalfWidth / MathF.Max(count - 1, 1));
        return new(x, Rise * x * x / (HalfWidth * HalfWidth) - Down);
    }
}
