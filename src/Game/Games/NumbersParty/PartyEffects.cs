namespace Activities.NumbersParty;

/// <summary>How things burst at the party.</summary>
internal static class PartyEffects
{
    /// <summary>A whole numeral turns into confetti.</summary>
    public static ParticleTemplate NumeralBurst => Effects.Confetti with
    {
        Effect = Effects.Confetti.Effect with { Burst = 100, Shape = EmitterShape.Box, EmitterSize = new(3.2f, 4.6f), Life = (1, 2) },
    };

    /// <summary>Stars that a numeral throws out with each new stripe.</summary>
    public static ParticleTemplate FillBurst => new(new()
    {
        Sprites = [Art.Particles.StarShaded],
        Duration = 0.1f,
        Burst = 12,
        Life = (0.55f, 0.95f),
        Speed = (2.2f, 4.2f),
        Force = new(0, -3),
        Drag = 2.2f,
        Size = (0.16f, 0.34f),
        Angle = (-25, 25),
        Spin = (-120, 120),
        SizeOverLife = new(new(0, 0.2f), new(0.2f, 1.1f), new(0.6f, 1), new(1, 0)),
        AlphaOverLife = new(new(0, 1), new(1, 1)),
        Shape = EmitterShape.Ring,
        EmitterSize = new(0.35f, 0.35f),
        FliesApart = true,
    });

    /// <summary>A wrapper's own pieces, flying apart.</summary>
    public static ParticleTemplate Pieces(DrawingName burst)
    {
        var drawings = Session.Current.Get<Drawings>();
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
            FliesApart = true, // not across the face of the Wumble in the middle
        });
    }
}
