namespace Activities.DozoViZeza;

/// <summary>Where a piece lies on the plate.</summary>
/// <param name="Rank">Higher ones lie before lower ones.</param>
public readonly record struct PlatePlace(Vector2 At, float Scale, int Rank);
