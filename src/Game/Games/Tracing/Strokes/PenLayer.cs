namespace Activities.Tracing;

/// <summary>One colour of a line.</summary>
/// <param name="Width">Of the pen.</param>
public readonly record struct PenLayer(Color Color, float Width, Vector2 Offset = default);
