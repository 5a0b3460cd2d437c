namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>A strip of hair as one sees it: bent by its bones, as long as scissors have left it, and dyed from root to tip.</summary>
public sealed class HairLock : Renderer, IUsesPictures
{
    public const float ShortestFringe = 0.65f;
    public const float Shortest = 0.4f;

    private const int Pieces = 40; // with fewer, narrow bends look torn
    private const int Rows = 6; // from edge to edge: with one, the outline gets teeth where it bends
    private const float RootInPicture = 12; // pixels
    private const float TipInPicture = 0.35f; // of the length: a cut lock keeps its root and its tip
    private const float DyeSeconds = 0.6f;

    private static readonly int[] triangles = [.. from i in Enumerable.Range(0, Pieces * (Rows + 1)) where i % (Rows + 1) < Rows from corner in (int[])[i, i + 1, i + Rows + 1, i + 1, i + Rows + 2, i + Rows + 1] select corner];
    private static readonly Color wetTint = Color.Hex("#D2BFC4");

    private readonly Vertex[] corners = new Vertex[(Rows + 1) * (Pieces + 1)];
    private readonly Vector2[] path = new Vector2[Pieces + 1]; // in pixels of the guest's sheet
    private readonly Vector2[] ways = new Vector2[Pieces + 1]; // its direction at each of them
    private Sprite sprite = null!;
    private Sprite? dye;
    private float dyed;

    public required LockDrawing Drawing { get; init; }

    public required BonesHolder Bones { get; init; }

    public required HairStripPoseController Poses { get; init; }

    /// <summary>Turns its bones.</summary>
    public required HairStripController Controller { get; init; }

    public required HairStripPhysics Physics { get; init; }

    /// <summary>What is left of its length.</summary>
    public float Length { get; private set; } = 1;

    /// <summary>A name as in the drawings.</summary>
    public string HairColor { get; private set; } = "";

    /// <summary>Of foam, from 0 to 1.</summary>
    public float Foam { get; set; }

    /// <summary>Water makes it darker, wherever it lies.</summary>
    public Color Tint => Color.Lerp(Color.White, wetTint, Poses[HairPose.Wet]);

    /// <summary>Goes along with it, half way to its tip.</summary>
    public Node Middle { get; private set; } = null!;

    public float LeastLength => Drawing.Layer == HairLayer.Top ? ShortestFringe : Shortest;

    public override Rect Bounds => new(-6, -8, 18, 16); // around the whole head: it is always seen

    public static HairLock Add(Node hair, LockDrawing drawing, string color, int order)
    {
        var node = hair.Add(drawing.Name);
        var bones = new BonesHolder();
        var poses = new HairStripPoseController(bones, drawing.Poses);
        var physics = new HairStripPhysics(node, poses);
        var strand = node.Add(new HairLock
        {
            Drawing = drawing,
            Order = order,
            HairColor = color,
            Bones = bones,
            Poses = poses,
            Physics = physics,
            Controller = new(bones, new HairStripToTargetBrusher(poses), new HairStripBrusher { StaysBent = false }, physics),
        });
        strand.sprite = strand.Picture(color);
        strand.Middle = node.Add("Middle");
        poses.AnimateToPose(HairPose.Tangled, 0);
        strand.Controller.StartRotation();
        strand.Lie();
        return strand;
    }

    public void Dye(string color)
    {
        if (color == HairColor)
            return;
        if (dye != null)
            sprite = dye;
        (dye, dyed, HairColor) = (Picture(color), 0, color);
    }

    /// <param name="share">Of its whole length, from the root.</param>
    public void Cut(float share)
    {
        var before = Length;
        Length = Math.Clamp(share, LeastLength, Length);
        Bones.CutOff(Length / before);
    }

    /// <param name="share">Of what is left of it, from the root.</param>
    public HairStripBone BoneAt(float share) => new(this, Math.Min((int)(share * Length * BonesHolder.Count), BonesHolder.Count - 1));

