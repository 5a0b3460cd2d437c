namespace Utility;

/// <summary>An effect with its place in the order of drawing.</summary>
public sealed record ParticleTemplate(ParticleEffect Effect, int Order = 100, int Layer = 0, float Scale = 1)
{
    /// <summary>Made for a canvas: its units there are virtual pixels.</summary>
    public bool IsInPixels { get; private init; }

    /// <summary>The same effect on a canvas.</summary>
    public ParticleTemplate OnCanvas() => IsInPixels ? this : this with { Scale = Scale * Sprite.PixelsPerUnit, IsInPixels = true };
}
