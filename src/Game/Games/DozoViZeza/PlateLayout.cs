namespace Activities.DozoViZeza;

/// <summary>Where a piece lies on the plate.</summary>
/// <param name="Rank">Higher ones lie before lower ones.</param>
public readonly record struct PlatePlace(Vector2 At, float Angle, float Scale, int Rank);

/// <summary>Food lies side by side, so that a child can count it. Much of it has a row for each food, or a fan.</summary>
public static class PlateLayout
{
    private const int MostSideBySide = 9;
    private const int MostMixed = 6; // more of two foods are counted row by row

    private static readonly Vector2[] rows = [new(0, 0.58f), new(0, -0.1f)];
    private static readonly Vector2[] fans = [new(-1.12f, 0.56f), new(1.12f, 0.56f), new(0, -0.06f), new(0, 0.62f)];

    /// <param name="lying">How many pieces lie there already.</param>
    /// <param name="ofItsKind">How many of them are of this food.</param>
    public static PlatePlace Next(Wish wish, Food food, int lying, int ofItsKind)
    {
        var count = wish.Pieces.Count;
        var kinds = wish.Pieces.Distinct().ToList();
        var hasRows = kinds.Count == rows.Length && count > MostMixed;
        if (count <= MostSideBySide && !hasRows)
        {
            var (behind, step, scale) = count switch
            {
                1 => (1, 0, 0.56f),
                2 => (2, 1.5f, 0.54f),
                3 => (3, 1.46f, 0.5f),
                4 => (4, 1.16f, 0.43f),
                <= 6 => (3, 1.26f, 0.42f),
                <= 8 => (4, 1.04f, 0.41f),
                _ => (5, 0.88f, 0.36f),
            };
            var isBehind = lying < behind;
            var x = isBehind ? lying - (behind - 1) / 2f : lying - behind - (count - behind - 1) / 2f;
            return new(new(x * step, count <= 4 ? 0.26f : isBehind ? 0.58f : -0.1f), 0, scale, lying);
        }
        var (middles, apart, turn) = hasRows ? (rows, 0.88f, 0) : (fans, 0.27f, 7);
        var fromMiddle = ofItsKind - (wish.Pieces.Count(piece => piece == food) - 1) / 2f;
        var at = middles[kinds.IndexOf(food) % middles.Length] + new Vector2(fromMiddle * apart, 0);
        return new(at, -fromMiddle * turn, 0.36f, wish.Pieces.ToList().IndexOf(food) + ofItsKind);
    }
}
