namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>
/// Swings about its root on four bones. Brush, water and warm air change how it wants to lie, scissors how long it is, and dye runs
/// along it from root to tip.
/// </summary>
public sealed class HairLock : Renderer, IUsesPictures
{
    public const float ShortestFringe = 0.65f;
    public const float Shortest = 0.4f;

    private const int Pieces = 40; // with fewer, narrow bends look torn
    private const int Bones = 4;
    private const float CurlSpeed = 4;
    private const float RootInPicture = 12; // pixels
    private const float TipInPicture = 0.35f; // of the length: a cut lock keeps its root and its tip
    private const float DyeSeconds = 0.6f;
    private const float MostSpeed = 900; // degrees a second
    private const float MostBend = 30; // degrees
    private const float BendsPerUnit = 16;

    private static readonly int[] triangles = [.. Enumerable.Range(0, Pieces).SelectMany(static i => (int[])[2 * i, 2 * i + 1, 2 * i + 2, 2 * i + 1, 2 * i + 3, 2 * i + 2])];
    private static readonly Color wetTint = Color.Hex("#D2BFC4");

    private readonly Vertex[] corners = new Vertex[2 * (Pieces + 1)];
    private readonly Vector2[] path = new Vector2[Pieces + 1]; // in pixels of the guest's sheet
    private readonly float[] turns = new float[Bones];
    private readonly float[] speeds = new float[Bones];
    private readonly float[] bends = new float[Bones]; // as a brush has left it
    private Sprite sprite = null!;
    private Sprite? dye;
    private float dyed;
    private float phase;
    private float curl = 1; // share of its shape that is left; with less weight on it, a cut lock soon takes all of it
    private Tween posing;
    private Vector3 latestPlace;
    private Vector2 latestMove;

    public required LockDrawing Drawing { get; init; }

    /// <summary>From 0, a bird's nest, to 1.</summary>
    public float Combed { get; set; }

    /// <summary>Wet hair hangs down, heavy and dark.</summary>
    public float Wet { get; set; }

    /// <summary>How fluffy the dryer has made it.</summary>
    public float Styled { get; set; }

    /// <summary>What is left of its length.</summary>
    public float Length { get; private set; } = 1;

    /// <summary>Off: it keeps its pose, whatever the head does.</summary>
    public bool IsSwinging { get; set; } = true;

    public HairPhysicsSettings Physics { get; set; } = new();

    /// <summary>A name as in the drawings.</summary>
    public string HairColor { get; private set; } = "";

    /// <summary>Lies before this one, which does as it does.</summary>
    public HairLock? Before { get; set; }

    /// <summary>Of foam, from 0 to 1.</summary>
    public float Foam { get; set; }

    /// <summary>Water makes it darker, wherever it lies.</summary>
    public Color Tint => Color.Lerp(Color.White, wetTint, Wet);

    /// <summary>Goes along with it, half way to its tip.</summary>
    public Node Middle { get; private set; } = null!;

    public float LeastLength => Drawing.Layer == HairLayer.Top ? ShortestFringe : Shortest;

    public override Rect Bounds => new(-6, -8, 18, 16); // around the whole head: it is always seen

    public static HairLock Add(Node hair, LockDrawing drawing, string color, int order)
    {
        var node = hair.Add(drawing.Name);
        var strand = node.Add(new HairLock { Drawing = drawing, Order = order, HairColor = color, phase = node.Session.Random.Range(0, MathF.Tau) });
        strand.sprite = strand.Picture(color);
        drawing.Tangled.CopyTo(strand.turns, 0);
        strand.Middle = node.Add("Middle");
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
        curl *= Length / before;
    }

    /// <summary>Wind, a brush or a shake.</summary>
    /// <param name="force">Its direction and strength in the world.</param>
    public void Push(Vector2 force)
    {
        for (var i = 0; i < Bones; i++)
        {
            var (sin, cos) = MathF.SinCos(Direction((i + 0.5f) / Bones) * Maths.DegreesToRadians);
            speeds[i] = Math.Clamp(speeds[i] + (cos * -force.Y - sin * force.X) * (i + 1) / Bones, -MostSpeed, MostSpeed);
        }
    }

    /// <summary>It stays as it was brushed, until the next stroke, water or warm air.</summary>
    /// <param name="share">Where the brush is, from root to tip.</param>
    /// <param name="way">Of the brush, in the world.</param>
    public void Bend(float share, Vector2 way)
    {
        var (sin, cos) = MathF.SinCos(Direction(share) * Maths.DegreesToRadians);
        var bone = Math.Min((int)(share * curl * Bones), Bones - 1);
        bends[bone] = Math.Clamp(bends[bone] - (cos * way.Y + sin * way.X) * BendsPerUnit, -MostBend, MostBend);
    }

    public void Unbend() => Array.Clear(bends);

