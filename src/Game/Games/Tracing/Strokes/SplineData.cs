using System.Globalization;

namespace Activities.Tracing;

/// <summary>One stroke of a letter, in world units. Its parameter runs from 0 to 1 by length.</summary>
public sealed class SplineData
{
    /// <summary>By length; nearer places belong to the same row.</summary>
    public const float AnotherRow = 2.6f;

    private const float Corner = 0.64f; // cosine of the angle from which on a bend is a corner
    private const int StepsPerCurve = 14; // the line's middle is off by less than a pixel
    private const float Meeting = 0.5f; // the pen covers half of the line
    private const float RunsAlong = 1.2f; // round letters only end where they began

    private readonly Vector2[] points;
    private readonly float[] distances;

    private SplineData(List<Vector2> way)
    {
        points = [.. way];
        distances = new float[points.Length];
        for (var i = 1; i < points.Length; i++)
            distances[i] = distances[i - 1] + Vector2.Distance(points[i - 1], points[i]);
        var end = points.Length - 1;
        while (end > 0 && IsOnItself(end))
            end--;
        Length = distances[^1] - distances[end] > RunsAlong ? distances[end] : distances[^1];
    }

    /// <summary>Corners, and steps close enough to look round. They belong to the shape, and may go on behind the end of the way.</summary>
    public ReadOnlySpan<Vector2> Points => points;

    /// <summary>The way ends where it meets its own line, as the loop of a 6: from there on all is coloured already, and looks done.</summary>
    public float Length { get; }

    /// <summary>Of the line's middle.</summary>
    public Rect Bounds => Rect.Between(points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));

    public static Rect BoundsOf(IEnumerable<SplineData> strokes) => strokes.Select(stroke => stroke.Bounds).Aggregate((all, next) => all.Union(next));

    /// <summary>Reads a path of M, L, C and Q, as the alphabet has them.</summary>
    /// <param name="place">From the alphabet's units to those of the scene.</param>
    public static SplineData Read(string path, Matrix3x2 place)
    {
        List<Vector2> way = [];
        var command = 'M';
        var words = new Queue<string>(path.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        while (words.Count > 0)
        {
            if (char.IsLetter(words.Peek()[0]))
                command = words.Peek()[0];
            switch (command)
            {
                case 'M' or 'L':
                    way.Add(Next());
                    break;
                case 'C':
                    var (from, a, b, to) = (way[^1], Next(), Next(), Next());
                    AddCurve(t => Bezier.EvaluateCubic(from, a, b, to, t));
                    break;
                case 'Q':
                    var (start, bend, end) = (way[^1], Next(), Next());
                    AddCurve(t => Bezier.EvaluateQuadratic(start, bend, end, t));
                    break;
                default:
                    throw new FormatException($"'{command}' in '{path}' is none of M, L, C and Q.");
            }
        }
        return new(way);

        Vector2 Next() => Vector2.Transform(new(Number(), Number()), place);

        float Number() => float.Parse(words.Dequeue().AsSpan().TrimStart("MLCQ"), CultureInfo.InvariantCulture);

        void AddCurve(Func<float, Vector2> curve)
        {
            for (var i = 1; i <= StepsPerCurve; i++)
                way.Add(curve(i / (float)StepsPerCurve));
        }
    }

    public Vector2 At(float t)
    {
        var next = StepAfter(t, out var share);
        return Vector2.Lerp(points[next - 1], points[next], share);
    }

    public Vector2 DirectionAt(float t)
    {
        var next = StepAfter(t, out _);
        return Vector2.Normalize(points[next] - points[next - 1]);
    }

    /// <summary>Where the next corner comes, or the end, by length.</summary>
    public float CornerAfter(float distance)
    {
        for (var i = 1; i < points.Length - 1; i++)
        {
            if (distances[i] > distance && Vector2.Dot(Vector2.Normalize(points[i] - points[i - 1]), Vector2.Normalize(points[i + 1] - points[i])) < Corner)
                return distances[i];
        }
        return Length;
    }

    public SplineData MovedBy(Vector2 way) => new([.. points.Select(point => point + way)]);

    /// <summary>A piece of the way, moved aside to where the light comes from.</summary>
    public SplineData OnLitSide(float from, float to, float aside)
    {
        const int Steps = 8;
        var isLeft = Side(to).Y > Side(to).X; // light comes from the upper left
        List<Vector2> way = [];
        for (var i = 0; i <= Steps; i++)
        {
            var t = Maths.Lerp(from, to, i / (float)Steps);
            way.Add(At(t) + Side(t) * (isLeft ? aside : -aside));
        }
        return new(way);
    }

    private bool IsOnItself(int point)
    {
        for (var i = 0; distances[i] < distances[point] - AnotherRow; i++)
        {
            if (Vector2.Distance(points[i], points[point]) < Meeting)
                return true;
        }
        return false;
    }

    private Vector2 Side(float t)
    {
        var direction = DirectionAt(t);
        return new(-direction.Y, direction.X);
    }

    /// <summary>The first point that lies behind a place of the way.</summary>
    /// <param name="share">How far the place is on the way to it.</param>
    internal int StepAfter(float t, out float share)
    {
        var distance = Math.Clamp(t, 0, 1) * Length;
        var next = Array.BinarySearch(distances, distance);
        next = Math.Clamp(next < 0 ? ~next : next, 1, points.Length - 1);
        share = Maths.InverseLerp(distances[next - 1], distances[next], distance);
        return next;
    }
}
