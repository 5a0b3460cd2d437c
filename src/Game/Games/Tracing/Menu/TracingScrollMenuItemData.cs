namespace Activities.Tracing;

public enum TracingScrollMenuItemBackgroundColor
{
    Pink = 0,
    Blue = 1,
    Yellow = 2,
    Green = 3,
    Purple = 4,
    LightBlue = 5,
}

/// <summary>A card of the collection, and what it stands for.</summary>
public sealed record TracingScrollMenuItemData(TracingCollectionGenericData Collection, TracingScrollMenuItemBackgroundColor BackgroundColor)
    : CircularScrollMenuItemDataBase(Collection.CollectionName);

/// <param name="FilledParticleColor">Of the glow and the sparkles around what was finished.</param>
public sealed record TracingScrollMenuItemStyleData(TracingScrollMenuItemBackgroundColor BackgroundColor, DrawingName BackgroundBaseSprite, Color FilledParticleColor);

public static class TracingScrollMenuItemStyleDataset
{
    private static readonly TracingScrollMenuItemStyleData[] styles =
    [
        new(TracingScrollMenuItemBackgroundColor.Pink, Art.Games.Tracing.EntryRose, Palette.RoseLight),
        new(TracingScrollMenuItemBackgroundColor.Blue, Art.Games.Tracing.EntrySky, Palette.SkyLight),
        new(TracingScrollMenuItemBackgroundColor.Yellow, Art.Games.Tracing.EntrySunny, Palette.SunnyLight),
        new(TracingScrollMenuItemBackgroundColor.Green, Art.Games.Tracing.EntryLeaf, Palette.LeafLight),
        new(TracingScrollMenuItemBackgroundColor.Purple, Art.Games.Tracing.EntryPlum, Palette.PlumLight),
        new(TracingScrollMenuItemBackgroundColor.LightBlue, Art.Games.Tracing.EntryLagoon, Palette.LagoonLight),
    ];

    public static IEnumerable<Sprite> Pictures => styles.Select(style => (Sprite)style.BackgroundBaseSprite);

    /// <summary>Cards take turns.</summary>
    public static TracingScrollMenuItemBackgroundColor GetColor(int index) => styles[index % styles.Length].BackgroundColor;

    public static TracingScrollMenuItemStyleData GetStyleData(TracingScrollMenuItemBackgroundColor color) => styles.First(style => style.BackgroundColor == color);
}
