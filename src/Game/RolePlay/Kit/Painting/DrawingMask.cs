namespace Zudadezadar.Gameplay.Shared;

/// <summary>How much of a picture is seen at each point, as a small picture of its own. Its top row comes first.</summary>
public sealed class DrawingMask(int side)
{
    private const int SeenFrom = 10; // of 255

    private readonly byte[] alphas = new byte[side * side];
    private readonly byte[] pixels = new byte[side * side * 4];
    private bool[]? counted;
    private int seen;
    private int available;

    /// <summary>For a material.</summary>
    public Picture Picture { get; } = new("drawing mask", side, side);

    /// <summary>The seen share of what there is to see at all.</summary>
    public float SeenShare => available == 0 ? 0 : seen / (float)available;

    /// <summary>Clear points of the picture don't count.</summary>
    public void Count(PicturePixels picture)
    {
        counted = new bool[alphas.Length];
        for (var i = 0; i < counted.Length; i++)
        {
            var (x, y) = ((i % side + 0.5f) / side, (i / side + 0.5f) / side);
            counted[i] = picture.Bytes[((int)(y * picture.Height) * picture.Width + (int)(x * picture.Width)) * 4 + 3] > SeenFrom;
        }
        available = counted.Count(static counts => counts);
        seen = Enumerable.Range(0, alphas.Length).Count(i => counted[i] && alphas[i] > SeenFrom);
    }

    /// <summary>Draws with a round brush from one point to another.</summary>
    /// <param name="from">In shares of the picture, from its upper left corner.</param>
    /// <param name="radius">In shares of its width and height.</param>
    /// <param name="softEdge">The brush's, as a share of it.</param>
    public void Stroke(Vector2 from, Vector2 to, Vector2 radius, DrawMode mode, float softEdge)
    {
        var (min, max) = (Vector2.Min(from, to) - radius, Vector2.Max(from, to) + radius);
        var (left, right) = (Math.Max(0, (int)(min.X * side)), Math.Min(side - 1, (int)(max.X * side)));
        var (top, bottom) = (Math.Max(0, (int)(min.Y * side)), Math.Min(side - 1, (int)(max.Y * side)));
        var (start, way) = (from / radius, (to - from) / radius);
        var length = MathF.Max(way.LengthSquared(), 1e-6f);
        for (var y = top; y <= bottom; y++)
        {
            for (var x = left; x <= right; x++)
            {
                var point = new Vector2(x + 0.5f, y + 0.5f) / side / radius - start;
                var distance = Vector2.Distance(point, way * Math.Clamp(Vector2.Dot(point, way) / length, 0, 1));
                if (distance >= 1)
                    continue;
                var paint = (byte)(255 * MathF.Min(1, (1 - distance) / softEdge));
                var i = y * side + x;
                Set(i, mode == DrawMode.Draw ? Math.Max(alphas[i], paint) : Math.Min(alphas[i], (byte)(255 - paint)));
            }
        }
        Picture.SetPixels(pixels, side, side);
    }

    /// <summary>In the midst of what is still to be painted, or wiped away.</summary>
    /// <returns>In shares of the picture, from its upper left corner.</returns>
    public Vector2 FindUndone(DrawMode mode)
    {
        var (sum, count) = (Vector2.Zero, 0);
        for (var i = 0; i < alphas.Length; i++)
        {
            if (IsUndone(i))
                (sum, count) = (sum + Place(i), count + 1);
        }
        if (count == 0)
            return new(0.5f);
        // The middle itself may be done.
        var (middle, nearest) = (sum / count, new Vector2(float.MaxValue));
        for (var i = 0; i < alphas.Length; i++)
        {
            if (IsUndone(i) && Vector2.DistanceSquared(Place(i), middle) < Vector2.DistanceSquared(nearest, middle))
                nearest = Place(i);
        }
        return nearest;

        bool IsUndone(int i) => counted?[i] == true && alphas[i] > SeenFrom == (mode == DrawMode.Erase);

        Vector2 Place(int i) => new Vector2(i % side + 0.5f, i / side + 0.5f) / side;
    }

    /// <summary>Brings all points nearer to one value.</summary>
    /// <param name="share">At 1 they have it.</param>
    public void Fill(byte alpha, float share = 1)
    {
        for (var i = 0; i < alphas.Length; i++)
            Set(i, (byte)Maths.Lerp(alphas[i], alpha, share));
        Picture.SetPixels(pixels, side, side);
    }

    /// <summary>Shows as much at each point as another one, which may be from an earlier scene.</summary>
    public void TakeOver(DrawingMask other)
    {
        for (var i = 0; i < alphas.Length; i++)
            Set(i, other.alphas[i]);
        Picture.SetPixels(pixels, side, side);
    }

    private void Set(int i, byte alpha)
    {
        if (counted?[i] == true)
            seen += (alpha > SeenFrom ? 1 : 0) - (alphas[i] > SeenFrom ? 1 : 0);
        alphas[i] = alpha;
        pixels.AsSpan(i * 4, 4).Fill(alpha);
    }
}
