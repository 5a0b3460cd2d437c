/*
 * Describes the particles of the tracing game: stars along the way, at the end of a stroke and
 * over a finished letter, and notes for a dancing number. Trail is a bare effect, which
 * TracingFollower puts into a particle system of its own, while the others are templates to be
 * played by ParticlesPlayer.
 */
namespace Activities.Tracing;

/// <summary>
/// The properties build a new object at each read, so two reads don't share an instance.
/// StrokeStars copies the shared Effects.Stars and replaces only burst, colours and sprites;
/// whatever else is changed there shows up here too.
/// </summary>
internal static class TracingEffects
{
    /// <summary>Stars that stay behind on the way.</summary>
    public static ParticleEffect Trail => new()
    {
        Sprites = [Art.Particles.StarShaded],
        Life = (0.5f, 0.9f),
        Speed = (0.6f, 1.6f),
        Force = new(0, -1.5f),
        Drag = 2,
        Size = (0.2f, 0.42f),
        Spin = (-160, 160),
        Shape = EmitterShape.Ring,
        EmitterSize = new(0.5f, 0.5f),
        SizeOverLife = new(new(0, 0.3f), new(0.2f, 1), new(1, 0.4f)),
    };

    /// <summary>A stroke is done.</summary>
    public static ParticleTemplate StrokeStars => Effects.Stars with { Effect = Effects.Stars.Effect with { Burst = 6, Colors = [Color.White], Sprites = [Art.Particles.StarShaded] } };

    /// <summary>Light all over a finished letter.</summary>
    public static ParticleTemplate LetterSparkles => new(new()
    {
        Sprites = [Art.Particles.Sparkle],
        Colors = [Color.White, Palette.Sunny],
        Duration = 0.8f,
        Burst = 6,
        Rate = 16,
        Life = (0.5f, 0.9f),
        Speed = (0.1f, 0.5f),
        Size = (0.3f, 0.8f),
        Spin = (-40, 40),
        Shape = EmitterShape.Box,
        EmitterSize = new(5, 6),
        SizeOverLife = new(new(0, 0.1f), new(0.4f, 1), new(1, 0.1f)),
    });

    /// <summary>Music in the air while a number dances.</summary>
    public static ParticleTemplate Notes => new(new()
    {
        Sprites = [Art.Particles.Note],
        Colors = [Palette.SunnyLight, Palette.LeafLight, Palette.RoseLight, Palette.SkyLight],
        Duration = 3.2f,
        Rate = 5,
        Life = (1.2f, 1.9f),
        Speed = (0.8f, 1.6f),
        Direction = (60, 120),
        Size = (0.5f, 0.9f),
        Angle = (-15, 15),
        Shape = EmitterShape.Ring,
        EmitterSize = new(4.6f, 2.4f),
        SizeOverLife = new(new(0, 0.2f), new(0.2f, 1), new(1, 1)),
    }, Order: 5);
}
