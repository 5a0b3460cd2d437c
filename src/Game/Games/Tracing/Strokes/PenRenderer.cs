/*
 * Turns strokes into triangles textured with the picture of a pen tip. For each layer, Draw
 * empties the buffers, lets Add append all strokes and sends them off as one mesh, so a higher
 * layer covers a lower one even where strokes cross. Add lays a dot at both ends and at sharp
 * corners, and joins pairs of edge points into bands between them. The corner and triangle buffers
 * are shared by all these methods, and AddQuad works on the corners added last, so the order of
 * the calls matters.
 */
namespace Activities.Tracing;

/// <summary>
/// Draws strokes with a round pen, one colour over the other: all strokes are one shape, as if cast in one piece.
/// </summary>
public sealed class PenRenderer : Renderer, IUsesPictures
{
    private const float Corner = 0.9f; // cosine of the angle from which on a bend is a corner
    private const float Reach = 1; // of the widest pen

    private readonly int[] quad = [0, 1, 2, 1, 3, 2];
    private readonly PenTips tips = Session.Current.Get<PenTips>();
    /// <summary>
    /// Grown by MakeRoom and kept for later draws; only the first cornerCount entries belong to the
    /// current layer.
    /// </summary>
    private Vertex[] corners = new Vertex[512];
    private int[] triangles = new int[1024];
    private int cornerCount;
    private int triangleCount;
    private Rect? bounds;

    public required IReadOnlyList<SplineData> Strokes { get; init; }

    /// <summary>From the lowest to the uppermost.</summary>
    public required IReadOnlyList<PenLayer> Layers { get; init; }

    /// <summary>Small writing.</summary>
    public bool IsFine { get; init; }

    /// <summary>How much of each stroke is drawn.</summary>
    public float Shown { get; set; } = 1;

    private PenTip Tip => IsFine ? tips.Fine : tips.Wide;

    /// <summary>
    /// Taken from the whole strokes, whatever Shown is, and kept after the first read. It needs at
    /// least one stroke, as Aggregate throws on an empty sequence.
    /// </summary>
    public override Rect Bounds => bounds ??= Strokes.Select(stroke => stroke.Bounds).Aggregate((all, next) => all.Union(next)).Grow(Reach);

    public void ListPictures(PictureNeeds needs) => needs.Add(Tip.Sprite);

    protected override void Draw(DrawList list)
    {
        // Without this, the dot at the start of each stroke would still be drawn.
        if (Shown <= 0)
            return;
        for (var i = 0; i < Layers.Count; i++)
        {
            var layer = Layers[i];
            cornerCount = triangleCount = 0;
            for (var stroke = 0; stroke < Strokes.Count; stroke++)
                Add(Strokes[stroke], layer);
            list.Mesh(Tip.Sprite.Picture, corners.AsSpan(0, cornerCount), triangles.AsSpan(0, triangleCount), Node.WorldMatrix, Color * layer.Color);
        }
    }

    private void Add(SplineData stroke, in PenLayer layer)
    {
        var points = stroke.Points;
        var (last, share) = (points.Length - 1, 1f);
        if (Shown < 1)
            last = stroke.StepAfter(Shown, out share);
        // The last piece may be cut: with a share of 0.25 the line ends a quarter of the way from
        // the point before to the last one.
        var end = Vector2.Lerp(points[last - 1], points[last], share);
        var half = layer.Width / 2 * Tip.Room;
        AddDot(points[0] + layer.Offset, half);
        var side = Side(points[0], points[1]);
        AddEdge(points[0] + layer.Offset, side * half);
        for (var i = 1; i < last; i++)
        {
            var place = points[i] + layer.Offset;
            var next = Side(points[i], points[i + 1]);
            // Sides are unit vectors, so this is the cosine of the bend. A bend of 10 degrees
            // gives 0.98 and stays smooth; a right angle gives 0 and gets a round joint. The limit
            // is at about 26 degrees.
            if (Vector2.Dot(side, next) < Corner)
            {
                AddEdge(place, side * half, joins: true);
                AddDot(place, half);
                // Comes after the dot, as the next joining edge makes its band from the last four
                // corners, which must be this edge and its own.
                AddEdge(place, next * half);
            }
            else
            {
                // One edge halfway between both directions serves both pieces. At the sharpest
                // bend that gets here, the line is only about 2.5 percent narrower.
                AddEdge(place, Vector2.Normalize(side + next) * half, joins: true);
            }
            side = next;
        }
        AddEdge(end + layer.Offset, side * half, joins: true);
        AddDot(end + layer.Offset, half);
    }

    private static Vector2 Side(Vector2 from, Vector2 to)
    {
        var way = to - from;
        // A quarter turn to the left: a way along (1, 0) gives (0, 1). Two equal points have no
        // direction, and normalizing zero would give NaN.
        return way == default ? Vector2.UnitY : Vector2.Normalize(new(-way.Y, way.X));
    }

    /// <summary>Across the line.</summary>
    /// <param name="joins">A piece of the line lies between the last edge and this one.</param>
    private void AddEdge(Vector2 place, Vector2 side, bool joins = false)
    {
        MakeRoom();
        // Both points lie on the middle row of the tip's picture, from its left rim to its right,
        // so the band has the same profile across as the dots.
        corners[cornerCount++] = new(place + side, new(0, 0.5f), uint.MaxValue);
        corners[cornerCount++] = new(place - side, new(1, 0.5f), uint.MaxValue);
        if (joins)
            AddQuad(cornerCount - 4);
    }

    private void AddDot(Vector2 place, float half)
    {
        MakeRoom();
        corners[cornerCount++] = new(place + new Vector2(-half, half), new(0, 0), uint.MaxValue);
        corners[cornerCount++] = new(place + new Vector2(half, half), new(1, 0), uint.MaxValue);
        corners[cornerCount++] = new(place + new Vector2(-half, -half), new(0, 1), uint.MaxValue);
        corners[cornerCount++] = new(place + new Vector2(half, -half), new(1, 1), uint.MaxValue);
        AddQuad(cornerCount - 4);
    }

    private void AddQuad(int first)
    {
        // The corners come in two pairs, 0 and 1, then 2 and 3; the two triangles share the
        // diagonal from 1 to 2. Dots and edges both add their corners in this order.
        foreach (var corner in quad)
            triangles[triangleCount++] = first + corner;
    }

    private void MakeRoom()
    {
        // Four corners and six indexes are the most that one call adds, so doubling once is
        // enough. With 510 of 512 corners used, the buffer grows to 1024.
        if (cornerCount + 4 > corners.Length)
            Array.Resize(ref corners, corners.Length * 2);
        if (triangleCount + quad.Length > triangles.Length)
            Array.Resize(ref triangles, triangles.Length * 2);
    }
}
