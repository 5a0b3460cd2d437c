namespace Activities.ColorCups;

/// <summary>A colour that can be told apart without seeing colours: each has a shape of its own.</summary>
public sealed record LiquidColor(Color Base, Color Shade, Color Light, DrawingName Shape)
{
    public static IReadOnlyList<LiquidColor> All { get; } =
    [
        new(Palette.Tomato, Palette.TomatoShade, Palette.TomatoLight, Art.Games.Shared.KeyShapeHeart),
        new(Palette.Sunny, Palette.SunnyShade, Palette.SunnyLight, Art.Games.Shared.KeyShapeStar),
        new(Palette.Sky, Palette.SkyShade, Palette.SkyLight, Art.Games.Shared.KeyShapeCircle),
        new(Palette.Plum, Palette.PlumShade, Palette.PlumLight, Art.Games.Shared.KeyShapeTriangle),
        new(Palette.Leaf, Palette.LeafShade, Palette.LeafLight, Art.Games.Shared.KeyShapeSquare),
        new(Palette.Tangerine, Palette.TangerineShade, Palette.TangerineLight, Art.Games.Shared.KeyShapeDiamond),
    ];
}
