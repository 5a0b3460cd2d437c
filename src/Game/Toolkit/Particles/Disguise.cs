namespace Utility;

/// <summary>
/// Never two drawings of one thing: where a figure gives way to another drawing of itself, that happens inside a cloud.
/// </summary>
public static class Disguise
{
    /// <summary>From its first moment until nothing is seen through it.</summary>
    public const float CoverSeconds = 0.14f;

    /// <summary>Change the drawing when it covers.</summary>
    /// <param name="size">Of what is hidden, in world units.</param>
    /// <param name="colors">White without any.</param>
    public static void Begin(Vector3 middle, float size, params IReadOnlyList<Color> colors) => ParticlesPlayer.PlayParticlesSimple(Cloud(size, colors), middle);

    private static ParticleTemplate Cloud(float size, IReadOnlyList<Color> colors) => new(new()
    {
        Sprites = [Art.Particles.Smoke],
        Colors = colors.Count == 0 ? [Color.White] : colors,
        Duration = 0.05f,
        Burst = 22,
        Life = (0.45f, 0.75f),
        Speed = (0.1f * size, 0.5f * size),
        Drag = 5,
        Size = (0.6f * size, 0.8f * size),
        Angle = (-20, 20),
        Shape = EmitterShape.Box,
        EmitterSize = new(0.55f * size, 0.55f * size),
        SizeOverLife = new(new(0, 0.3f), new(0.2f, 1), new(1, 0.9f)),
        AlphaOverLife = new(new(0, 1), new(0.5f, 1), new(1, 0)),
    });
}
