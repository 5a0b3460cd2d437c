namespace Utility;

/// <summary>Draws numbers from a range, each at least some distance from the one before.</summary>
public sealed class RandomValueFromRange
{
    private readonly Random random = Session.Current.Random;
    private float min;
    private float max = 1;
    private float minSeparation = 0.5f;
    private float? last;

    public void Reset() => last = null;

    /// <summary>In any order.</summary>
    public void SetRange(float newMin, float newMax) => (min, max) = (newMin, newMax);

    public void SetMinSeparation(float newMinSeparation) => minSeparation = MathF.Max(newMinSeparation, 0);

    public float Next()
    {
        var low = MathF.Min(min, max);
        var high = MathF.Max(min, max);
        if (low == high)
            return low;
        var next = last is { } before ? Draw(before, low, high) : random.Range(low, high);
        last = next;
        return next;
    }

    private float Draw(float before, float low, float high)
    {
        // Nothing in the range is far enough away: the ends are the best there is.
        if (before - minSeparation <= low && before + minSeparation >= high)
            return Math.Clamp(before + (random.NextDouble() < 0.5 ? -minSeparation : minSeparation), low, high);
        var roomBelow = MathF.Max(before - minSeparation - low, 0);
        var roomAbove = MathF.Max(high - before - minSeparation, 0);
        return random.Range(0f, 1f) * (roomBelow + roomAbove) < roomBelow
            ? random.Range(low, low + roomBelow)
            : random.Range(high - roomAbove, high);
    }
}
