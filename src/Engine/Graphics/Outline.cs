using System.Numerics;
using System.Runtime.InteropServices;

namespace Wumbles.Engine;

/// <summary>
/// A rectangle without the empty corners around a shape. Without a graphics card, a pixel that nobody sees costs as much
/// as any other, and most drawings are round or slanted.
/// </summary>
internal static class Outline
{
    /// <summary>More corners cost something too.</summary>
    private const float LeastSaving = 0.08f;

    /// <summary>A smooth edge reaches into the next pixel.</summary>
    private const int Room = 1;

    private static readonly float[] slopes = [0.25f, 0.5f, 1, 2, 4];

    /// <param name="pixels">The top row first.</param>
    /// <returns>Up to eight points around it, in shares from the upper left corner; nothing where they would save little.</returns>
    public static Vector2[]? Around(ReadOnlySpan<byte> pixels, int width, int height)
    {
        var all = MemoryMarshal.Cast<byte, uint>(pixels);
        var rows = new (int First, int End)[height];
        var (left, top, right, bottom) = (width, height, 0, 0);
        for (var y = 0; y < height; y++)
        {
            var row = all.Slice(y * width, width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            rows[y] = (first, row.LastIndexOfAnyExcept(0u) + 1);
            (left, right) = (Math.Min(left, first), Math.Max(right, rows[y].End));
            (top, bottom) = (Math.Min(top, y), y + 1);
        }
        if (right == 0)
            return null;
        var (from, to) = (new Vector2(left - Room, top - Room), new Vector2(right + Room, bottom + Room));
        var box = to - from;
        Span<Vector2> cuts = stackalloc Vector2[4]; // from the upper left corner, clockwise
        var saved = 0f;
        foreach (var slope in slopes)
        {
            var least = new Vector4(MathF.Min(1, slope));
            for (var y = top; y < bottom; y++)
            {
                var (first, end) = rows[y];
                if (end == 0)
                    continue;
                var (toLeft, toRight) = ((first - left) / box.X, (right - end) / box.X);
                var (toTop, toBottom) = (slope * (y - top) / box.Y, slope * (bottom - y - 1) / box.Y);
                least = Vector4.Min(least, new(toLeft + toTop, toRight + toTop, toRight + toBottom, toLeft + toBottom));
            }
            for (var i = 0; i < 4; i++)
            {
                var cut = new Vector2(least[i], least[i] / slope);
                if (cut.X * cut.Y > cuts[i].X * cuts[i].Y)
                    cuts[i] = cut;
            }
        }
        foreach (var cut in cuts)
            saved += cut.X * cut.Y / 2;
        var size = new Vector2(width, height);
        if (box.X * box.Y * (1 - saved) > size.X * size.Y * (1 - LeastSaving))
            return null;
        var points = new List<Vector2>(8);
        Add(0, cuts[0].Y);
        Add(cuts[0].X, 0);
        Add(1 - cuts[1].X, 0);
        Add(1, cuts[1].Y);
        Add(1, 1 - cuts[2].Y);
        Add(1 - cuts[2].X, 1);
        Add(cuts[3].X, 1);
        Add(0, 1 - cuts[3].Y);
        return [.. points];

        void Add(float x, float y)
        {
            var point = Vector2.Clamp((from + new Vector2(x, y) * box) / size, Vector2.Zero, Vector2.One);
            if (points.Count == 0 || points[^1] != point && points[0] != point)
                points.Add(point);
        }
    }
}
