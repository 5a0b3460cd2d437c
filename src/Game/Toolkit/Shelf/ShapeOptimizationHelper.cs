namespace Utility;

/// <summary>Thins out outlines, for shapes that were traced with far too many points.</summary>
public static class ShapeOptimizationHelper
{
    /// <param name="tolerance">How far a point that is left out may lie from the new outline.</param>
    public static IReadOnlyList<Vector2> DouglasPeuckerReduction(IReadOnlyList<Vector2> points, double tolerance)
    {
        if (points is not { Count: >= 3 })
            return points;
        // A closed outline ends where it began: no line can be laid through that one point.
        var last = points.Count - 1;
        while (last > 0 && points[last] == points[0])
            last--;
        SortedSet<int> kept = [0, points.Count - 1];
        DouglasPeuckerReductionRecursive(points, 0, last, tolerance, kept);
        return [.. kept.Select(index => points[index])];
    }

    /// <summary>Adds the points between two others that the outline can't do without.</summary>
    public static void DouglasPeuckerReductionRecursive(
        IReadOnlyList<Vector2> points, int firstPoint, int lastPoint, double tolerance, ISet<int> pointIndexsToKeep)
    {
        var (farthest, distance) = (0, 0.0);
        for (var i = firstPoint + 1; i < lastPoint; i++)
        {
            var own = PerpendicularDistance(points[firstPoint], points[lastPoint], points[i]);
            if (own > distance)
                (farthest, distance) = (i, own);
        }
        if (distance <= tolerance)
            return;
        pointIndexsToKeep.Add(farthest);
        DouglasPeuckerReductionRecursive(points, firstPoint, farthest, tolerance, pointIndexsToKeep);
        DouglasPeuckerReductionRecursive(points, farthest, lastPoint, tolerance, pointIndexsToKeep);
    }

    /// <summary>From the line through the first two points; their distance where those are one.</summary>
    public static double PerpendicularDistance(Vector2 point1, Vector2 point2, Vector2 point)
    {
        var (line, way) = (point2 - point1, point - point1);
        return line == default ? way.Length() : Math.Abs((double)line.X * way.Y - (double)line.Y * way.X) / line.Length();
    }
}
