using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Cells of one size, filled like a page: from the upper left, row by row.</summary>
public sealed class GridLayout : LayoutGroup
{
    private Vector2 cellSize = new(100, 100);
    private Vector2 spacing;
    private int columns;

    /// <summary>May be animated: the grid follows in each step.</summary>
    public Vector2 CellSize { get => cellSize; set => Set(ref cellSize, value); }

    public Vector2 Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>0: as many as the width allows.</summary>
    public int Columns { get => columns; set => Set(ref columns, value); }

    /// <summary>A short last row stands in the middle.</summary>
    public bool CentersLastRow { get; init; }

    protected override Vector2 Measure(IReadOnlyList<UiRect> items)
    {
        if (items.Count == 0)
            return default;
        var across = Math.Min(items.Count, Across(Node.Rect!.Size.X - Padding.Size.X));
        var down = (items.Count + across - 1) / across;
        return new Vector2(across, down) * (cellSize + spacing) - spacing;
    }

    protected override void Arrange(IReadOnlyList<UiRect> items, Rect room)
    {
        var across = Across(room.Width);
        var spare = room.Size - Measure(items);
        var start = new Vector2(room.X + spare.X * Align.X, room.Top - spare.Y * (1 - Align.Y) - cellSize.Y);
        var step = cellSize + spacing;
        var missing = CentersLastRow && items.Count > across ? (across - items.Count % across) % across : 0;
        var lastRow = items.Count - (across - missing);
        for (var i = 0; i < items.Count; i++)
        {
            items[i].SetSize(cellSize.X, cellSize.Y);
            Put(items[i], start + new Vector2((i % across + (i >= lastRow ? missing / 2f : 0)) * step.X, -(i / across) * step.Y));
        }
    }

    private int Across(float width) =>
        columns > 0 ? columns : Math.Max(1, (int)((width + spacing.X + 0.01f) / MathF.Max(1, cellSize.X + spacing.X)));
}
