/*
 * Draws a hanging hose as a flat ribbon from its own node to Tap. Each Draw follows a quadratic
 * Bézier curve, fills corners with a pair of points per joint and draws the strip once per layer:
 * the wide dark one first, the narrow light one over it.
 */
namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Hangs in a curve between the shower and the counter.</summary>
public sealed class Hose : Renderer
{
    private const int Pieces = 16;
    private const float Slack = 2.4f;

    /// <summary>
    /// Two triangles for each piece, sharing an edge: piece 0 uses corners 0, 1, 2 and 1, 3, 2.
    /// </summary>
    private static readonly int[] triangles = [.. Enumerable.Range(0, Pieces).SelectMany(static i => (int[])[2 * i, 2 * i + 1, 2 * i + 2, 2 * i + 1, 2 * i + 3, 2 * i + 2])];
    private static readonly (float Width, Color Color)[] layers = [(0.3f, Color.Hex("#A3B4D8")), (0.16f, Color.Hex("#D3DFF3"))];

    /// <summary>
    /// 16 pieces have 17 joints with two corners each, so 34.
    /// </summary>
    private readonly Vertex[] corners = new Vertex[2 * (Pieces + 1)];

    /// <summary>Where it comes from; its other end is its own place.</summary>
    public required Node Tap { get; init; }

    public override Rect Bounds => Rect.Everywhere;

    protected override void Draw(DrawList list)
    {
        var (from, to) = (Node.WorldPosition.XY(), Tap.WorldPosition.XY());
        // This is the control point, and the curve sags only half as far: with both ends at height
        // 5 it lies at 2.6, and the hose reaches down to 3.8.
        var middle = new Vector2((from.X + to.X) / 2, MathF.Min(from.Y, to.Y) - Slack);
        foreach (var (width, color) in layers)
        {
            for (var i = 0; i <= Pieces; i++)
            {
                var t = i / (float)Pieces;
                var place = Vector2.Lerp(Vector2.Lerp(from, middle, t), Vector2.Lerp(middle, to, t), t);
                var way = Vector2.Normalize(Vector2.Lerp(middle - from, to - middle, t));
                // The direction turned by a right angle, half a width long, so that the ribbon
                // keeps its width along the bend.
                var across = new Vector2(-way.Y, way.X) * width / 2;
                corners[2 * i] = new(place - across, default, uint.MaxValue);
                corners[2 * i + 1] = new(place + across, default, uint.MaxValue);
            }
            list.Mesh(null, corners, triangles, Matrix3x2.Identity, color);
        }
    }
}
