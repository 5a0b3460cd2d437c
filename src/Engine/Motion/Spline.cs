using System.Numerics;

namespace Wumbles.Engine;

/// <summary>A point that a spline goes through.</summary>
/// <param name="In">From the position to the handle that pulls the way in.</param>
/// <param name="Out">The same for the way out.</param>
public readonly record struct SplineKnot(Vector2 Position, Vector2 In = default, Vector2 Out = default);

/// <summary>
/// A drawn way. Its parameter runs from 0, the first knot, to 1, the last, the same share for every stretch between two
/// knots; for steps of equal length go by distance.
/// </summary>
public sealed class Spline
{
    private const int StepsPerStretch = 48;

    private readonly SplineKnot[] knots;
    private float[]? lengths; // from the start to each step
    private float[]? spare; // of a way that has moved

    public Spline(params SplineKnot[] knots) => this.knots = [.. knots];

    public IReadOnlyList<SplineKnot> Knots => knots;

    public float Length => Lengths[^1];

    /// <summary>Straight from point to point.</summary>
    public static Spline Straight(params Vector2[] points) => new([.. points.Select(static point => new SplineKnot(point))]);

    /// <summary>Smooth: at each point it goes in the direction from the one before to the one after.</summary>
    public static Spline Through(params Vector2[] points)
    {
        var result = new SplineKnot[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var before = points[Math.Max(i - 1, 0)];
            var after = points[Math.Min(i + 1, points.Length - 1)];
            var way = after - before;
            var direction = way == default ? default : Vector2.Normalize(way);
            // A third of the way to the neighbour: longer handles would make loops where points lie close together.
            result[i] = new(points[i], -direction * Vector2.Distance(before, points[i]) / 3, direction * Vector2.Distance(points[i], after) / 3);
        }
        return new(result);
    }

    /// <summary>The same way elsewhere. Parameters stay the same.</summary>
    public Spline Transform(Matrix3x2 matrix) => new([.. knots.Select(knot => new SplineKnot(
        Vector2.Transform(knot.Position, matrix), Vector2.TransformNormal(knot.In, matrix), Vector2.TransformNormal(knot.Out, matrix)))]);

    /// <summary>For a way of one's own that changes in each step: it needn't be a new object each time.</summary>
    public void Move(int knot, SplineKnot to)
    {
        knots[knot] = to;
        (spare, lengths) = (lengths ?? spare, null);
    }

    public Vector2 At(float t)
    {
        if (!FindStretch(ref t, out var from, out var to))
            return from.Position;
        var u = 1 - t;
        return u * u * u * from.Position + 3 * u * u * t * (from.Position + from.Out) + 3 * u * t * t * (to.Position + to.In) + t * t * t * to.Position;
    }

    /// <summary>The direction of length 1; zero where it stands still.</summary>
    public Vector2 DirectionAt(float t)
    {
        const float Near = 0.001f;
        var way = At(t + Near) - At(t - Near);
        return way.LengthSquared() < 1e-12f ? default : Vector2.Normalize(way);
    }

    /// <summary>The parameter after a way of this length, which may be measured on a transformed copy.</summary>
    public float ParameterAt(float distance)
    {
        var table = Lengths;
        if (distance <= 0 || table.Length < 2)
            return 0;
        if (distance >= table[^1])
            return 1;
        var next = Array.BinarySearch(table, distance);
        if (next < 0)
            next = ~next;
        var share = Maths.InverseLerp(table[next - 1], table[next], distance);
        return (next - 1 + share) / (table.Length - 1);
    }

    public Vector2 AtDistance(float distance) => At(ParameterAt(distance));

    private float[] Lengths
    {
        get
        {
            if (lengths != null)
                return lengths;
            // Shown to others when it is complete: several games may measure one way at once.
            var table = spare ?? new float[Math.Max(knots.Length - 1, 0) * StepsPerStretch + 1];
            var last = At(0);
            for (var i = 1; i < table.Length; i++)
            {
                var place = At((float)i / (table.Length - 1));
                table[i] = table[i - 1] + Vector2.Distance(last, place);
                last = place;
            }
            return lengths = table;
        }
    }

    private bool FindStretch(ref float t, out SplineKnot from, out SplineKnot to)
    {
        if (knots.Length < 2)
        {
            from = to = knots.FirstOrDefault();
            return false;
        }
        var place = Math.Clamp(t, 0, 1) * (knots.Length - 1);
        var index = Math.Min((int)place, knots.Length - 2);
        (from, to) = (knots[index], knots[index + 1]);
        t = place - index;
        return true;
    }
}
