namespace Activities.DozoViZeza;

/// <summary>The corners of the heap in a bowl.</summary>
public readonly record struct AnchorPoints(Vector2 TopLeft, Vector2 BottomRight);
