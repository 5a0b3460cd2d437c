namespace Activities.VadoZurez;

/// <summary>Where the box throws its parts: beside the character, clear of it, of each other and of whoever looks on.</summary>
public static class LooseParts
{
    private const float UsualScale = 0.8f;
    private const float Smallest = 1.2f; // or small fingers miss it
    private const float WhiteEdge = 0.16f;

    private static readonly Rect left = Rect.Between(new(-9.2f, -0.75f), new(-3.45f, 4)); // below it stands the Wumble
    private static readonly Rect right = Rect.Between(new(3.45f, -4.9f), new(9.2f, 4));

    public static float ScaleFor(AssemblyObjectData data)
    {
        var size = ((Sprite)data.ObjectSprite).WorldSize;
        return MathF.Max(UsualScale, Smallest / (MathF.Max(size.X, size.Y) - 2 * WhiteEdge));
    }

    /// <summary>As it will be shown.</summary>
    public static Vector2 SizeOf(AssemblyObjectData data) => ScaleFor(data) * ((Sprite)data.ObjectSprite).WorldSize;

    /// <param name="sizes">As they will be shown.</param>
    /// <returns>The middle of each, in the same order.</returns>
    public static IReadOnlyList<Vector3> Scatter(IReadOnlyList<Vector2> sizes, Random random)
    {
        int[] tallestFirst = [.. Enumerable.Range(0, sizes.Count).OrderByDescending(i => sizes[i].Y)];
        // The tallest two are on different sides; of all other ways to share them out, the one that leaves most room.
        var atLeft = Enumerable.Range(0, 1 << sizes.Count).Where(set => Has(set, tallestFirst[0]) && !Has(set, tallestFirst[1])).MinBy(set => MathF.Max(Fullness(left, set), Fullness(right, ~set)));
        var places = new Vector3[sizes.Count];
        Stack(left, atLeft);
        Stack(right, ~atLeft);
        return places;

        static bool Has(int set, int i) => (set & 1 << i) != 0;

        float Fullness(Rect area, int set) => tallestFirst.Where(i => Has(set, i)).Sum(i => sizes[i].Y) / area.Height;

        void Stack(Rect area, int set)
        {
            int[] column = [.. tallestFirst.Where(i => Has(set, i)).OrderBy(_ => random.Next())];
            var gap = area.Height * (1 - Fullness(area, set)) / (column.Length + 1);
            var y = area.Top;
            var isOutside = random.Next(2) == 0;
            foreach (var i in column)
            {
                var aside = random.Range(0, 0.3f);
                var x = area.X + sizes[i].X / 2 + (area.Width - sizes[i].X) * (isOutside ? 1 - aside : aside);
                places[i] = new(x, y - gap - sizes[i].Y / 2, 0);
                y -= gap + sizes[i].Y;
                isOutside = !isOutside;
            }
        }
    }
}
