/*
 * Describes the particle bursts of the town as plain data; nothing is played here. Each property
 * builds a new ParticleEffect whenever it is read. Most start from Falls, for things that drop
 * quickly, from Gift, which is Falls with a fixed count and direction, or from Drifts, for light
 * things that sink slowly; a with expression then replaces single values. Later gathers the bursts
 * as templates, so a new one has to be entered there as well.
 */
namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Bursts that belong to single places and things.</summary>
public static class TownEffects
{
    public static ParticleEffect Fruits => Falls([Art.Foods.Apple, Art.Foods.Orange, Art.Foods.Pear, Art.Foods.Grapes], 7, speed: (4, 6.5f), new(1.3f, 0.1f)) with { Direction = (65, 115) };

    /// <summary>
    /// With no speed of their own, only the Force in Falls moves them: they drop from a box 0.7
    /// wide and 0.4 high.
    /// </summary>
    public static ParticleEffect Apples => Falls([Art.Foods.Apple], 4, speed: 0, new(0.7f, 0.4f));

    public static ParticleEffect Leaves => Drifts([Art.Particles.Leaf], [Palette.Leaf, Palette.LeafLight]);

    public static ParticleEffect Petals => Drifts([Art.Particles.Heart], [Palette.RoseLight, Color.White]);

    public static ParticleEffect Snow => Drifts([Art.Particles.Dot], [Color.White]);

    /// <summary>
    /// Size and Direction replace what Falls gives, so these are smaller than its other pieces and
    /// spread only 20 to either side of 90.
    /// </summary>
    public static ParticleEffect Letters => Falls([Art.Particles.Heart], 5, speed: (2.5f, 4.5f), new(0.2f, 0.1f)) with { Direction = (70, 110), Colors = [Palette.Tomato, Palette.Rose], Size = (0.25f, 0.4f) };

    public static ParticleEffect Milk => Gift(Art.Foods.Egg, Art.Foods.Milk, Art.Foods.Cheese);

    public static ParticleEffect Lessons => Gift(Art.Particles.Note, Art.Particles.Star) with { Colors = [Palette.Tomato, Palette.Lagoon, Palette.Sunny] };

    public static ParticleEffect Water => Gift(Art.Particles.Drop) with { Colors = [Palette.Sky] };

    public static ParticleEffect Stars => Gift(Art.Particles.Star) with { Colors = [Palette.Sunny] };

    public static ParticleEffect Hearts => Gift(Art.Particles.Heart) with { Colors = [Palette.Tomato, Palette.Rose] };

    public static ParticleEffect Buns => Gift(Art.Foods.Bread, Art.Foods.Croissant);

    public static ParticleEffect Curls => Gift(Art.Particles.ConfettiCurlLagoon, Art.Particles.ConfettiCurlTomato);

    public static ParticleEffect Toys => Gift(Art.ItemRocket, Art.ItemStar, Art.Particles.ConfettiHeartTomato);

    public static ParticleEffect Juice => Gift(Art.Foods.Orange, Art.Foods.LemonSlice, Art.Foods.Strawberry);

    public static ParticleEffect Shopping => Gift(Art.Foods.Carrot, Art.Foods.Milk, Art.Foods.Bread);

    /// <summary>
    /// A single picture that stays where it is. It grows from nothing to 1.6 within 0.3 of its
    /// life, which is 0.15 seconds, and then slowly on to 1.76.
    /// </summary>
    public static ParticleEffect Splash => new()
    {
        Sprites = [Art.Games.Sandbox.Splash],
        Duration = 0.1f,
        Burst = 1,
        Life = 0.5f,
        Speed = 0,
        Size = 1.6f,
        SizeOverLife = new(new(0, 0), new(0.3f, 1), new(1, 1.1f)),
    };

