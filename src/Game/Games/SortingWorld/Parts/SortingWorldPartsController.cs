using System.Diagnostics.CodeAnalysis;

namespace Activities.SortingWorld;

/// <summary>One part for each kind of sorting, in the theme's order. All are built with the scene.</summary>
public sealed class SortingWorldPartsController : BasePartsController<SortingPart, SortingWorldPartName>
{
    // Neighbours stand side by side.
    private static readonly ColorName[][] colors = [[ColorName.Red, ColorName.Orange], [ColorName.Blue, ColorName.Purple], [ColorName.Green], [ColorName.Yellow]];
    private static readonly ColorName[][] colorsInSpace = [[ColorName.Red, ColorName.Orange], [ColorName.Blue], [ColorName.Green], [ColorName.Yellow]];
    private static readonly ShapeName[][] shapes = [[ShapeName.Square, ShapeName.Rhombus], [ShapeName.Circle, ShapeName.Star], [ShapeName.Triangle], [ShapeName.Heart]];

    /// <summary>Told which part it was, and how many toys are tidy there.</summary>
    public event Action<int, int>? OnTrackDropOffPoint;

    /// <summary>Told where one sees why.</summary>
    public event Action<SortBox>? OnSortFailure;

    public void CreateParts(SortingWorldActivityData activity, SortingWorldDifficultyData level)
    {
        var theme = SortingThemesDataset.All[activity.ThemeName];
        foreach (var type in theme.Order)
        {
            var settings = level.GetPart(type);
            CreatePart(settings, GetSortAttributesForPart(settings, theme.IsSpace), level, theme, new(activity.ActivityName, $"{type}Reminder"));
        }
        ActivityParts[^1].DisablePartObjectOnComplete = false; // what is tidy stays until the end
    }

    /// <summary>Those of the first part are brought before it begins.</summary>
    public bool TryGetSortingFirstPartBoxes([NotNullWhen(true)] out IReadOnlyList<SortBox>? boxes)
    {
        boxes = null;
        if (PartsCount == 0)
            return false;
        ActivityParts[0].PartObjectEnabled = true;
        boxes = ActivityParts[0].SortBoxes;
        return true;
    }

    /// <param name="isInSpace">Twins lie in no bubble: on the purple sky, purple ones would be lost.</param>
    public static AvailableSortAttributes GetSortAttributesForPart(SortingWorldPartDifficultyData part, bool isInSpace = false) => new(
        GetRandomEnumValues(isInSpace && part.SizeVariants > 0 ? colorsInSpace : colors, part.DistinctColors, part.AreNeighboursTogether),
        GetRandomEnumValues(shapes, part.DistinctShapes, part.AreNeighboursTogether),
        part.SizeVariants > 0 ? ((SortSizeName[])[SortSizeName.Big, SortSizeName.Small]).Shuffled() : []);

    private void CreatePart(SortingWorldPartDifficultyData settings, AvailableSortAttributes attributes, SortingWorldDifficultyData level, SortingThemeData theme, SpokenLine reminder)
    {
        var part = SortingPart.Add(Node, settings, attributes, level, theme, reminder);
        part.OnItemSorted = NotifyTrackItemSortedDropOff;
        part.OnItemSortFailure = NotifyItemSortFailure;
        ActivityParts.Add(part);
    }

    private void NotifyTrackItemSortedDropOff(int itemsSortedCount) => OnTrackDropOffPoint?.Invoke(CurrentPartIndex, itemsSortedCount);

    private void NotifyItemSortFailure(SortBox box) => OnSortFailure?.Invoke(box);

    /// <param name="areNear">Neighbours come first; otherwise they come together only where there are many.</param>
    private static T[] GetRandomEnumValues<T>(T[][] families, int count, bool areNear)
    {
        var members = families.Shuffled().SelectMany(family => family.Shuffled().Select((value, i) => (Value: value, Rank: areNear ? -family.Length : i)));
        return [.. members.OrderBy(member => member.Rank).Take(count).Select(member => member.Value)];
    }
}
