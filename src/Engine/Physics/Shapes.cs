/*
 * Measures how points, lines and closed outlines lie to each other: inside, apart, nearest or
 * crossed by a ray. Corners come in order and the last joins the first, so a single corner becomes
 * a side of no length. Nearness rests on ClosestOnLine and crossings on Meet, while IsInside
 * settles what lies within. Distance knows no radius: callers compare its result with the radii
 * they add up.
 */
using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Sums about outlines: one corner is a point, two a line, more a closed shape.</summary>
public static class Shapes
{
    /// <summary>
    /// Callers size their stack buffers by this; a polygon collider drops its points beyond the
    /// 64th.
    /// </summary>
    internal const int MostCorners = 64;

    /// <param name="radius">How far the shape reaches around its outline.</param>
    public static bool Contains(ReadOnlySpan<Vector2> corners, float radius, Vector2 point)
    {
        if (corners.Length > 2 && IsInside(corners, point))
            return true;
        return radius > 0 && DistanceToOutline(corners, point) <= radius;
    }

    public static float Distance(ReadOnlySpan<Vector2> a, ReadOnlySpan<Vector2> b)
    {
        // An outline wholly within the other crosses no side, so one corner of each is tested
        // first.
        if (a.Length > 2 && IsInside(a, b[0]) || b.Length > 2 && IsInside(b, a[0]))
            return 0;
        var nearest = float.MaxValue;
        for (var i = 0; i < a.Length; i++)
        {
            for (var j = 0; j < b.Length; j++)
            {
                if (a.Length > 1 && b.Length > 1 && Cross(a[i], a[(i + 1) % a.Length], b[j], b[(j + 1) % b.Length]))
                    return 0;
            }
        }
        // Without a crossing, the shortest gap ends at a corner of one of the two, so both
        // directions are needed.
        foreach (var corner in a)
            nearest = MathF.Min(nearest, DistanceToOutline(b, corner));
        foreach (var corner in b)
            nearest = MathF.Min(nearest, DistanceToOutline(a, corner));
        return nearest;
    }

    public static float DistanceToLine(Vector2 from, Vector2 to, Vector2 point) => Vector2.Distance(point, ClosestOnLine(from, to, point));

    /// <returns>The point itself when it lies inside.</returns>
    public static Vector2 ClosestPoint(ReadOnlySpan<Vector2> corners, float radius, Vector2 point)
    {
        if (Contains(corners, radius, point))
            return point;
        var nearest = corners[0];
        for (var i = 0; i < corners.Length; i++)
        {
            var onSide = ClosestOnLine(corners[i], corners[(i + 1) % corners.Length], point);
            if (Vector2.DistanceSquared(point, onSide) < Vector2.DistanceSquared(point, nearest))
                nearest = onSide;
        }
        // The point is farther away than the radius here, so the vector to normalize is never
        // zero.
        return radius > 0 ? nearest + Vector2.Normalize(point - nearest) * radius : nearest;
    }

    /// <summary>Where a ray first meets the outline, in shares of the way from start to end; null if it passes by.</summary>
    public static float? Ray(ReadOnlySpan<Vector2> corners, float radius, Vector2 start, Vector2 end)
    {
        float? first = null;
        for (var i = 0; i < corners.Length && corners.Length > 1; i++)
        {
            // Comparing with null gives false, so the negated test also lets the first hit in.
            if (Meet(start, end, corners[i], corners[(i + 1) % corners.Length]) is { } t && !(first <= t))
                first = t;
        }
        if (radius > 0 && corners.Length == 1)
        {
            var (line, to) = (end - start, start - corners[0]);
            var (a, b, c) = (Vector2.Dot(line, line), 2 * Vector2.Dot(to, line), Vector2.Dot(to, to) - radius * radius);
            // The smaller root is where the ray enters: from (-3, 0) to (3, 0), a circle of radius
            // 1 at the origin gives 36, -36 and 8, root 144 and t = 1/3.
            var root = b * b - 4 * a * c;
            if (a > 0 && root >= 0 && (-b - MathF.Sqrt(root)) / (2 * a) is >= 0 and <= 1 and var t)
                first = t;
        }
        return Contains(corners, radius, start) ? 0 : first;
    }

    private static Vector2 ClosestOnLine(Vector2 from, Vector2 to, Vector2 point)
    {
        var line = to - from;
        var length = line.LengthSquared();
        // Clamping keeps the result between the ends; a side of no length gives its start instead
        // of dividing by zero.
        var t = length == 0 ? 0 : Math.Clamp(Vector2.Dot(point - from, line) / length, 0, 1);
        return from + line * t;
    }

    private static bool IsInside(ReadOnlySpan<Vector2> corners, Vector2 point)
    {
        var inside = false;
        for (int i = 0, j = corners.Length - 1; i < corners.Length; j = i++)
        {
            var (a, b) = (corners[i], corners[j]);
            // An odd number of sides to the right means inside. The uneven comparison counts a
            // shared corner once and skips level sides, which would divide by zero.
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X)
                inside = !inside;
        }
        return inside;
    }

    private static float DistanceToOutline(ReadOnlySpan<Vector2> corners, Vector2 point)
    {
        var nearest = float.MaxValue;
        for (var i = 0; i < corners.Length; i++)
            nearest = MathF.Min(nearest, DistanceToLine(corners[i], corners[(i + 1) % corners.Length], point));
        return nearest;
    }

    private static bool Cross(Vector2 a, Vector2 b, Vector2 c, Vector2 d) => Meet(a, b, c, d) != null;

    private static float? Meet(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        var (ab, cd, ac) = (b - a, d - c, c - a);
        // Zero for parallel lines, even overlapping ones, and for a line of no length: none of
        // them count as meeting.
        var area = ab.X * cd.Y - ab.Y * cd.X;
        if (MathF.Abs(area) < 1e-12f)
            return null;
        // Shares along ab and cd: (0, 0)-(4, 0) and (1, -1)-(1, 1) give area 8, t 0.25 and u 0.5.
        var t = (ac.X * cd.Y - ac.Y * cd.X) / area;
        var u = (ac.X * ab.Y - ac.Y * ab.X) / area;
        return t is >= 0 and <= 1 && u is >= 0 and <= 1 ? t : null;
    }
}
