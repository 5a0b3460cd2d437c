namespace Activities.NumbersParty;

/// <param name="ItemPrefab">Builds one item below the given object.</param>
public sealed record CountThemeData(CountThemeName ThemeName, Func<Node, CatchItem> ItemPrefab, IReadOnlyList<ItemVisualData> ItemVisuals);
