namespace Activities.ColorCups;

/// <summary>A colour that can be told apart without seeing colours: each has a shape of its own.</summary>
public sealed record LiquidColor(Color Base, Color Shade, Color Light, DrawingName Shape)
{
    public static IReadOnlyList<LiquidColor> All { get; } =
    [
        Make("#F2604F", "#D3433F", "#FF8E78", Art.Games.Shared.KeyShapeHeart),
        Make("#FFCB3D", "#F0A422", "#FFE486", Art.Games.Shared.KeyShapeStar),
        Make("#58B5F0", "#348DD3", "#9AD8FB", Art.Games.Shared.KeyShapeCircle),
        Make("#8F70D9", "#6C50B8", "#B9A2F0", Art.Games.Shared.KeyShapeTriangle),
        Make("#6FC05B", "#489C4F", "#A2DC80", Art.Games.Shared.KeyShapeSquare),
        Make("#FF9A3C", "#E87722", "#FFBE70", Art.Games.Shared.KeyShapeDiamond),
    ];

    private static LiquidColor Make(string main, string shade, string light, DrawingName shape) => new(Color.Hex(main), Color.Hex(shade), Color.Hex(light), shape);
}
