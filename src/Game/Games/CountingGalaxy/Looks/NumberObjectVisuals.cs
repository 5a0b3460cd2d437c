namespace Activities.CountingGalaxy;

/// <param name="NumberLocalOffset">From the middle of the drawing, in world units.</param>
public sealed record NumberObjectVisuals(IReadOnlyList<DrawingName> PossibleSprites, Vector2 NumberLocalOffset, bool EnableCandle = false)
{
    /// <summary>A card with dots is no wider than what carries it.</summary>
    public float DotsScale { get; init; } = 0.66f;
}
