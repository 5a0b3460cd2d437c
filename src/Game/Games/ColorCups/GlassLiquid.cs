
/*
 * Paints the liquid of one glass from Layers and CurrentFillAmount, which others change while
 * pouring. Draw turns the glass's outline, finds the height at which each band ends and paints
 * from the surface down: each band fills everything beneath its level, and the next one covers the
 * lower part. The shapes come last, on top of all bands. Bands and ellipses both go through Fan,
 * which uses the same two buffers each time. Surface is worked out in Draw, so it is as old as the
 * last drawing.
 */
namespace Activities.ColorCups;

/// <summary>Draws what is in a glass: level bands, however the glass is tilted, each with its colour's shape.</summary>
public sealed class GlassLiquid : Renderer, IUsesPictures
{
    private const int EllipseCorners = 24;
    private const int MostCorners = 32;
    private const float SoftEdge = 0.014f; // about a pixel: triangles have none of their own
    private const float Bulge = 0.07f; // of a band's width
    private const float LineWidth = 0.045f;
    private const float ShapeSize = 0.6f;
    private const float RimSize = 1.25f; // or one would hardly see white on yellow

    /// <summary>
    /// Room for outlines of up to 32 corners, each stored twice: on the outline and on its faded
    /// rim.
    /// </summary>
    private readonly Vertex[] corners = new Vertex[2 * MostCorners];
    /// <summary>
    /// An outline of n corners needs n - 2 triangles inside and 2n for the rim, 9n - 6 numbers in
    /// all: 210 for an ellipse of 24.
    /// </summary>
    private readonly int[] triangles = new int[9 * MostCorners];

    public required int LayersCount { get; init; }

    /// <summary>From the bottom up.</summary>
    public List<LiquidColor> Layers { get; } = [];

    /// <summary>How many layers are seen; between two numbers while it is poured.</summary>
    public float CurrentFillAmount { get; set; }

    /// <summary>The height of the surface above the foot, as the glass stands now.</summary>
    public float Surface { get; private set; }

    public override Rect Bounds => new(-4, -1, 8, 5);

    /// <summary>From 0 to 1.</summary>
    public float FilledFraction => CurrentFillAmount / LayersCount;

    /// <summary>Of all that is inside the glass: above the brim is always some room.</summary>
    public float Share => FilledFraction * GlassShape.Brim;

    public void ListPictures(PictureNeeds needs)
    {
        foreach (var color in LiquidColor.All)
            needs.Add(color.Shape, ShapeSize / 1.6f);
    }

    protected override void Draw(DrawList list)
    {
        // Liquid doesn't turn with its glass: it is drawn upright at the glass's place.
        var upright = Matrix3x2.CreateScale(Node.WorldScale.XY()) * Matrix3x2.CreateTranslation(Node.WorldPosition.XY());
        Span<Vector2> glass = stackalloc Vector2[GlassShape.Corners];
        // Overwritten by each call of Below; what it holds is good only for the band or shape
        // being drawn.
        Span<Vector2> cut = stackalloc Vector2[GlassShape.Corners + 2];
        GlassShape.Turned(Node.WorldAngle, glass);
        // Stands before the return below, so that an empty glass has a surface too.
        Surface = GlassShape.LevelOf(glass, Share);
        if (CurrentFillAmount <= 0.01f)
            return;
        // From the surface down, so that each band bulges over the one beneath it.
        for (var top = (int)MathF.Ceiling(CurrentFillAmount) - 1; top >= 0;)
        {
            var color = Layers[top];
            var bottom = top;
            // Neighbours of one colour become one band. With red, blue, blue and 2.4 seen, blue is
            // drawn up to 2.4 as the surface, then red up to 1.
            while (bottom > 0 && Layers[bottom - 1] == color)
                bottom--;
            var high = GlassShape.LevelOf(glass, MathF.Min(top + 1, CurrentFillAmount) / LayersCount * GlassShape.Brim);
            DrawBelow(list, upright, glass, cut, high, color, isSurface: top + 1 >= CurrentFillAmount);
            top = bottom - 1;
        }
        // A shape appears only when more than 0.6 of its layer is seen: at 2.4 layers 0 and 1 have
        // theirs, and layer 2 gets its own above 2.6.
        for (var layer = 0; layer < CurrentFillAmount - 0.6f; layer++)
            DrawShape(list, upright, glass, cut, layer);
    }

