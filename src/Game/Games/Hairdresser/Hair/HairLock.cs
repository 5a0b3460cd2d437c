namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Swings about its root, gets heavy when it is wet, can be cut, and takes a new colour from root to tip.</summary>
public sealed class HairLock : Renderer, IUsesPictures
{
    private const int Pieces = 20;
    private const int Bones = 4;
    private const float RootInPicture = 12; // pixels
    private const float CutLength = 0.55f;
    private const float EndOfCutPicture = 0.6f;
    private const float DyeSeconds = 0.6f;
    private const float Sway = 2.5f;

    private static readonly int[] triangles = [.. Enumerable.Range(0, Pieces).SelectMany(static i => (int[])[2 * i, 2 * i + 1, 2 * i + 2, 2 * i + 1, 2 * i + 3, 2 * i + 2])];

    private readonly Vertex[] corners = new Vertex[2 * (Pieces + 1)];
    private readonly float[] turns = new float[Bones];
    private readonly float[] speeds = new float[Bones];
    private Sprite sprite = null!;
    private Sprite? dye;
    private float dyed;
    private float length = 1;
    private float phase;

    public required LockDrawing Drawing { get; init; }

    public HairPose Pose { get; set; }

    public bool IsWet { get; set; }

    public bool IsCut => length < 1;

    public override Rect Bounds => new(-6, -8, 18, 16); // around the whole head: it is always seen

    /// <summary>Where a tool meets it, on the guest's node.</summary>
    public Vector3 Handle => Walk(Drawing.Combed, 0.55f);

    public static HairLock Add(Node hair, LockDrawing drawing, string color, int order)
    {
        var node = hair.Add(drawing.Name);
        var strand = node.Add(new HairLock { Drawing = drawing, Order = order, phase = node.Session.Random.Range(0, MathF.Tau) });
        strand.sprite = strand.Picture(color);
        drawing.Turns(HairPose.Tangled).CopyTo(strand.turns, 0);
        return strand;
    }

    public void Dye(string color)
    {
        if (dye != null)
            sprite = dye;
        dye = Picture(color);
        dyed = 0;
    }

    public void Cut() => length = CutLength;

    /// <summary>A tool has touched it.</summary>
    public void Push(float strength)
    {
        for (var i = 1; i < Bones; i++)
            speeds[i] += strength * i;
    }

    public void ListPictures(PictureNeeds needs) => needs.Add(sprite, Node.WorldScale.X);

    protected override void OnStep()
    {
        var wanted = Drawing.Turns(Pose);
        var (stiffness, damping) = IsWet ? (22f, 7f) : (46f, 5f);
        for (var i = 0; i < Bones; i++)
        {
            var sway = i == 0 ? 0 : Sway * (IsWet ? 0.4f : 1) * MathF.Sin((float)Time.Now * 1.6f + phase + i);
            speeds[i] += ((wanted[i] + sway - turns[i]) * stiffness - speeds[i] * damping) * Time.Delta;
            turns[i] += speeds[i] * Time.Delta;
        }
        if (dye != null && dyed < 1)
            dyed = MathF.Min(1, dyed + Time.Delta / DyeSeconds);
    }

    protected override void Draw(DrawList list)
    {
        Paint(list, sprite, 1);
        if (dye != null)
            Paint(list, dye, dyed);
    }

    private void Paint(DrawList list, Sprite picture, float share)
    {
        var pieces = (int)MathF.Round(Pieces * share);
        if (pieces == 0)
            return;
        var half = picture.Size.Y * Drawing.Scale / 2;
        var step = (picture.Size.X - RootInPicture) * Drawing.Scale * length / Pieces;
        var place = Drawing.Root;
        for (var i = 0; i <= Pieces; i++)
        {
            var along = i / (float)Pieces;
            var (sin, cos) = MathF.SinCos(Direction(turns, along) * Maths.DegreesToRadians);
            var across = new Vector2(-sin, cos) * half;
            // A cut lock keeps its root and its tip.
            var shown = length == 1 ? along : along < EndOfCutPicture ? along * length : 1 - (1 - along) * length;
            var u = picture.Uv.X + picture.Uv.Width * (RootInPicture + shown * (picture.Size.X - RootInPicture)) / picture.Size.X;
            var (upper, lower) = Drawing.IsFlipped ? (picture.Uv.Top, picture.Uv.Y) : (picture.Uv.Y, picture.Uv.Top);
            corners[2 * i] = new(InUnits(place - across), new(u, upper), uint.MaxValue);
            corners[2 * i + 1] = new(InUnits(place + across), new(u, lower), uint.MaxValue);
            place += new Vector2(cos, sin) * step;
        }
        list.Mesh(picture.Picture, corners.AsSpan(0, 2 * (pieces + 1)), triangles.AsSpan(0, 6 * pieces), Node.WorldMatrix, Color);
    }

    // From the middle of one bone to that of the next, so that nothing breaks.
    private static float Direction(ReadOnlySpan<float> turns, float along)
    {
        var place = Math.Clamp(along * Bones - 0.5f, 0, Bones - 1);
        var direction = turns[0];
        for (var i = 1; i < Bones; i++)
            direction += turns[i] * Math.Clamp(place - i + 1, 0, 1);
        return direction;
    }

    private Vector3 Walk(float[] pose, float share)
    {
        var place = Drawing.Root;
        for (var i = 0; i < Pieces * share; i++)
        {
            var (sin, cos) = MathF.SinCos(Direction(pose, i / (float)Pieces) * Maths.DegreesToRadians);
            place += new Vector2(cos, sin) * (sprite.Size.X * Drawing.Scale / Pieces);
        }
        return InUnits(place).WithZ(0);
    }

    private static Vector2 InUnits(Vector2 pixels) => new Vector2(pixels.X, -pixels.Y) / Sprite.PixelsPerUnit;

    private Sprite Picture(string color) => new DrawingName($"games/Hairdresser/hair-{Drawing.Picture}-{color}");
}
