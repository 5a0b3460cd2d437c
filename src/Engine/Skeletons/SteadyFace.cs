namespace Wumbles.Engine;

/// <summary>
/// Lets a figure change its face only for one that lasts. Where clips follow each other or a blink begins as another
/// ends, eyes would be shut or open for a single picture.
/// </summary>
internal sealed class SteadyFace(int slots)
{
    private const int PosesToLast = 3;

    private readonly bool[] seen = new bool[slots];
    private readonly bool[] next = new bool[slots];
    private int age; // poses for which the next face has been the same

    /// <summary>The next pose is seen at once, as nothing went before.</summary>
    public void BeginAnew() => age = 0;

    public void Apply(bool[] shown)
    {
        var isFirst = age == 0;
        age = shown.AsSpan().SequenceEqual(next) ? age + 1 : 1;
        shown.CopyTo(next, 0);
        if (isFirst || age >= PosesToLast)
            shown.CopyTo(seen, 0);
        else
            seen.CopyTo(shown, 0);
    }
}
