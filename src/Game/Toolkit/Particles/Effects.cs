namespace Utility;

/// <summary>The effects that the whole app shares. World sizes; on a canvas use <see cref="ParticleTemplate.OnCanvas"/>.</summary>
public static class Effects
{
    private static readonly Color[] party =
        [Palette.Tomato, Palette.Tangerine, Palette.Sunny, Palette.Leaf, Palette.Lagoon, Palette.Sky, Palette.Plum, Palette.Rose];

    /// <summary>A few sparks around a finger.</summary>
    public static ParticleTemplate Sparkle => new(new()
    {
        Sprites = [Art.Particles.Sparkle, Art.Particles.Star],
        Colors = [Palette.SunnyLight, Color.White, Palette.RoseLight],
        Duration = 0.1f,
        Burst = 9,
        Life = (0.35f, 0.7f),
        Speed = (1.5f, 3.5f),
        Drag = 3,
        Size = (0.18f, 0.42f),
        Spin = (-180, 180),
        SizeOverLife = new(new(0, 0.3f), new(0.25f, 1), new(1, 0.2f)),
    });

    /// <summary>A soft pop, as of a bubble.</summary>
    public static ParticleTemplate Pop => new(new()
    {
        Sprites = [Art.Particles.Dot, Art.Particles.Bubble],
        Duration = 0.1f,
        Burst = 14,
        Life = (0.3f, 0.6f),
        Speed = (2, 5),
        Drag = 4,
        Size = (0.1f, 0.32f),
        Shape = EmitterShape.Ring,
        EmitterSize = new(0.5f, 0.5f),
    });

    /// <summary>Paper that bursts out and sinks down, turning.</summary>
    public static ParticleTemplate Confetti => new(new()
    {
        Sprites = Paper,
        Duration = 0.2f,
        Burst = 60,
        Life = (1.6f, 3.2f),
        Speed = (5, 13),
        Direction = (20, 160),
        Force = new(0, -7),
        Drag = 1.4f,
        Size = (0.22f, 0.42f),
        Spin = (-220, 220),
        Flips = (0.4f, 1.4f),
        Most = 120,
    });

    /// <summary>A star that bursts.</summary>
    public static ParticleTemplate Fireworks => new(new()
    {
        Sprites = [Art.Particles.Star, Art.Particles.Sparkle, Art.Particles.Dot],
        Colors = [Palette.Rose, Palette.Sunny, Palette.Sky, Palette.Plum],
        Duration = 0.1f,
        Burst = 34,
        Life = (0.7f, 1.2f),
        Speed = (5, 7),
        Force = new(0, -4),
        Drag = 3,
        Size = (0.18f, 0.5f),
        SizeOverLife = new(new(0, 0.6f), new(0.2f, 1), new(1, 0)),
    });

    /// <summary>Paper that falls over the whole screen.</summary>
    public static ParticleTemplate ConfettiRain => new(new()
    {
        Sprites = Paper,
        Duration = 2.5f,
        Rate = 26,
        Life = (4, 6),
        Speed = (1, 2),
        Direction = (250, 290),
        Force = new(0, -0.5f),
        Size = (0.22f, 0.42f),
        Spin = (-160, 160),
        Flips = (0.3f, 1),
        Shape = EmitterShape.Box,
        EmitterSize = new(20, 1),
        Most = 160,
    });

    /// <summary>A puff of dust where something lands.</summary>
    public static ParticleTemplate Dust => new(new()
    {
        Sprites = [Art.Particles.Smoke],
        Colors = [Color.White.WithAlpha(0.7f)],
        Duration = 0.1f,
        Burst = 8,
        Life = (0.4f, 0.8f),
        Speed = (0.8f, 2.2f),
        Direction = (-10, 190),
        Drag = 3,
        Size = (0.25f, 0.6f),
        SizeOverLife = new(new(0, 0.4f), new(1, 1.2f)),
    });

    /// <summary>Stars for something done well.</summary>
    public static ParticleTemplate Stars => new(new()
    {
        Sprites = [Art.Particles.Star],
        Colors = party,
        Duration = 0.1f,
        Burst = 18,
        Life = (0.6f, 1.2f),
        Speed = (3, 7),
        Force = new(0, -5),
        Drag = 1,
        Size = (0.25f, 0.55f),
        Spin = (-240, 240),
    });

    /// <summary>Music in the air.</summary>
    public static ParticleTemplate Notes => new(new()
    {
        Sprites = [Art.Particles.Note],
        Colors = [Color.Hex("#FFE08A"), Palette.Rose, Palette.SkyLight, Palette.PlumLight],
        Duration = 4,
        Rate = 5,
        Life = (1.6f, 2.6f),
        Speed = (0.8f, 1.8f),
        Direction = (60, 120),
        Size = (0.35f, 0.7f),
        Angle = (-20, 20),
        Shape = EmitterShape.Box,
        EmitterSize = new(10, 3),
    });

    /// <summary>Soap bubbles that rise for a while.</summary>
    public static ParticleTemplate Bubbles => new(new()
    {
        Sprites = [Art.Particles.Bubble],
        Duration = 2.4f,
        Rate = 7,
        Life = (1.2f, 2.2f),
        Speed = (0.7f, 1.6f),
        Direction = (60, 140),
        Force = new(0, 0.5f),
        Size = (0.18f, 0.5f),
        Shape = EmitterShape.Box,
        EmitterSize = new(1.4f, 0.2f),
        SizeOverLife = new(new(0, 0.2f), new(0.3f, 1), new(0.9f, 1), new(1, 0)),
    });

    /// <summary>Games burst into one or the other at any time.</summary>
    public static IReadOnlyList<ParticleTemplate> All => [Sparkle, Pop, Confetti, Dust, Stars, Notes];

    private static Sprite[] Paper =>
    [
        Art.Particles.ConfettiCurlLagoon, Art.Particles.ConfettiCurlTomato, Art.Particles.ConfettiDotLagoon, Art.Particles.ConfettiDotSunny,
        Art.Particles.ConfettiHeartTomato, Art.Particles.ConfettiSquareRose, Art.Particles.ConfettiSquareTangerine, Art.Particles.ConfettiStarTangerine,
        Art.Particles.ConfettiStripSky, Art.Particles.ConfettiStripTomato, Art.Particles.ConfettiTriangleLeaf, Art.Particles.ConfettiTrianglePlum,
    ];
}
