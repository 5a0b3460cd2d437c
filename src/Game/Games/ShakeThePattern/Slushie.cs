namespace Activities.ShakeThePattern;

/// <summary>A blob of slush on its way out of a machine.</summary>
public static class Slushie
{
    public const float FallSeconds = 0.2f;

    private const float BlobScale = 0.7f;
    private const int SplatOrder = 20;

    /// <param name="parent">Within whose picture it falls.</param>
    public static void Fall(Node parent, SlushieSpriteParticlePair slushie, Vector3 from, Vector3 to, int order = 0)
    {
        var blob = parent.Add("Blob");
        blob.Add(new SpriteRenderer { Sprite = slushie.Blob, Order = order });
        blob.SetWorldScale(new(0.9f * BlobScale, 1.1f * BlobScale, 1));
        blob.WorldPosition = from;
        blob.Wake();
        blob.MoveWorldTo(to, FallSeconds, Ease.InQuad).Play(blob.Destroy);
    }

    /// <summary>Lies there for a moment and melts away.</summary>
    public static void StartMelting(Node parent, SlushieSpriteParticlePair slushie, Vector3 at)
    {
        var splat = parent.Add("Splat", at);
        var picture = splat.Add(new SpriteRenderer { Sprite = slushie.SplatSprite, Order = SplatOrder });
        splat.Scale = new(0.3f);
        splat.Wake();
        Motion.Sequence(
            splat.ScaleTo(1.1f, 0.13f, Ease.OutQuad),
            splat.ScaleTo(1, 0.07f, Ease.InOutSine),
            Motion.Pause(0.5f),
            Motion.Together(splat.ScaleTo(new Vector3(1.15f, 0.3f, 1), 0.8f, Ease.InSine), picture.FadeTo(0, 0.8f, Ease.InQuad))).Play(splat.Destroy);
    }

    /// <summary>Pieces of its fruit fly up.</summary>
    public static void ThrowBits(SlushieSpriteParticlePair slushie, Vector3 at, int count, float scale = 1) => ParticlesPlayer.PlayParticlesSimple(new(new()
    {
        Sprites = slushie.ParticleSprites,
        Duration = 0.1f,
        Burst = count,
        Life = (0.6f, 1),
        Speed = (3.5f, 6),
        Direction = (50, 130),
        Force = new(0, -12),
        Size = (0.22f * scale, 0.36f * scale),
        Spin = (-200, 200),
    }), at);
}
