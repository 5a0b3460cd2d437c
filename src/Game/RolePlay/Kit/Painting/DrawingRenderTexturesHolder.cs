namespace Zudadezadar.Gameplay.Shared;

/// <summary>The paint on a picture: how much of it is seen at each point. Two brushes can share it, and another picture can be given it, also in a later scene.</summary>
public sealed class DrawingRenderTexturesHolder
{
    private readonly byte[] alphas;
    private readonly byte[] pixels;

    public DrawingRenderTexturesHolder(RenderTextureQuality quality = RenderTextureQuality.Medium)
    {
        Side = (int)quality;
        alphas = new byte[Side * Side];
        pixels = new byte[Side * Side * 4];
        MaskRenderTexture = new("drawing mask", Side, Side);
    }

    public int Side { get; }

    /// <summary>For a material.</summary>
    public Picture MaskRenderTexture { get; }

    /// <summary>The top row comes first.</summary>
    public ReadOnlySpan<byte> Alphas => alphas;

    /// <summary>Draws with a round brush from one point to another.</summary>
    /// <param name="from">In shares of the picture, from its upper left corner.</param>
    /// <param name="radius">In shares of its width and height.</param>
    /// <param name="softEdge">The brush's, as a share of it.</param>
    /// <returns>Whether the brush met the picture.</returns>
    public bool Stroke(Vector2 from, Vector2 to, Vector2 radius, DrawMode mode, float softEdge)
    {
        var (min, max) = (Vector2.Min(from, to) - radius, Vector2.Max(from, to) + radius);
        if (max.X < 0 || max.Y < 0 || min.X > 1 || min.Y > 1)
            return false;
        var (left, right) = (Math.Max(0, (int)(min.X * Side)), Math.Min(Side - 1, (int)(max.X * Side)));
        var (top, bottom) = (Math.Max(0, (int)(min.Y * Side)), Math.Min(Side - 1, (int)(max.Y * Side)));
        var (start, way) = (from / radius, (to - from) / radius);
        var length = MathF.Max(way.LengthSquared(), 1e-6f);
        for (var y = top; y <= bottom; y++)
        {
            for (var x = left; x <= right; x++)
            {
                var point = new Vector2(x + 0.5f, y + 0.5f) / Side / radius - start;
                var distance = Vector2.Distance(point, way * Math.Clamp(Vector2.Dot(point, way) / length, 0, 1));
                if (distance >= 1)
                    continue;
                var paint = (byte)(255 * MathF.Min(1, (1 - distance) / softEdge));
                var i = y * Side + x;
                Set(i, mode == DrawMode.Draw ? Math.Max(alphas[i], paint) : Math.Min(alphas[i], (byte)(255 - paint)));
            }
        }
        MaskRenderTexture.SetPixels(pixels, Side, Side);
        return true;
    }

    /// <summary>Brings all points nearer to one value.</summary>
    /// <param name="share">At 1 they have it.</param>
    public void ClearRenderTexture(byte alpha, float share = 1)
    {
        for (var i = 0; i < alphas.Length; i++)
            Set(i, (byte)Maths.Lerp(alphas[i], alpha, share));
        MaskRenderTexture.SetPixels(pixels, Side, Side);
    }

    private void Set(int i, byte alpha)
    {
        alphas[i] = alpha;
        pixels.AsSpan(i * 4, 4).Fill(alpha);
    }
}
