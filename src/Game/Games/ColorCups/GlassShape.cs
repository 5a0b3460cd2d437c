namespace Activities.ColorCups;

/// <summary>The inside of a glass, turned as the glass is, and cut at a level. Its point is the glass's foot.</summary>
public static class GlassShape
{
    /// <summary>The share of the inside that a full glass holds.</summary>
    public const float Brim = 0.9f;

    private static readonly Vector2 leftLip = At(37, 54);

    private static readonly Vector2[] inside = [At(37, 54), .. Bottom(), At(243, 54)];

    public static int Corners => inside.Length;

    public static void Turned(float angle, Span<Vector2> corners)
    {
        var (sin, cos) = MathF.SinCos(angle * Maths.DegreesToRadians);
        for (var i = 0; i < inside.Length; i++)
            corners[i] = Turn(inside[i], sin, cos);
    }

    private static Vector2 Turned(Vector2 point, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * Maths.DegreesToRadians);
        return Turn(point, sin, cos);
    }

    /// <summary>Where it runs out when the glass is turned so far: to the left if that is positive.</summary>
    public static Vector2 Lip(float angle) => Turned(angle < 0 ? leftLip with { X = -leftLip.X } : leftLip, angle);

    /// <summary>How high the liquid stands when so much of the glass is full.</summary>
    public static float LevelOf(ReadOnlySpan<Vector2> corners, float share)
    {
        var (low, high) = (float.MaxValue, float.MinValue);
        foreach (var corner in corners)
            (low, high) = (MathF.Min(low, corner.Y), MathF.Max(high, corner.Y));
        Span<Vector2> cut = stackalloc Vector2[corners.Length + 2];
        var wanted = Area(corners) * share;
        for (var i = 0; i < 14; i++)
        {
            var middle = (low + high) / 2;
            if (Area(cut[..Below(corners, middle, cut)]) < wanted)
                low = middle;
            else
                high = middle;
        }
        return (low + high) / 2;
    }

    /// <summary>The tilt at which what is in the glass reaches its left lip.</summary>
    public static float TiltFor(float share)
    {
        Span<Vector2> corners = stackalloc Vector2[inside.Length];
        var (low, high) = (0f, 88f);
        for (var i = 0; i < 10; i++)
        {
            var angle = (low + high) / 2;
            Turned(angle, corners);
            if (LevelOf(corners, share) < corners[0].Y)
                low = angle;
            else
                high = angle;
        }
        return (low + high) / 2;
    }

    /// <summary>What lies below a level.</summary>
    /// <returns>The number of corners in <paramref name="cut"/>.</returns>
    public static int Below(ReadOnlySpan<Vector2> corners, float level, Span<Vector2> cut)
    {
        var count = 0;
        for (var i = 0; i < corners.Length; i++)
        {
            var (a, b) = (corners[i], corners[(i + 1) % corners.Length]);
            if (a.Y <= level)
                cut[count++] = a;
            if (a.Y <= level != b.Y <= level && count < cut.Length)
                cut[count++] = Vector2.Lerp(a, b, (level - a.Y) / (b.Y - a.Y));
        }
        return count;
    }

    private static float Area(ReadOnlySpan<Vector2> corners)
    {
        var sum = 0f;
        for (var i = 0; i < corners.Length; i++)
        {
            var (a, b) = (corners[i], corners[(i + 1) % corners.Length]);
            sum += a.X * b.Y - b.X * a.Y;
        }
        return MathF.Abs(sum) / 2;
    }

    private static Vector2 Turn(Vector2 point, float sin, float cos) => new(point.X * cos - point.Y * sin, point.X * sin + point.Y * cos);

    // The drawing's foot lies at 140, 340.
    private static Vector2 At(float x, float y) => new((x - 140) / 100, (340 - y) / 100);

    private static IEnumerable<Vector2> Bottom() => Enumerable.Range(0, 9).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(MathF.PI * i / 8);
        return At(140 - 81 * cos, 312 + 15 * sin);
    });
}