    /// <param name="seconds">It swings a little further before it lies.</param>
    public void TakePose(HairPose pose, float seconds)
    {
        Unbend();
        (Combed, Styled) = (pose == HairPose.Tangled ? 0 : 1, pose == HairPose.Styled ? 1 : 0);
        float[] before = [.. turns], after = [.. Enumerable.Range(0, Bones).Select(Rest)];
        posing.Stop();
        if (seconds <= 0)
            Turn(1);
        else
            Motion.Of(seconds, Ease.OutBack, Turn, this).Play(ref posing);

        void Turn(float share)
        {
            for (var i = 0; i < Bones; i++)
                turns[i] = Maths.Lerp(before[i], after[i], share);
        }
    }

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
        if (Before is { } front)
        {
            (Combed, Wet, Styled) = (front.Combed, front.Wet, front.Styled);
            Cut(front.Length);
            Dye(front.HairColor);
        }
        SwingAlong();
        if (IsSwinging)
            Swing();
        else
            Array.Clear(speeds);
        curl += (1 - curl) * MathF.Min(1, CurlSpeed * Time.Delta);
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

    private void Swing()
    {
        var (stiffness, damping) = (Maths.Lerp(Physics.Stiffness, 24, Wet), Maths.Lerp(Physics.Damping, 6, Wet));
        for (var i = 0; i < Bones; i++)
        {
            var sway = i == 0 ? 0 : Physics.Sway * (1 - 0.6f * Wet) * MathF.Sin((float)Time.Now * 1.6f + phase + i);
            speeds[i] += ((Rest(i) + sway - turns[i]) * stiffness - speeds[i] * damping) * Time.Delta;
            turns[i] += speeds[i] * Time.Delta;
        }
    }

    // How a bone is turned when nothing moves it.
    private float Rest(int bone)
    {
        var dry = Maths.Lerp(Maths.Lerp(Drawing.Tangled[bone], Drawing.Combed[bone], Combed), Drawing.Styled[bone], Styled) + bends[bone];
        return Maths.Lerp(dry, Drawing.WetStraight[bone], Wet);
    }

    // It stays behind when the head moves.
    private void SwingAlong()
    {
        const float Inertia = 1200;
        var place = Node.WorldPosition;
        var move = latestPlace == default ? default : (place - latestPlace).XY();
        if (move.Length() < 1) // further, the whole scene has been put elsewhere
            Push((latestMove - move) * Inertia);
        (latestPlace, latestMove) = (place, move);
    }

    private void Lie()
    {
        var step = (sprite.Size.X - RootInPicture) * Drawing.Scale * Length / Pieces;
        path[0] = Drawing.Root;
        for (var i = 0; i < Pieces; i++)
        {
            var (sin, cos) = MathF.SinCos(Direction(i / (float)Pieces) * Maths.DegreesToRadians);
            path[i + 1] = path[i] + new Vector2(cos, sin) * step;
        }
        Middle.Position = InUnits(path[Pieces / 2]).WithZ(0);
    }

    private void Paint(DrawList list, Sprite picture, float share)
    {
        var pieces = (int)MathF.Round(Pieces * share);
        if (pieces == 0)
            return;
        var half = picture.Size.Y * Drawing.Scale / 2;
        var tint = Color * Tint;
        var (latestUpper, latestLower) = (path[0], path[0]);
        for (var i = 0; i <= Pieces; i++)
        {
            var along = i / (float)Pieces;
            var (sin, cos) = MathF.SinCos(Direction(along) * Maths.DegreesToRadians);
            var across = new Vector2(-sin, cos) * half;
            var (upperEdge, lowerEdge) = (path[i] - across, path[i] + across);
            if (i > 0)
            {
                // In a narrow bend the inner edge waits; it would look torn if it ran back.
                var forwards = new Vector2(cos, sin);
                if (Vector2.Dot(upperEdge - latestUpper, forwards) < 0)
                    upperEdge = latestUpper;
                if (Vector2.Dot(lowerEdge - latestLower, forwards) < 0)
                    lowerEdge = latestLower;
            }
            (latestUpper, latestLower) = (upperEdge, lowerEdge);
            var (place, tip) = (along * Length, TipInPicture * Length);
            var shown = place < Length - tip ? place * (1 - tip) / (Length - tip) : 1 - (Length - place);
            var u = picture.Uv.X + picture.Uv.Width * (RootInPicture + shown * (picture.Size.X - RootInPicture)) / picture.Size.X;
            var (upper, lower) = Drawing.IsFlipped ? (picture.Uv.Top, picture.Uv.Y) : (picture.Uv.Y, picture.Uv.Top);
            corners[2 * i] = new(InUnits(upperEdge), new(u, upper), uint.MaxValue);
            corners[2 * i + 1] = new(InUnits(lowerEdge), new(u, lower), uint.MaxValue);
        }
        list.Mesh(picture.Picture, corners.AsSpan(0, 2 * (pieces + 1)), triangles.AsSpan(0, 6 * pieces), Node.WorldMatrix, tint);
    }

    // From the middle of one bone to that of the next, so that nothing breaks.
    private float Direction(float along)
    {
        var place = Math.Clamp(along * curl * Bones - 0.5f, 0, Bones - 1);
        var direction = turns[0];
        for (var i = 1; i < Bones; i++)
            direction += turns[i] * Math.Clamp(place - i + 1, 0, 1);
        return direction;
    }

    private static Vector2 InUnits(Vector2 pixels) => new Vector2(pixels.X, -pixels.Y) / Sprite.PixelsPerUnit;

    private Sprite Picture(string color) => new DrawingName($"games/Hairdresser/hair-{Drawing.Picture}-{color}");
}
