namespace Activities;

public static class LevelWheelEffects
{
    /// <summary>Around an entry that was finished, in virtual pixels.</summary>
    /// <param name="reach">From its middle.</param>
    public static ParticleEffect Sparkles(Vector2 reach) => new()
    {
        Sprites = [Art.Particles.Sparkle],
        Loops = true,
        Rate = 8,
        Life = (0.6f, 1.1f),
        Speed = (0, 12),
        Size = (30, 64),
        Spin = (-40, 40),
        Shape = EmitterShape.Ring,
        EmitterSize = reach,
        MovesAlong = true,
        SizeOverLife = new(new(0, 0), new(0.5f, 1), new(1, 0)),
    };
}
