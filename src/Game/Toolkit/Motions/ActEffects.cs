/*
 * Holds particle templates that are built once and then shared by whoever reads them. Each gives a
 * picture, a range of sizes and one or more colours to Rising or Falling, which differ only in the
 * vertical force they pass on to Make. Make sets all the rest alike, so a change there alters
 * every effect.
 */
namespace Utility;

/// <summary>What comes out of a picture that acts. All are small and soon gone.</summary>
public static class ActEffects
{
    public static ParticleTemplate Steam { get; } = Rising(Art.Particles.Smoke, (0.4f, 0.8f), Color.White.WithAlpha(0.85f));

    public static ParticleTemplate Drops { get; } = Falling(Art.Particles.Drop, (0.2f, 0.34f), Palette.Sky, Palette.SkyLight);

    public static ParticleTemplate Snow { get; } = Falling(Art.Particles.Dot, (0.12f, 0.26f), Color.White);

    public static ParticleTemplate Crumbs { get; } = Falling(Art.Particles.Crumb, (0.14f, 0.28f), Palette.Tangerine, Palette.Sunny);

    public static ParticleTemplate Leaves { get; } = Falling(Art.Particles.Leaf, (0.3f, 0.46f), Palette.Leaf, Palette.Tangerine);

    public static ParticleTemplate Notes { get; } = Rising(Art.Particles.Note, (0.4f, 0.6f), Palette.Plum, Palette.Rose, Palette.Tangerine);

    public static ParticleTemplate Hearts { get; } = Rising(Art.Particles.Heart, (0.24f, 0.44f), Palette.Tomato, Palette.Rose);

    public static ParticleTemplate Bubbles { get; } = Rising(Art.Particles.Bubble, (0.2f, 0.44f), Color.White);

    public static ParticleTemplate Stars { get; } = Rising(Art.Particles.Star, (0.2f, 0.4f), Palette.Sunny, Palette.SunnyLight);

    /// <summary>
    /// A positive force drives them upwards, more weakly than the falling ones are pulled down: 1.5
    /// against 4.
    /// </summary>
    private static ParticleTemplate Rising(DrawingName picture, Span size, params Color[] colors) => Make(picture, size, colors, 1.5f);

    /// <summary>
    /// The negative force pulls downwards. As particles fly apart at the same speeds in both kinds,
    /// its sign and strength alone make these fall.
    /// </summary>
    private static ParticleTemplate Falling(DrawingName picture, Span size, params Color[] colors) => Make(picture, size, colors, -4);

    // From its sides, so that faces and pictures stay in sight.
    private static ParticleTemplate Make(DrawingName picture, Span size, Color[] colors, float force) => new(new()
    {
        Sprites = [picture],
        Colors = colors,
        Duration = 0.5f,
        Burst = 4,
        Rate = 14,
        Life = (0.5f, 0.9f),
        Speed = (0.8f, 2.2f),
        FliesApart = true,
        Force = new(0, force),
        Size = size,
        Angle = (-20, 20),
        Shape = EmitterShape.Ring,
        EmitterSize = new(1.5f, 0.08f),
        Most = 16,
    });
}
