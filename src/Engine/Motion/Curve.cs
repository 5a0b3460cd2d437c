namespace Wumbles.Engine;

/// <summary>A drawn curve through keys. Between two keys it leaves and arrives with their slopes.</summary>
public sealed class Curve
{
    private readonly Key[] keys;

    public Curve(params Key[] keys)
    {
        if (keys.Length == 0)
            throw new ArgumentException("A curve needs at least one key.", nameof(keys));
        this.keys = [.. keys.OrderBy(key => key.Time)];
    }

    /// <summary>Smooth through the given points: each key takes the slope between its neighbours.</summary>
    public static Curve Through(params (float Time, float Value)[] points)
    {
        var result = new Key[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var before = points[Math.Max(i - 1, 0)];
            var after = points[Math.Min(i + 1, points.Length - 1)];
            var slope = after.Time == before.Time ? 0 : (after.Value - before.Value) / (after.Time - before.Time);
            result[i] = new(points[i].Time, points[i].Value, slope, slope);
        }
        return new(result);
    }

    /// <summary>Before the first key and after the last, the nearest one holds.</summary>
    public float At(float time)
    {
        if (time <= keys[0].Time)
            return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
        {
            if (time > keys[i].Time)
                continue;
            var (from, to) = (keys[i - 1], keys[i]);
            var span = to.Time - from.Time;
            if (span <= 0)
                return to.Value;
            var t = (time - from.Time) / span;
            var (t2, t3) = (t * t, t * t * t);
            return (2 * t3 - 3 * t2 + 1) * from.Value + (t3 - 2 * t2 + t) * span * from.Out
                + (3 * t2 - 2 * t3) * to.Value + (t3 - t2) * span * to.In;
        }
        return keys[^1].Value;
    }

    /// <param name="In">The slope with which the curve arrives, in value for each unit of time.</param>
    /// <param name="Out">The slope with which it leaves.</param>
    public readonly record struct Key(float Time, float Value, float In = 0, float Out = 0);
}
