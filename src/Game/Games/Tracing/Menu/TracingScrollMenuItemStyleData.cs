namespace Activities.Tracing;

/// <param name="FilledParticleColor">Of the glow and the sparkles around what was finished.</param>
public sealed record TracingScrollMenuItemStyleData(TracingScrollMenuItemBackgroundColor BackgroundColor, DrawingName BackgroundBaseSprite, Color FilledParticleColor);
