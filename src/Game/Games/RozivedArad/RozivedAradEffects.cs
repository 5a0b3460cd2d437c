/*
 * Describes the particles of the game as data: short bursts as ParticleTemplate for eggs, shells
 * and prize, and two looping ParticleEffect streams for the flight, RainbowStars and
 * PropellerWind. Each property builds its value anew when it is read, so nothing but the colour
 * sunny is kept between reads. RainbowExplosion and PrizeConfetti start from the shared Effects
 * and change only some settings, while the others are written out here.
 */
namespace Activities.RozivedArad;

internal static class RozivedAradEffects
{
    /// <summary>
    /// Shared by LetterSparkles and RainbowStars, so a change shows in both.
    /// </summary>
    private static readonly Color sunny = Color.Hex("#FFF0A8");

    /// <summary>What is left of an egg with a letter.</summary>
    public static ParticleTemplate LetterSparkles => new(new()
    {
        Sprites = [Art.Particles.Sparkle],
        Colors = [Color.White, sunny],
        Duration = 0.1f,
        Burst = 10,
        Life = (0.4f, 0.8f),
        Speed = (2, 4.5f),
        Drag = 3,
        Size = (0.3f, 0.65f),
        Spin = (-90, 90),
        Shape = EmitterShape.Ring,
        EmitterSize = new(0.6f, 0.8f),
        FliesApart = true,
        SizeOverLife = new(new(0, 0.3f), new(0.3f, 1), new(1, 0.1f)),
    });

    /// <summary>
    /// Copies on two levels, the template and the effect in it, so Effects.Stars itself stays as it
    /// is; whatever is not named here comes from there.
    /// </summary>
    public static ParticleTemplate RainbowExplosion => Effects.Stars with { Effect = Effects.Stars.Effect with { Burst = 36, Speed = (4, 11), Size = (0.3f, 0.7f) } };

    /// <summary>A few pieces that stay around the prize for a moment.</summary>
    public static ParticleTemplate PrizeConfetti => Effects.Confetti with
    {
        Effect = Effects.Confetti.Effect with { Burst = 8, Life = (2.2f, 3), Speed = (7, 9), Direction = (0, 360), Force = new(0, -0.5f), Drag = 2.6f, Size = (0.4f, 0.6f), Spin = (-60, 60) },
    };

    /// <summary>From the wings of an empty egg.</summary>
    public static ParticleTemplate Feathers => new(new()
    {
        Sprites = [Art.Particles.Leaf],
        Duration = 0.1f,
        Burst = 8,
        Life = (1, 1.8f),
        Speed = (1.5f, 4),
        Force = new(0, -1.6f),
        Drag = 2,
        Size = (0.25f, 0.5f),
        Angle = (0, 360),
        Spin = (-160, 160),
        Flips = (0.4f, 1),
    });

    /// <summary>Pieces of a big egg's shell, to be tinted.</summary>
    public static ParticleTemplate ShellPieces => new(new()
    {
        Sprites = [Art.Games.RozivedArad.ShellPiece1, Art.Games.RozivedArad.ShellPiece2, Art.Games.RozivedArad.ShellPiece3],
        Duration = 0.1f,
        Burst = 10,
        Life = (0.8f, 1.1f),
        Speed = (6, 11),
        Direction = (10, 170),
        Force = new(0, -18),
        Size = (0.5f, 0.9f),
        Angle = (0, 360),
        Spin = (-300, 300),
    });

    /// <summary>Behind the plane in rainbow mode.</summary>
    public static ParticleEffect RainbowStars => new()
    {
        Sprites = [Art.Particles.Sparkle, Art.Particles.Star],
        Colors = [Color.White, sunny, Palette.RoseLight, Palette.SkyLight],
        Loops = true,
        Rate = 14,
        Life = (0.6f, 1.1f),
        Speed = (3, 7),
        Direction = (160, 200),
        Size = (0.2f, 0.5f),
        Spin = (-120, 120),
        Shape = EmitterShape.Box,
        EmitterSize = new(2, 2.4f),
        SizeOverLife = new(new(0, 0.2f), new(0.2f, 1), new(1, 0.1f)),
    };

    /// <summary>Air that the propeller leaves behind: so much for each unit of speed.</summary>
    public static ParticleEffect PropellerWind => new()
    {
        Sprites = [Art.Particles.Smoke],
        Colors = [Color.White.WithAlpha(0.55f)],
        Loops = true,
        Rate = 0.7f,
        Life = (0.7f, 1.2f),
        Speed = (2, 4),
        Direction = (170, 190),
        Size = (0.25f, 0.5f),
        SizeOverLife = new(new(0, 0.4f), new(1, 1.3f)),
    };

    /// <summary>
    /// Holds the five burst templates; the two streams are of another type and stay out. A new
    /// burst joins only if it is added by hand, and each read builds the whole list again.
    /// </summary>
    public static IReadOnlyList<ParticleTemplate> Later => [LetterSparkles, RainbowExplosion, Feathers, ShellPieces, PrizeConfetti];
}
