namespace Activities.DozoViZeza;

/// <summary>Where a piece lies on the plate.</summary>
/// <param name="Rank">Higher ones lie before lower ones.</param>
public readonly record struct PlatePlace(Vector2 At, float Angle, float Scale, int Rank);

/// <summary>Food lies side by side, so that a child can count it. Where that would be too small, each food has a fan of its own.</summary>
public static class PlateLayout
{
    private const int MostSideBySide = 9;
    private const float FanAngle = 7;

    private static readonly Vector2[] twoFans = [new(-1.12f, 0.26f), new(1.12f, 0.26f)];
    private static readonly Vector2[] moreFans = [new(-1.12f, 0.56f), new(1.12f, 0.56f), new(0, -0.06f), new(0, 0.62f)];

    /// <param name="lying">How many pieces lie there already.</param>
    /// <param name="ofItsKind">How many of them are of this food.</param>
    public static PlatePlace Next(Wish wish, Food food, int lying, int ofItsKind)
    {
        var count = wish.Pieces.Count;
        if (count <= MostSideBySide)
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
        var kinds = wish.Pieces.Distinct().ToList();
        var (fans, apart, size) = kinds.Count <= 2 ? (twoFans, 0.4f, 0.42f) : (moreFans, 0.27f, 0.36f);
        var fromMiddle = ofItsKind - (wish.Pieces.Count(piece => piece == food) - 1) / 2f;
        var at = fans[kinds.IndexOf(food) % fans.Length] + new Vector2(fromMiddle * apart, 0);
        return new(at, -fromMiddle * FanAngle, size, wish.Pieces.ToList().IndexOf(food) + ofItsKind);
    }
}
