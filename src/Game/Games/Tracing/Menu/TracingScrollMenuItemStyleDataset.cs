namespace Activities.Tracing;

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
