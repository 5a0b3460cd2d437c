/*
 * Pairs a backdrop with drifting particles and puts both into a scene. For picks the pair by the
 * remainder of the level divided by 3, and Add builds it, leaving out the particle node when there
 * is no Air.
 */
namespace Activities.NumbersParty;

/// <summary>Where the party is held.</summary>
/// <param name="Air">What drifts through it.</param>
public sealed record PartyPlace(DrawingName Background, ParticleEffect? Air = null)
{
    /// <summary>
    /// Below the cake's -5 and the bows' -6, so that whatever drifts stays behind them.
    /// </summary>
    private const int AirOrder = -9;

    /// <summary>White before these pale skies: one would miss them when one counts.</summary>
    public static IReadOnlyList<WumbleSkins> HardToSee { get; } = [WumbleSkins.PolarBear, WumbleSkins.FrostFluff, WumbleSkins.CandyFluff, WumbleSkins.UnicornFluff];

    /// <summary>Another one at each level.</summary>
    public static PartyPlace For(int level) => (level % 3) switch
    {
        1 => new(Art.Games.NumbersParty.BgParty, Streamers),
        2 => new(Art.Games.NumbersParty.BgPartyEvening, Fireflies),
        _ => new(Art.Games.NumbersParty.BgPartyWinter, Snow),
    };

    /// <summary>
    /// Opacity starts and ends at 0, so no piece pops in or out: one that lives 10 seconds fades in
    /// over the first 1.5.
    /// </summary>
    private static ParticleEffect Streamers => new()
    {
        Sprites = Effects.Confetti.Effect.Sprites,
        Loops = true,
        IsOrnament = true,
        Burst = 5,
        Rate = 0.9f,
        Life = (7, 10),
        Speed = (0.4f, 0.8f),
        Direction = (250, 290),
        Size = (0.26f, 0.4f),
        Spin = (-60, 60),
        Flips = (0.2f, 0.5f),
        AlphaOverLife = new(new(0, 0), new(0.15f, 0.8f), new(0.8f, 0.8f), new(1, 0)),
        Shape = EmitterShape.Box,
        EmitterSize = new(24, 8),
    };

    /// <summary>
    /// Directions keep within 15 degrees of 270, narrower than the streamers' 20, so the flakes
    /// fall straighter.
    /// </summary>
    private static ParticleEffect Snow => new()
    {
        Sprites = [Art.Particles.Dot],
        Loops = true,
        IsOrnament = true,
        Burst = 30,
        Rate = 12,
        Life = (5, 8),
        Speed = (0.5f, 1),
        Direction = (255, 285),
        Size = (0.06f, 0.16f),
        AlphaOverLife = new(new(0, 0), new(0.15f, 0.9f), new(0.8f, 0.9f), new(1, 0)),
        Shape = EmitterShape.Box,
        EmitterSize = new(26, 12),
    };

    /// <summary>
    /// Opacity dips to 0.3 at half of the life and rises again, so each light glows twice before it
    /// goes out.
    /// </summary>
    private static ParticleEffect Fireflies => new()
    {
        Sprites = [Art.Particles.Dot],
        Colors = [Color.Hex("#FFF3B8"), Color.Hex("#FFE08A")],
        Loops = true,
        IsOrnament = true,
        Burst = 6,
        Rate = 3,
        Life = (3, 5),
        Speed = (0.2f, 0.5f),
        Size = (0.08f, 0.16f),
        AlphaOverLife = new(new(0, 0), new(0.3f, 1), new(0.5f, 0.3f), new(0.7f, 1), new(1, 0)),
        Shape = EmitterShape.Box,
        EmitterSize = new(26, 6),
    };

    /// <summary>
    /// Expects a scene that has no backdrop yet, as each call adds another set of nodes.
    /// </summary>
    public void Add(Node scene)
    {
        scene.AddBackdrop(Background);
        if (Air != null)
            scene.Add("Air").Add(new ParticleSystem { Effect = Air, Order = AirOrder });
    }
}
