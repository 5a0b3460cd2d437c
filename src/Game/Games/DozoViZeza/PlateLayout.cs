namespace Activities.DozoViZeza;

/// <summary>Food lies side by side, so that a child can count it. Much of two foods has a row for each.</summary>
public static class PlateLayout
{
    private const int MostMixed = 6; // more of two foods are counted row by row

    /// <param name="piece">Its number among those that were served.</param>
    public static PlatePlace PlaceOf(Wish wish, int piece)
    {
        var food = wish.AddedIngredients[piece];
        var count = wish.Pieces.Count;
        var kinds = wish.Pieces.Distinct().ToList();
        var (behind, step, back, front, scale) = count switch
        {
            1 => (1, 0, 0.26f, 0, 0.56f),
            2 => (2, 1.5f, 0.26f, 0, 0.54f),
            3 => (3, 1.46f, 0.26f, 0, 0.5f),
            4 => (4, 1.16f, 0.26f, 0, 0.43f),
            <= 6 => (3, 1.26f, 0.6f, -0.26f, 0.4f),
            <= 8 => (4, 1, 0.54f, -0.26f, 0.37f),
            _ => (5, 0.78f, 0.46f, -0.27f, 0.34f),
        };
        var (isBehind, place, inRow) = (piece < behind, piece % behind, Math.Min(behind, piece < behind ? count : count - behind));
        if (kinds.Count == 2 && count > MostMixed)
            (isBehind, place, inRow) = (food == kinds[0], wish.AddedIngredients.Take(piece).Count(other => other == food), wish.Pieces.Count(other => other == food));
        var foot = (Food.UsualFoot - food.Foot) * scale; // all of a row stand on one line
        return new(new((place - (inRow - 1) / 2f) * step, (isBehind ? back : front) - foot), scale, (isBehind ? 0 : behind) + place);
    }
}
