using System.Diagnostics.CodeAnalysis;

namespace Activities.SortingWorld;

/// <summary>One part for each kind of sorting, in the theme's order. All are built with the scene.</summary>
public sealed class SortingWorldPartsController : BasePartsController<SortingPart, SortingWorldPartName>
{
    /// <summary>Told which part it was, and how many toys are tidy there.</summary>
    public event Action<int, int>? OnTrackDropOffPoint;

    /// <summary>Told where one sees why.</summary>
    public event Action<SortBox>? OnSortFailure;

    public void CreateParts(SortingWorldActivityData activity)
    {
        var theme = SortingThemesDataset.All[activity.ThemeName];
        foreach (var settings in theme.PartDifficultySettings)
            CreatePart(settings, GetSortAttributesForPart(settings, theme.IsSpace), theme, new(activity.ActivityName, $"{settings.SortType}Reminder"));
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
        GetRandomEnumValues<ColorName>(AllIfNone(part.DistinctColors), isInSpace && part.SizeVariants > 0 ? ColorName.Purple : ColorName.None),
        GetRandomEnumValues<ShapeName>(AllIfNone(part.DistinctShapes)),
        GetRandomEnumValues<SortSizeName>(part.SizeVariants));

    private void CreatePart(SortingWorldPartDifficultyData settings, AvailableSortAttributes attributes, SortingThemeData theme, SpokenLine reminder)
    {
        var part = SortingPart.Add(Node, settings, attributes, theme, reminder);
        part.OnItemSorted = NotifyTrackItemSortedDropOff;
        part.OnItemSortFailure = NotifyItemSortFailure;
        ActivityParts.Add(part);
    }

    private void NotifyTrackItemSortedDropOff(int itemsSortedCount) => OnTrackDropOffPoint?.Invoke(CurrentPartIndex, itemsSortedCount);

    private void NotifyItemSortFailure(SortBox box) => OnSortFailure?.Invoke(box);

    private static int AllIfNone(int count) => count > 0 ? count : int.MaxValue;

    /// <param name="without">None of them has this one.</param>
    private static List<T> GetRandomEnumValues<T>(int count, T? without = null) where T : struct, Enum =>
        [.. Enum.GetValues<T>().Where(value => $"{value}" != "None" && !value.Equals(without)).Shuffled().Take(count)];
}
