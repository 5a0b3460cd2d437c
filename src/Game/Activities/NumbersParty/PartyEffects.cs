/*
 * Builds particle templates afresh on each use, one by varying the shared confetti and one from
 * the drawing groups of a burst wrapper.
 */
using Utility;

namespace Activities.NumbersParty;

/// <summary>How things burst at the party.</summary>
internal static class PartyEffects
{
    /// <summary>A whole numeral turns into confetti.</summary>
    public static ParticleTemplate NumeralBurst => Effects.Confetti with
    {
        Effect = Effects.Confetti.Effect with { Burst = 100, Shape = EmitterShape.Box, EmitterSize = new(3.2f, 4.6f) },
    };

    /// <summary>A wrapper's own pieces, flying apart.</summary>
    public static ParticleTemplate Pieces(DrawingName burst)
    {
        var drawings = Session.Current.Get<Drawings>();
        // The match is case-sensitive: "piece2" is taken, "Piece2" is not. The burst count follows
        // from this array, so five matching groups give a burst of five and none gives zero.
        Sprite[] pieces = [.. drawings.Groups(burst).Where(group => group.StartsWith("piece", StringComparison.Ordinal)).Select(group => drawings.Sprite(burst, group))];
        return new(new()
        {
            Sprites = pieces,
            Duration = 0.1f,
            Burst = pieces.Length,
            Life = (0.5f, 0.75f),
            Speed = (3, 6),
            Force = new(0, -12),
            Drag = 1,
            Size = (0.6f, 1),
            Angle = (0, 360),
            Spin = (-400, 400),
            Shape = EmitterShape.Ring,
            EmitterSize = new(0.8f, 0.8f),
        });
    }
}
