/*
 * Draws pieces of an image and shows of each only what a partial fill leaves. DrawNine hands its
 * patches to Draw, which passes them on whole when the fill is complete, trims them to a smaller
 * rectangle for straight fills, and leaves turning fills to DrawWedge, where Cut clips a polygon
 * along lines through the centre. The cuts are measured against the whole area, not the single
 * patch, so that neighbouring pieces join up.
 */
using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Draws upright pieces of an image, each cut to the part that is filled.</summary>
internal readonly struct PatchPainter(DrawList list, Matrix3x2 matrix, Color color, Blend blend, Material? material, Rect area, float fill, FillKind kind)
{
    /// <summary>
    /// Triangles that all share corner 0. A shape of n corners uses the first (n - 2) * 3 entries:
    /// 9 for five corners. The eight corners covered here match the buffers in DrawWedge.
    /// </summary>
    private static readonly int[] fan = [0, 1, 2, 0, 2, 3, 0, 3, 4, 0, 4, 5, 0, 5, 6, 0, 6, 7];

    /// <summary>The whole image.</summary>
    public Rect Area => area;

    /// <param name="xs">Four edges from the left, their places on the picture in <paramref name="us"/>.</param>
    /// <param name="ys">Four edges from below.</param>
    public void DrawNine(Picture? picture, ReadOnlySpan<float> xs, ReadOnlySpan<float> ys, ReadOnlySpan<float> us, ReadOnlySpan<float> vs)
    {
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var patch = new Rect(xs[column], ys[row], xs[column + 1] - xs[column], ys[row + 1] - ys[row]);
                // Places count upward but the picture's v counts downward, so the rectangle on the
                // picture starts at the patch's upper edge, vs[row + 1].
                if (patch.Width > 0 && patch.Height > 0)
                    Draw(picture, new(us[column], vs[row + 1], us[column + 1] - us[column], vs[row] - vs[row + 1]), patch);
            }
        }
    }

    public void Draw(Picture? picture, Rect uv, Rect patch)
    {
        if (fill >= 1)
        {
            list.Quad(picture, uv, patch, matrix, color, blend, material);
            return;
        }
        // Relies on the order of FillKind: Clockwise and what follows it turn, what comes before
        // is straight.
        if (kind >= FillKind.Clockwise)
        {
            DrawWedge(picture, uv, patch);
            return;
        }
        var filled = kind switch
        {
            FillKind.LeftToRight => area with { Width = area.Width * fill },
            FillKind.RightToLeft => area with { X = area.Right - area.Width * fill, Width = area.Width * fill },
            FillKind.BottomToTop => area with { Height = area.Height * fill },
            _ => area with { Y = area.Top - area.Height * fill, Height = area.Height * fill },
        };
        // With an area from 0 to 200 filled a quarter from the left, a patch from 40 to 160 keeps
        // 40 to 50, and so the first twelfth of its picture's width.
        var part = patch.Intersect(filled);
        if (part.Width <= 0 || part.Height <= 0)
            return;
        var scale = new Vector2(uv.Width / patch.Width, uv.Height / patch.Height);
        list.Quad(picture, new(uv.X + (part.X - patch.X) * scale.X, uv.Y + (patch.Top - part.Top) * scale.Y, part.Width * scale.X, part.Height * scale.Y), part, matrix, color, blend, material);
    }

    private void DrawWedge(Picture? picture, Rect uv, Rect patch)
    {
        // A half and what is left of the other: each lies between two straight cuts.
        DrawWedge(picture, uv, patch, 0, MathF.Min(fill, 0.5f));
        // Two cuts keep what lies on the right side of both lines, which is a wedge only up to
        // half a turn. A fill of 0.75 is therefore drawn as 0 to 0.5 and 0.5 to 0.75.
        if (fill > 0.5f)
            DrawWedge(picture, uv, patch, 0.5f, fill);
    }

    private void DrawWedge(Picture? picture, Rect uv, Rect patch, float from, float to)
    {
        Span<Vector2> points = stackalloc Vector2[8];
        Span<Vector2> cut = stackalloc Vector2[8];
        points[0] = patch.Min;
        points[1] = new(patch.Right, patch.Y);
        points[2] = patch.Max;
        points[3] = new(patch.X, patch.Top);
        var count = Cut(points[..4], cut, Hand(from), true);
        // The buffers swap roles, so the result ends up in points. Each cut adds at most one
        // corner to a convex shape: four become six at the most.
        count = Cut(cut[..count], points, Hand(to), false);
        if (count < 3)
            return;
        Span<Vertex> corners = stackalloc Vertex[8];
        for (var i = 0; i < count; i++)
        {
            var share = (points[i] - patch.Min) / patch.Size;
            corners[i] = new(points[i], new(uv.X + share.X * uv.Width, uv.Top - share.Y * uv.Height), uint.MaxValue);
        }
        list.Mesh(picture, corners[..count], fan.AsSpan(0, (count - 2) * 3), matrix, color, blend, material);
    }

    private Vector2 Hand(float share)
    {
        // Share 0 points straight up; 0.25 points right when clockwise, otherwise left.
        var (sin, cos) = MathF.SinCos(share * 2 * MathF.PI);
        return new(kind == FillKind.Clockwise ? sin : -sin, cos);
    }

    /// <summary>Keeps what lies after (or before) the hand in its turning direction.</summary>
    private int Cut(ReadOnlySpan<Vector2> points, Span<Vector2> kept, Vector2 hand, bool after)
    {
        var center = area.Center;
        var side = (kind == FillKind.Clockwise) == after ? 1 : -1;
        var count = 0;
        for (var i = 0; i < points.Length; i++)
        {
            var (a, b) = (points[i], points[(i + 1) % points.Length]);
            var (sideA, sideB) = (Side(a), Side(b));
            // A corner exactly on the line is kept here and doesn't count as a crossing below, so
            // it isn't added twice.
            if (sideA >= 0)
                kept[count++] = a;
            if (sideA > 0 && sideB < 0 || sideA < 0 && sideB > 0)
                kept[count++] = Vector2.Lerp(a, b, sideA / (sideA - sideB));
        }
        return count;

        float Side(Vector2 point)
        {
            var way = point - center;
            return side * (way.X * hand.Y - way.Y * hand.X);
        }
    }
}
