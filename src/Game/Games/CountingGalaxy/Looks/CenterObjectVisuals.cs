namespace Activities.CountingGalaxy;

public sealed record CenterObjectVisuals(CountingGalaxyPartName PartName, DrawingName Drawing, Outline Outline, FaceVisuals Face, DrawingName TrailParticleSprite, Color TrailColor)
{
    /// <summary>Where the drawing's middle lies in that of the figure, which is the same with arms.</summary>
    public Vector2 FigureMiddle { get; init; } = new(256, 396);
}
