namespace Activities.Tracing;

/// <summary>
/// A letter or digit as children learn to write it: the strokes of the alphabet in which the whole game is written.
/// </summary>
/// <param name="Strokes">In the order of writing.</param>
public sealed record TracingPartData(char PartName, IReadOnlyList<SplineData> Strokes)
{
    /// <summary>World units for one of the alphabet's.</summary>
    internal const float Size = 0.0082f;

    /// <summary>Of a capital, between the middles of its lines.</summary>
    public const float CapHeight = Letters.CapHeight * Size;

    internal static TracingPartData Read(char character, Letter letter)
    {
        var place = Matrix3x2.CreateTranslation(0, Letters.CapHeight / 2) * Matrix3x2.CreateScale(Size, -Size);
        return new(character, [.. letter.Strokes.Select(stroke => SplineData.Read(stroke, place))]);
    }
}
