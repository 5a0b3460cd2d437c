namespace Activities.SortingWorld;

/// <summary>The toys of one part: which there are, and where they wait. Twins stand side by side on lines, the big one first.</summary>
public sealed class SortItemsManager : Component
{
    private const float Jitter = 0.1f; // bubbles hardly touch
    private const int LineOrder = 4;

    // The middle of each pair's line.
    private static readonly Vector2[] twoPairs = [new(-2.4f, 0.5f), new(2.4f, 0.5f)];
    private static readonly Vector2[] threePairs = [new(-2.5f, 1.7f), new(2.5f, 1.7f), new(0, -0.8f)];
    private static readonly Vector2[] fourPairs = [new(-2.3f, 1.7f), new(2.3f, 1.7f), new(-3.1f, -0.8f), new(3.1f, -0.8f)];

    public required IReadOnlyList<SortItem> Items { get; init; }

    /// <summary>They come with the twins that stand on them.</summary>
    public required Node Lines { get; init; }

    public IEnumerable<SortItem> OpenItems => Items.Where(static item => item is { IsInteractive: true, IsIdle: true });

    public static SortItemsManager Add(Node part, SortingWorldPartDifficultyData settings, AvailableSortAttributes available, SortingThemeData theme)
    {
        var lines = part.Add("Lines");
        lines.Active = false;
        var manager = part.Add(new SortItemsManager
        {
            Lines = lines,
            Items = [.. GenerateItemAttributes(settings.ItemsToSortCount, available).Select(attributes =>
                SortItem.Add(part, attributes, settings.SortType, theme, SortSizesDataset.Items.GetScaleMultiplier(attributes.Size)))],
        });
        if (settings.SortType == SortType.Size)
            manager.PositionTwins(theme.Line);
        else
            manager.PositionItems(theme.ItemsArea);
        return manager;
    }

    /// <summary>The values take turns, also those that don't count. With sizes it is the same toy, big and small: so one compares by looking, not by knowing.</summary>
    public static IReadOnlyList<SortAttributes> GenerateItemAttributes(int itemsCount, AvailableSortAttributes available)
    {
        if (available.Sizes.Count > 0)
            return [.. Enumerable.Range(0, itemsCount).Select(i => Item(i / 2, i % 2 == 0 ? SortSizeName.Big : SortSizeName.Small))];
        return Enumerable.Range(0, itemsCount).Select(i => Item(i, SortSizeName.None)).Shuffled();

        SortAttributes Item(int i, SortSizeName size) => new(available.Colors[i % available.Colors.Count], available.Shapes[i % available.Shapes.Count], size);
    }

    public void RevealItems()
    {
        Lines.Active = true;
        foreach (var item in Items)
            item.Reveal();
    }

    /// <summary>It goes with the last toy of its pair, or it would pass for a shelf that waits for something.</summary>
    public void TakeLineAway(SortItem item)
    {
        var pair = Items.ToList().IndexOf(item) / 2;
        if (pair < Lines.Children.Count && !Items[2 * pair].CanDrag && !Items[2 * pair + 1].CanDrag)
            Lines.Children[pair].ScaleTo(0, 0.2f, Ease.InQuad).Play();
    }

    /// <summary>Two rows, each toy above a gap of the other row: none hides another.</summary>
    private void PositionItems(Rect area)
    {
        var random = Session.Random;
        for (var i = 0; i < Items.Count; i++)
        {
            var x = area.X + (i + 0.5f) * area.Width / Items.Count;
            var y = i % 2 == 0 ? area.Y + area.Height - 1 : area.Y + 1;
            Items[i].PutAt(new(x + random.Range(-Jitter, Jitter), y + random.Range(-Jitter, Jitter), 0));
        }
    }

    /// <summary>With their feet on one height.</summary>
    private void PositionTwins(DrawingName picture)
    {
        const float Beside = 0.9f;
        var places = Items.Count switch { <= 4 => twoPairs, <= 6 => threePairs, _ => fourPairs };
        foreach (var place in places)
            Lines.Add("Line", new(place.X, place.Y - 0.12f, 0)).Add(new SpriteRenderer { Sprite = picture, Order = LineOrder });
        var middle = (Items[0].FullScale - Items[1].FullScale) / 2; // the big one, on the left, needs more room
        for (var i = 0; i < Items.Count; i++)
            Items[i].PutAt(places[i / 2].WithZ(0) + new Vector3(middle + (i % 2 == 0 ? -Beside : Beside), 0.06f + Items[i].FootHeight, 0));
    }
}