    /// <summary>
    /// Loops, so it doesn't end by itself as the bursts do, and it is the one effect here that
    /// Later leaves out. At 1.6 a second, each living about 2 seconds, some three puffs are seen at
    /// once.
    /// </summary>
    public static ParticleEffect Steam => new()
    {
        Sprites = [Art.Particles.Smoke],
        Colors = [Color.White.WithAlpha(0.6f)],
        IsOrnament = true,
        Loops = true,
        Rate = 1.6f,
        Life = (1.6f, 2.4f),
        Speed = (0.4f, 0.7f),
        Direction = (75, 105),
        Size = (0.3f, 0.5f),
        SizeOverLife = new(new(0, 0.4f), new(1, 1.4f)),
        Shape = EmitterShape.Box,
        EmitterSize = new(1.2f, 0.1f),
    };

    /// <summary>
    /// Puffs come over 1.6 seconds at 14 a second, about 22 in all; the last are gone after some
    /// 3.1 seconds.
    /// </summary>
    public static ParticleEffect Smoke => new()
    {
        Sprites = [Art.Particles.Smoke],
        Duration = 1.6f,
        Rate = 14,
        Life = (0.8f, 1.5f),
        Speed = (1, 2.4f),
        Direction = (-15, 195),
        Drag = 2,
        Size = (0.5f, 1),
        SizeOverLife = new(new(0, 0.4f), new(1, 1.3f)),
    };

    /// <summary>
    /// About three stars, 0.9 * 3.4. Their directions differ by 12 at most, so they fly nearly side
    /// by side.
    /// </summary>
    public static ParticleEffect FallingStar => new()
    {
        Sprites = [Art.Particles.Star],
        Colors = [Palette.Sunny],
        Duration = 0.9f,
        Rate = 3.4f,
        Life = (0.9f, 1.3f),
        Speed = (5, 7),
        Direction = (200, 212),
        Size = (0.35f, 0.6f),
        Spin = (120, 260),
        Shape = EmitterShape.Box,
        EmitterSize = new(2, 0.6f),
    };

    /// <summary>
    /// Four pieces in all, however many sprites are given. Whoever adds Colors does so by another
    /// with on top of this one.
    /// </summary>
    private static ParticleEffect Gift(params IReadOnlyList<Sprite> sprites) => Falls(sprites, 4, speed: (4.5f, 6.5f), new(0.4f, 0.1f)) with { Direction = (65, 115), Size = (0.5f, 0.62f) };

    /// <summary>
    /// The count comes out as one burst, and the last piece is gone after about 1.2 seconds. As a
    /// Span, speed takes a pair or a single number, such as the 0 of Apples.
    /// </summary>
    private static ParticleEffect Falls(IReadOnlyList<Sprite> sprites, int count, Span speed, Vector2 area) => new()
    {
        Sprites = sprites,
        Duration = 0.1f,
        Burst = count,
        Life = (0.8f, 1.1f),
        Speed = speed,
        Force = new(0, -10),
        Size = (0.36f, 0.46f),
        Spin = (-160, 160),
        Shape = EmitterShape.Box,
        EmitterSize = area,
    };

    /// <summary>
    /// The pull is 1.2 instead of the 10 in Falls and the life is longer, so the twelve small
    /// pieces float rather than drop.
    /// </summary>
    private static ParticleEffect Drifts(IReadOnlyList<Sprite> sprites, IReadOnlyList<Color> colors) => new()
    {
        Sprites = sprites,
        Colors = colors,
        Duration = 0.3f,
        Burst = 12,
        Life = (1, 1.8f),
        Speed = (0.3f, 1),
        Force = new(0, -1.2f),
        Size = (0.14f, 0.26f),
        Spin = (-160, 160),
        Shape = EmitterShape.Box,
        EmitterSize = new(1.4f, 0.9f),
    };

    /// <summary>All that come in mid-game.</summary>
    public static IReadOnlyList<ParticleTemplate> Later => [.. new[] { Fruits, Apples, Leaves, Petals, Snow, Letters, Smoke, FallingStar, Splash, Milk, Lessons, Water, Stars, Hearts, Buns, Curls, Toys, Juice, Shopping }.Select(static effect => new ParticleTemplate(effect))];
}
