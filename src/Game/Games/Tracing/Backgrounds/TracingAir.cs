/*
 * Describes the particles of the tracing backgrounds, mostly as variations of two private bases:
 * Falling, for what crosses the window, and Twinkling, for what glitters nearly in place. Steam
 * stands alone. Each property builds its effect anew when read, and a with expression changes only
 * what it names, so a new value in a base reaches the variants that don't replace it.
 */
namespace Activities.Tracing;

/// <summary>What drifts through the places.</summary>
internal static class TracingAir
{
    public static ParticleEffect Snow => Falling with { Sprites = [Art.Particles.Dot], Size = (0.1f, 0.28f), Colors = [Color.White, Color.White.WithAlpha(0.7f)] };

    public static ParticleEffect Leaves => Falling with
    {
        Sprites = [Art.Particles.Leaf],
        Colors = [Palette.Tomato, Palette.Tangerine, Palette.Sunny],
        Size = (0.35f, 0.6f),
        Spin = (-120, 120),
        Flips = (0.2f, 0.7f),
    };

    /// <summary>
    /// Directions are in degrees and 90 points up, so these rise, where Falling's 245 to 295 sinks.
    /// </summary>
    public static ParticleEffect Bubbles => Falling with { Sprites = [Art.Particles.Bubble], Size = (0.2f, 0.6f), Direction = (70, 110), EmitterSize = new(25, 8) };

    public static ParticleEffect DiscoLights => Twinkling with { Colors = [Palette.SunnyLight, Palette.SkyLight, Palette.RoseLight, Color.White] };

    public static ParticleEffect Sparks => Twinkling with
    {
        Sprites = [Art.Particles.Glow],
        Colors = [Palette.SunnyLight, Palette.Tangerine],
        Size = (0.12f, 0.3f),
        Speed = (0.3f, 0.9f),
        Direction = (70, 110),
    };

    public static ParticleEffect QuietBubbles => Bubbles with { Loops = true, Burst = 14, Rate = 4, Colors = [Color.White.WithAlpha(0.6f)] };

    /// <summary>
    /// At 3 a second and lives of 0.5 to 1 seconds, about two are seen at once, against twelve at
    /// Twinkling's 16.
    /// </summary>
    public static ParticleEffect QuietTwinkles => Twinkling with { Loops = true, Rate = 3, Colors = [Color.Hex("#FFF3C9")] };

    public static ParticleEffect Steam => new()
    {
        Sprites = [Art.Particles.Smoke],
        Colors = [Color.White],
        Loops = true,
        Rate = 2.5f,
        Life = (2, 3),
        Speed = (0.5f, 0.8f),
        Direction = (80, 100),
        Size = (0.8f, 1.3f),
        Spin = (-20, 20),
        Shape = EmitterShape.Box,
        EmitterSize = new(1, 0.1f),
        MovesAlong = true,
        SizeOverLife = new(new(0, 0.4f), new(1, 1.3f)),
        AlphaOverLife = new(new(0, 0), new(0.25f, 1), new(1, 0)),
    };

    /// <summary>
    /// Sprites and Size are left to the variants. In its life a piece goes only 2 (0.8 for 2.5
    /// seconds) to 7.2 units (1.8 for 4), so pieces start all over a large box and not just at its
    /// top.
    /// </summary>
    private static ParticleEffect Falling => new()
    {
        Sprites = [],
        Duration = 4,
        Burst = 26,
        Rate = 16,
        Life = (2.5f, 4),
        Speed = (0.8f, 1.8f),
        Direction = (245, 295),
        Shape = EmitterShape.Box,
        EmitterSize = new(26, 12), // as wide as the widest window
        MovesAlong = true,
        AlphaOverLife = new(new(0, 0), new(0.15f, 1), new(0.8f, 1), new(1, 0)),
    };

    /// <summary>
    /// Size starts and ends at 0, so nothing pops in or out, even without a fade.
    /// </summary>
    private static ParticleEffect Twinkling => new()
    {
        Sprites = [Art.Particles.Sparkle],
        Duration = 4,
        Rate = 16,
        Life = (0.5f, 1),
        Speed = (0, 0.2f),
        Size = (0.25f, 0.7f),
        Shape = EmitterShape.Box,
        EmitterSize = new(18, 9),
        MovesAlong = true,
        SizeOverLife = new(new(0, 0), new(0.5f, 1), new(1, 0)),
    };
}
