/*
 * Lines up frames one after another, with the spacing between them. Row and column differ only in
 * Axis, which serves as an index into vectors: 0 is X, 1 is Y, and 1 - Axis is the direction
 * across. Arrange calls Measure first to learn how much room is left to share out by Align.
 */
using System.Numerics;

namespace Wumbles.Engine;

/// <summary>A row from left to right.</summary>
public sealed class RowLayout : LineLayout
{
    protected override int Axis => 0;
}

/// <summary>A column from top to bottom.</summary>
public sealed class ColumnLayout : LineLayout
{
    protected override int Axis => 1;
}

public abstract class LineLayout : LayoutGroup
{
    private float spacing;
    private bool stretches;

    public float Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>Makes all children as high as the row, or as wide as the column.</summary>
    public bool Stretches { get => stretches; set => Set(ref stretches, value); }

    /// <summary>0 goes to the right, 1 down.</summary>
    protected abstract int Axis { get; }

    protected override Vector2 Measure(IReadOnlyList<UiRect> items)
    {
        var size = Vector2.Zero;
        foreach (var item in items)
        {
            size[Axis] += item.Size[Axis];
            size[1 - Axis] = MathF.Max(size[1 - Axis], item.Size[1 - Axis]);
        }
        // Three items of 100 with spacing 10 take 320; the Max keeps an empty line at 0 instead of
        // minus one spacing.
        size[Axis] += spacing * Math.Max(0, items.Count - 1);
        return size;
    }

    protected override void Arrange(IReadOnlyList<UiRect> items, Rect room)
    {
        var spare = room.Size - Measure(items);
        // A column starts at its upper edge: 80 to spare at Align.Y 0.5 begins 40 below the top.
        var at = Axis == 0 ? room.X + spare.X * Align.X : room.Top - spare.Y * (1 - Align.Y);
        foreach (var item in items)
        {
            if (stretches)
            {
                var size = item.Size;
                // Only the size across changes, so the spare room measured along the line stays
                // right.
                size[1 - Axis] = room.Size[1 - Axis];
                item.SetSize(size.X, size.Y);
            }
            if (Axis == 0)
            {
                Put(item, new(at, room.Y + (room.Height - item.Size.Y) * Align.Y));
                at += item.Size.X + spacing;
            }
            else
            {
                // Put wants the lower left corner, while at is the item's upper edge.
                Put(item, new(room.X + (room.Width - item.Size.X) * Align.X, at - item.Size.Y));
                at -= item.Size.Y + spacing;
            }
        }
    }
}
