namespace Activities.Tracing;

/// <summary>A white disc with a soft edge: the print of a round pen. Lines are stretched from its middle.</summary>
internal sealed class PenTip : IPictureSource
{
    private const float Edge = 2;

    private readonly int size;

    public PenTip(int size)
    {
        this.size = size;
        Sprite = new(new($"pen{size}", size, size) { Source = this }, new(size));
    }

    public Sprite Sprite { get; }

    /// <summary>The picture's width for a pen of width 1.</summary>
    public float Room => size / (size - 2 * Edge);

    public PicturePixels Make(float scale)
    {
        var pixels = new byte[size * size * 4];
        for (var i = 0; i < size * size; i++)
        {
            var place = new Vector2(i % size + 0.5f, i / size + 0.5f);
            var inside = size / 2f - Edge - Vector2.Distance(place, new(size / 2f));
            pixels.AsSpan(i * 4, 4).Fill((byte)(255 * Math.Clamp(inside + 0.5f, 0, 1)));
        }
        return new(pixels, size, size, IsOpaque: false);
    }
}
