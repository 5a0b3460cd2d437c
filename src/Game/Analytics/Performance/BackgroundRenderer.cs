/*
 * Paints stacked bands and labels them. Graph passes the sections sorted by value and calls
 * CreateLegend once, as each call adds the texts anew; Draw then stacks the same sizes from the
 * bottom up.
 */
using System.Globalization;

namespace Wumbles.Analytics.Performance;

/// <summary>The bands behind a graph's line, with their values at the side and the seconds below.</summary>
public sealed class BackgroundRenderer : Renderer
{
    private const int TimeLabels = 3;

    /// <summary>The lowest first.</summary>
    public required IReadOnlyList<GraphVerticalSection> Sections { get; init; }

    public required float SecondsToSave { get; init; }

    public override Rect Bounds => Node.Rect!.Local;

    public void CreateLegend()
    {
        var top = 0;
        foreach (var section in Sections)
        {
            // Sizes 50, 50 and 70 put the upper ends at 50, 100 and 170, and each text 12 below
            // its own.
            top += section.size;
            AddText(section.value.ToString(CultureInfo.InvariantCulture), new(34, top - 12));
        }
        for (var i = 0; i < TimeLabels; i++)
        {
            // Shares 0, 0.5 and 1: for 60 seconds the texts read -60s, -30s and -0s from left to
            // right.
            var share = i / (TimeLabels - 1f);
            AddText(string.Create(CultureInfo.InvariantCulture, $"-{(int)(SecondsToSave * (1 - share))}s"), new(share * Node.Rect!.Size.X, -14));
        }
    }

    protected override void Draw(DrawList list)
    {
        var area = Bounds;
        var y = area.Y;
        for (var i = 0; i < Sections.Count; i++)
        {
            list.Quad(null, new(0, 0, 1, 1), new(area.X, y, area.Width, Sections[i].size), Node.WorldMatrix, Sections[i].color);
            y += Sections[i].size;
        }
    }

    private void AddText(string text, Vector2 at) =>
        Node.AddUi("Legend", new(70, 24), at, new(0, 0)).Add(new Label { Text = text, Size = 22, Color = Color.White });
}