    /// <param name="share">Of what is left of it, from the root.</param>
    /// <returns>A place in the world.</returns>
    public Vector3 PlaceAt(float share) => Node.ToWorld(InUnits(path[(int)(Math.Clamp(share, 0, 1) * Pieces)]).WithZ(0));

    /// <returns>Where it comes nearest to a place in the world, as a share of what is left of it, and how near that is.</returns>
    public (float Share, float Distance) Nearest(Vector3 place)
    {
        var own = Node.ToLocal(place).XY();
        var (nearest, best) = (0, float.PositiveInfinity);
        for (var i = 1; i <= Pieces; i++)
        {
            if (Vector2.DistanceSquared(own, InUnits(path[i])) is var distance && distance < best)
                (nearest, best) = (i, distance);
        }
        return (nearest / (float)Pieces, MathF.Sqrt(best) * Node.WorldScale.Y);
    }

    public void ListPictures(PictureNeeds needs) => needs.Add(sprite, Node.WorldScale.X);

    protected override void OnStep()
    {
        Controller.Rotate();
        Bones.Curl(Time.Delta);
        if (dye != null && dyed < 1)
            dyed = MathF.Min(1, dyed + Time.Delta / DyeSeconds);
        Lie();
    }

    protected override void Draw(DrawList list)
    {
        if (dyed < 1)
            Paint(list, sprite, 1);
        if (dye != null)
            Paint(list, dye, dyed);
    }

    private void Lie()
    {
        var step = (sprite.Size.X - RootInPicture) * Drawing.Scale * Length / Pieces;
        path[0] = Drawing.Root;
        for (var i = 0; i <= Pieces; i++)
        {
            var (sin, cos) = MathF.SinCos(Bones.DirectionAt(i / (float)Pieces) * Maths.DegreesToRadians);
            ways[i] = new(cos, sin);
            if (i < Pieces)
                path[i + 1] = path[i] + ways[i] * step;
        }
        Middle.Position = InUnits(path[Pieces / 2]).WithZ(0);
    }

    private void Paint(DrawList list, Sprite picture, float share)
    {
        var pieces = (int)MathF.Round(Pieces * share);
        if (pieces == 0)
            return;
        var width = picture.Size.Y * Drawing.Scale * Bones.Scale;
        Span<Vector2> latest = stackalloc Vector2[Rows + 1];
        latest.Fill(path[0]);
        for (var i = 0; i <= Pieces; i++)
        {
            var along = i / (float)Pieces;
            var (place, tip) = (along * Length, TipInPicture * Length);
            var shown = place < Length - tip ? place * (1 - tip) / (Length - tip) : 1 - (Length - place);
            var u = picture.Uv.X + picture.Uv.Width * (RootInPicture + shown * (picture.Size.X - RootInPicture)) / picture.Size.X;
            for (var row = 0; row <= Rows; row++)
            {
                var across = row / (float)Rows;
                var corner = path[i] + new Vector2(-ways[i].Y, ways[i].X) * (across - 0.5f) * width;
                if (i == 0 || Vector2.Dot(corner - latest[row], ways[i]) >= 0) // in a narrow bend the inner edge waits; it would look torn if it ran back
                    latest[row] = corner;
                var v = picture.Uv.Y + picture.Uv.Height * (Drawing.IsFlipped ? 1 - across : across);
                corners[i * (Rows + 1) + row] = new(InUnits(latest[row]), new(u, v), uint.MaxValue);
            }
        }
        list.Mesh(picture.Picture, corners.AsSpan(0, (Rows + 1) * (pieces + 1)), triangles.AsSpan(0, 6 * Rows * pieces), Node.WorldMatrix, Color * Tint);
    }

    private static Vector2 InUnits(Vector2 pixels) => new Vector2(pixels.X, -pixels.Y) / Sprite.PixelsPerUnit;

    private Sprite Picture(string color) => new DrawingName($"games/Hairdresser/hair-{Drawing.Picture}-{color}");
}