    private void DrawBelow(DrawList list, in Matrix3x2 upright, ReadOnlySpan<Vector2> glass, Span<Vector2> cut, float level, LiquidColor color, bool isSurface)
    {
        var count = GlassShape.Below(glass, level, cut);
        var (left, right) = Edges(cut[..count], level);
        var middle = new Vector2((left + right) / 2, level);
        // Over a width of 2 the ellipse rises 0.14 above the level. Its upper half lies on the
        // band above, which is already drawn.
        var radii = new Vector2((right - left) / 2, (right - left) * Bulge);
        if (!isSurface)
            Ellipse(list, upright, middle + new Vector2(0, -LineWidth), radii, color.Shade.WithAlpha(0.55f));
        Fan(list, upright, cut[..count], color.Base);
        Ellipse(list, upright, middle, radii, isSurface ? color.Light : color.Base);
        // Smaller and half clear, so that a light rim remains around the surface.
        if (isSurface)
            Ellipse(list, upright, middle + new Vector2(0, 0.01f), radii * 0.82f, color.Base.WithAlpha(0.45f));
    }

    private void DrawShape(DrawList list, in Matrix3x2 upright, ReadOnlySpan<Vector2> glass, Span<Vector2> cut, int layer)
    {
        // A little under the middle of the layer: for layer 1 of 4 the share is 1.45 / 4, or
        // 0.3625 of the brim.
        var level = GlassShape.LevelOf(glass, (layer + 0.45f) / LayersCount * GlassShape.Brim);
        var (left, right) = Edges(cut[..GlassShape.Below(glass, level, cut)], level);
        Sprite shape = Layers[layer].Shape;
        // Up to four layers keep the full 0.6; with five it shrinks to 0.52, so that shapes don't
        // crowd each other.
        var size = MathF.Min(ShapeSize, 2.6f / LayersCount);
        var middle = new Vector2((left + right) / 2, level - size * 0.1f);
        // The same picture, larger and in the shade colour, lies behind the white one and shows as
        // its rim.
        list.Quad(shape.Picture, shape.Uv, Rect.Around(middle, new(size * RimSize)), upright, Layers[layer].Shade);
        list.Quad(shape.Picture, shape.Uv, Rect.Around(middle, new(size)), upright, Color.White);
    }

    private static (float Left, float Right) Edges(ReadOnlySpan<Vector2> cut, float level)
    {
        var (left, right) = (float.MaxValue, float.MinValue);
        foreach (var corner in cut)
        {
            // The cut ends at the level, so its highest corners are the two sides. The small
            // margin allows for rounding.
            if (corner.Y > level - 0.02f)
                (left, right) = (MathF.Min(left, corner.X), MathF.Max(right, corner.X));
        }
        // Without any corner near the level, left is still the largest number and right the
        // smallest; zero width is returned instead.
        return left > right ? (0, 0) : (left, right);
    }

    private void Ellipse(DrawList list, in Matrix3x2 matrix, Vector2 middle, Vector2 radii, Color color)
    {
        Span<Vector2> outline = stackalloc Vector2[EllipseCorners];
        for (var i = 0; i < EllipseCorners; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / EllipseCorners);
            outline[i] = middle + new Vector2(cos, sin) * radii;
        }
        Fan(list, matrix, outline, color);
    }

    /// <summary>
    /// The inside is a fan from corner 0, so the outline has to be convex, with its corners in
    /// order around it.
    /// </summary>
    private void Fan(DrawList list, in Matrix3x2 matrix, ReadOnlySpan<Vector2> outline, Color color)
    {
        if (outline.Length < 3)
            return;
        var count = outline.Length;
        var middle = Vector2.Zero;
        foreach (var corner in outline)
            middle += corner / count;
        var used = 0;
        for (var i = 0; i < count; i++)
        {
            var way = outline[i] - middle;
            corners[i] = new(outline[i], default, 0xFFFFFFFF);
            // Pushed outwards from the middle by SoftEdge and fully clear, which fades the edge.
            // Max keeps a corner lying on the middle, as in an ellipse without size, from dividing
            // by zero.
            corners[count + i] = new(outline[i] + way * (SoftEdge / MathF.Max(way.Length(), SoftEdge)), default, 0x00FFFFFF);
            var next = (i + 1) % count;
            // Four corners give 0, 1, 2 and 0, 2, 3; the last two rounds add only rim.
            if (i < count - 2)
                Add(0, i + 1, i + 2);
            Add(i, next, count + next);
            Add(i, count + next, count + i);
        }
        // Only the part filled just now: behind it may lie the rest of a larger outline.
        list.Mesh(null, corners.AsSpan(0, 2 * count), triangles.AsSpan(0, used), matrix, color);

        void Add(int a, int b, int c)
        {
            (triangles[used], triangles[used + 1], triangles[used + 2]) = (a, b, c);
            used += 3;
        }
    }
}
