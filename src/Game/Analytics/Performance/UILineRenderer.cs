/*
 * Keeps 120 heights, oldest first, and draws them as one line across the node. AddValue asks
 * TryGetIndex how many points are due, shifts the rest to the left, and fills the gap with the
 * value turned into a height by RecalculateValue. It then renews the extremes and their band
 * colours, which Graph reads for the indicator. Sections must be sorted by value, since both the
 * heights and the colours are added up from the lowest band.
 */
namespace Wumbles.Analytics.Performance;

/// <summary>A line of the latest values, moving to the left. Bands give each range of values its own share of the height.</summary>
public sealed class UILineRenderer : Renderer
{
    /// <summary>
    /// Heights in the node's own units, not the values given to AddValue. Over 60 seconds each
    /// point stands for half a second.
    /// </summary>
    private readonly float[] data = new float[120];
    private double lastUpdated = CurrentTime;

    /// <summary>The lowest first.</summary>
    public required IReadOnlyList<GraphVerticalSection> Sections { get; init; }

    public required float SecondsToSave { get; init; }

    public float LineWidth { get; init; } = 4;

    /// <summary>Where the line begins: a share of the height.</summary>
    public float StartValue { get; init; }

    public static double CurrentTime => Time.UnscaledNow;

    /// <summary>The lowest height among the points.</summary>
    public float MinValue { get; private set; }

    public float MaxValue { get; private set; }

    public Color MinValueColor { get; private set; } = Color.White;

    public Color MaxValueColor { get; private set; } = Color.White;

    public override Rect Bounds => Node.Rect!.Local;

    private float Height => Node.Rect!.Size.Y;

    /// <summary>
    /// Needs the node's final height, so the node must have its size before this runs.
    /// </summary>
    protected override void OnCreated() => Array.Fill(data, StartValue * Height);

    /// <summary>Dropped until the time for a new point has come; after a pause it fills all that was missed.</summary>
    public void AddValue(float _valueOriginal)
    {
        if (!TryGetIndex(out var passed))
            return;
        // With 3 points due, the oldest 3 fall out and the last 3 places all get the new height.
        Array.Copy(data, passed, data, 0, data.Length - passed);
        data.AsSpan(data.Length - passed).Fill(RecalculateValue(_valueOriginal));
        lastUpdated = CurrentTime;
        (MinValue, MaxValue) = (float.MaxValue, 0);
        foreach (var height in data)
            (MinValue, MaxValue) = (MathF.Min(MinValue, height), MathF.Max(MaxValue, height));
        MinValueColor = GetColorForGraphValue(MinValue);
        MaxValueColor = GetColorForGraphValue(MaxValue);
    }

    /// <returns>The height at which the value is drawn.</returns>
    public float RecalculateValue(float _value)
    {
        var (height, lower) = (0f, 0f);
        foreach (var section in Sections)
        {
            // With bands 50, 50 and 70 high ending at 30, 50 and 70, the value 40 fills the first
            // and half of the second: 75 of 170. Anything above 70 stays at the top, and anything
            // below 0 at the bottom. The divisor of at least 1 covers bands with equal ends.
            var share = Math.Clamp((_value - lower) / MathF.Max(section.value - lower, 1), 0, 1);
            height += share * section.size;
            lower = section.value;
        }
        return height / TotalSize * Height;
    }

    /// <summary>
    /// Expects a height as stored in data, not an original value; pass the latter through
    /// RecalculateValue first.
    /// </summary>
    public Color GetColorForGraphValue(float _value)
    {
        var top = 0f;
        foreach (var section in Sections)
        {
            top += section.size;
            // A height on the edge belongs to the band below it, and the small tolerance keeps
            // rounding from lifting it into the next.
            if (top / TotalSize >= _value / Height - 0.0001f)
                return section.indicatorColor;
        }
        return Color.White;
    }

    protected override void Draw(DrawList list)
    {
        var area = Bounds;
        // 120 points have 119 gaps between them.
        var step = area.Width / (data.Length - 1);
        Span<Vertex> corners = stackalloc Vertex[4];
        ReadOnlySpan<int> triangles = [0, 1, 2, 0, 2, 3];
        for (var (last, i) = (0, 1); i < data.Length; i++)
        {
            // Heights 5, 5, 5, 8 give two pieces, from point 0 to 2 and from 2 to 3. The last
            // point is never skipped, so the line reaches the right edge.
            if (i + 1 < data.Length && data[last] == data[i] && data[i] == data[i + 1])
                continue; // a level stretch is one piece
            var from = new Vector2(area.X + last * step, area.Y + data[last]);
            last = i;
            var to = new Vector2(area.X + i * step, area.Y + data[i]);
            var way = Vector2.Normalize(to - from) * (LineWidth / 2);
            // At right angles to the piece and half the line's width long, so the four corners lie
            // on both sides of it.
            var side = new Vector2(-way.Y, way.X);
            corners[0] = new(from - side, default, uint.MaxValue);
            corners[1] = new(to - side, default, uint.MaxValue);
            corners[2] = new(to + side, default, uint.MaxValue);
            corners[3] = new(from + side, default, uint.MaxValue);
            list.Mesh(null, corners, triangles, Node.WorldMatrix, Color);
        }
    }

    private float TotalSize
    {
        get
        {
            var total = 0f;
            foreach (var section in Sections)
                total += section.size;
            return total;
        }
    }

    private bool TryGetIndex(out int passed)
    {
        // At half a second a point, 1.6 seconds since the last update give 3, and 0.3 seconds give
        // 0, which drops the value. The upper limit of 119 leaves one old point after a long
        // pause.
        passed = (int)Math.Clamp((CurrentTime - lastUpdated) / (SecondsToSave / data.Length), 0, data.Length - 1);
        return passed > 0;
    }
}
