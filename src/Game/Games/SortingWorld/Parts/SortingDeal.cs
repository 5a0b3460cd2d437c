namespace Activities.SortingWorld;

/// <summary>One part: its boxes, and the toys for them. By size they come as twins, the big one first.</summary>
/// <param name="IsSubtle">Sizes lie closer together.</param>
public sealed record SortingDeal(SortType Type, IReadOnlyList<SortAttributes> Boxes, IReadOnlyList<SortAttributes> Items, bool IsSubtle)
{
    // Neighbours stand side by side.
    private static readonly ColorName[][] colors = [[ColorName.Red, ColorName.Orange], [ColorName.Blue, ColorName.Purple], [ColorName.Green], [ColorName.Yellow]];
    private static readonly ShapeName[][] shapes = [[ShapeName.Square, ShapeName.Rhombus], [ShapeName.Circle, ShapeName.Star], [ShapeName.Triangle], [ShapeName.Heart]];

    /// <summary>What doesn't count changes all the same.</summary>
    /// <param name="isPurpleSeen">Twins lie in no bubble: on a purple sky, purple ones would be lost.</param>
    public static SortingDeal Deal(SortType type, SortingWorldDifficultyData level, bool isPurpleSeen = true)
    {
        if (type == SortType.Size)
            return DealTwins(level, isPurpleSeen ? colors : [.. colors.Select(family => family.Where(color => color != ColorName.Purple).ToArray())]);
        var drawnColors = Draw(colors, type == SortType.Color ? level.BoxesCount : level.OthersCount, level.IsSubtle);
        var drawnShapes = Draw(shapes, type == SortType.Shape ? level.BoxesCount : level.OthersCount, level.IsSubtle);
        var items = Enumerable.Range(0, level.ItemsCount).Select(i => new SortAttributes(drawnColors[i % drawnColors.Length], drawnShapes[i % drawnShapes.Length], SortSizeName.None));
        var boxes = type == SortType.Color
            ? drawnColors.Select(color => new SortAttributes(color, ShapeName.None, SortSizeName.None))
            : drawnShapes.Select(shape => new SortAttributes(ColorName.None, shape, SortSizeName.None));
        return new(type, [.. boxes], items.Shuffled(), level.IsSubtle);
    }

    /// <summary>How much larger than usual a toy is.</summary>
    public float ToyScale(SortSizeName size) => size switch
    {
        SortSizeName.Small => IsSubtle ? 0.85f : 0.72f,
        SortSizeName.Big => IsSubtle ? 1.15f : 1.3f,
        _ => 1,
    };

    /// <summary>A big toy is wider than the small box's mouth.</summary>
    public float BoxScale(SortSizeName size) => size switch
    {
        SortSizeName.Small => IsSubtle ? 0.8f : 0.78f,
        SortSizeName.Big => IsSubtle ? 1.18f : 1.3f,
        _ => 1,
    };

    /// <summary>The same toy, big and small: so one compares by looking, not by knowing.</summary>
    private static SortingDeal DealTwins(SortingWorldDifficultyData level, ColorName[][] colors)
    {
        var twins = level.ItemsCount / 2;
        var kinds = level.OthersCount == 1 ? 1 : twins;
        var (drawnColors, drawnShapes) = (Draw(colors, kinds, areNear: false), Draw(shapes, kinds, areNear: false));
        SortAttributes[] boxes = [new(ColorName.None, ShapeName.None, SortSizeName.Big), new(ColorName.None, ShapeName.None, SortSizeName.Small)];
        var items = Enumerable.Range(0, twins).SelectMany(i => boxes.Select(box => new SortAttributes(drawnColors[i % kinds], drawnShapes[i % kinds], box.Size)));
        return new(SortType.Size, boxes.Shuffled(), [.. items], level.IsSubtle);
    }

    /// <param name="areNear">Neighbours come first; otherwise they come together only where there are many.</param>
    private static T[] Draw<T>(T[][] families, int count, bool areNear)
    {
        var members = families.Shuffled().SelectMany(family => family.Shuffled().Select((value, i) => (Value: value, Rank: areNear ? -family.Length : i)));
        return [.. members.OrderBy(member => member.Rank).Take(count).Select(member => member.Value)];
    }
}
