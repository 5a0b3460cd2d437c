namespace Utility;

/// <summary>An effect with its place in the order of drawing.</summary>
public sealed record ParticleTemplate(ParticleEffect Effect, int Order = 100, int Layer = 0, float Scale = 1);
