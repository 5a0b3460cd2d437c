namespace Activities.Tracing;

/// <summary>A white disc with a soft edge: the print of a round pen. Lines are stretched from its middle.</summary>
internal sealed class PenTip : IPictureSource
{
    private const int Size = 128;
    private const float Edge = 2;

    /// <summary>The picture's width for a pen of width 1.</summary>
    public const float Room = Size / (Size - 2 * Edge);

    public PenTip() => Sprite = new(new("pen", Size, Size) { Source = this }, new(Size));

    public Sprite Sprite { get; }

    public PicturePixels Make(float scale)
    {
        var pixels = new byte[Size * Size * 4];
        for (var i = 0; i < Size * Size; i++)
        {
            var place = new Vector2(i % Size + 0.5f, i / Size + 0.5f);
            var inside = Size / 2f - Edge - Vector2.Distance(place, new(Size / 2f));
            pixels.AsSpan(i * 4, 4).Fill((byte)(255 * Math.Clamp(inside + 0.5f, 0, 1)));
        }
        return new(pixels, Size, Size, IsOpaque: false);
    }
}
