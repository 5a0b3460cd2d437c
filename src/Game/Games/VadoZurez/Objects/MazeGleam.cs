namespace Activities.VadoZurez;

/// <summary>A thing lies on paths of its own colours, too: light and a twinkle tell it from them.</summary>
public static class MazeGleam
{
    public const int ThingOrder = 20;

    private const float Side = 1.12f; // of a square of the same area
    private const float LongestSide = 1.72f;

    private const float GlowSeconds = 1.3f;
    private const float MinGlowSpeedMultiplier = 1.25f;
    private const float MaxGlowSpeedMultiplier = 2;

    public static Node Add(Node thing, AssemblyObjectData data, Color glowColor)
    {
        var node = thing.Add("Gleam");
        var halo = node.Add("Halo").Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Size = new(2.6f), Color = glowColor, Order = ThingOrder - 2 });
        // Each breathes at its own pace: all at once, they would be one blinking pattern.
        halo.Node.ScaleTo(0.8f, GlowSeconds / thing.Session.Random.Range(MinGlowSpeedMultiplier, MaxGlowSpeedMultiplier), Ease.InOutSine).Loop(Cycle.Yoyo);
        var size = SizeOf(data) * ScaleFor(data);
        node.Add("Shadow", new(0, -size.Y / 2 - 0.08f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(size.X * 0.9f, 0.26f), Order = ThingOrder - 1 });
        var twinkle = node.Add("Twinkle", new(size.X / 2, size.Y / 2 + 0.1f, 0));
        twinkle.Add(new SpriteRenderer { Sprite = Art.Particles.Sparkle, Size = new(0.45f), Order = ThingOrder + 1 });
        twinkle.Scale = Vector3.Zero;
        Motion.Sequence(Motion.Pause(thing.Session.Random.Range(0.6f, 1.8f)), twinkle.ScaleTo(1, 0.3f, Ease.OutQuad), twinkle.ScaleTo(0, 0.3f, Ease.InQuad)).Loop();
        return node;
    }

    /// <summary>In the maze all are equally easy to see, whatever their shape.</summary>
    public static float ScaleFor(AssemblyObjectData data)
    {
        var size = SizeOf(data);
        return MathF.Min(Side / MathF.Sqrt(size.X * size.Y), LongestSide / MathF.Max(size.X, size.Y));
    }

    private static Vector2 SizeOf(AssemblyObjectData data) => Session.Current.Get<Drawings>().Sprite(data.FoundSprite, "part").WorldSize;
}
