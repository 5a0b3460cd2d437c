/*
 * Describes the burst of sparks for linked boxes and the thrown remote control: 16 at once,
 * swelling over the first fifth of their life, then shrinking.
 */
namespace Activities.LogicLink;

internal static class LinkEffects
{
    /// <summary>Two boxes clap together.</summary>
    public static ParticleTemplate Connection => new(new()
    {
        Sprites = [Art.Particles.Sparkle, Art.Particles.Star],
        Colors = [Color.White, Palette.SunnyLight, Color.Hex("#FFF6D8")],
        Duration = 0.1f,
        Burst = 16,
        Life = (0.4f, 0.9f),
        Speed = (4, 9),
        Drag = 3,
        Size = (0.35f, 0.9f),
        Spin = (-120, 120),
        SizeOverLife = new(new(0, 0.4f), new(0.2f, 1), new(1, 0.1f)),
    });
}
