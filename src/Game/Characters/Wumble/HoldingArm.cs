namespace Wumbles.Characters;

/// <summary>
/// A Wumble's arm that holds a thing, in place of its short one. The thing hangs on the arm; while a finger carries it, the
/// arm reaches after it. The thing's own order is one above this.
/// </summary>
public sealed class HoldingArm : Renderer, IUsesPictures
{
    private const int Pieces = 40; // so a long arm is still round where it bends over a paw
    private const float StripLength = 964;
    private const float RestLength = 150;
    private const float Wrist = 46; // from the end of a sleeve to the paw's middle
    private const float Cuff = 26;
    private const float PastFace = 50; // both paws hold what is before the belly, so one takes it from the other
    private const float TurnSeconds = 0.07f;
    private const float HomeSpeed = 11;
    private const float Unseen = 0.2f; // squared: a paw at rest needs no new way for every breath

    private static readonly Vector2 joint = new(56, 60); // in arm.svg, as is the next
    private static readonly Vector2 palm = new(100, 190);
    private static readonly Vector2 light = new(-5, -6); // from the shade to the lit side
    private static readonly Color shadow = Color.Black.WithAlpha(0.13f);
    private static readonly int[] triangles = [.. Enumerable.Range(0, Pieces).SelectMany(static i => (int[])[2 * i, 2 * i + 1, 2 * i + 2, 2 * i + 1, 2 * i + 3, 2 * i + 2])];

    private readonly Vertex[] corners = new Vertex[2 * (Pieces + 1)];
    private readonly Spline bow = new(default, default);
    private Sheet? sheet;
    private WumbleSkins sheetSkin;
    private float reach; // 0: the short arm is back, 1: the paw is on the thing
    private float side = 1; // of the handle, from which the fingers come
    private float nextSide = 1;
    private (Vector2 From, Vector2 To, Spline Way)? latestWay;

    public WumbleWorldSpineController? Wumble { get; init; }

    /// <summary>For a Wumble in a user interface, in place of <see cref="Wumble"/> and together with its <see cref="Look"/>.</summary>
    public SkeletonRenderer Figure { get => field ?? Wumble!.SkeletonAnimation; init; }

    /// <summary>In a user interface the fingers need an object of their own, after the thing. Otherwise their order is enough.</summary>
    public Node? FingersNode { get; init; }

    public required Node Thing { get; init; }

    /// <summary>Where the paw closes over the thing, in its units.</summary>
    public Vector2 Grip { get; set; }

    /// <summary>How the handle lies in the thing's drawing: 0 is upright, 90 lies.</summary>
    public float HandleAngle { get; init; }

    /// <summary>As the viewer sees it.</summary>
    public bool IsLeft { get; init; }

    /// <summary>The paw's place while nobody carries the thing, in the Wumble's drawing. It swings with the arm. None for a paw that only follows.</summary>
    public Vector2? Home { get; init; }

    /// <summary>The thing's angle there.</summary>
    public float HomeAngle { get; init; }

    /// <summary>In degrees: a hammer stays below the face of a Wumble that waves.</summary>
    public float MostSwing { get; init; } = 180;

    /// <summary>In units of the Wumble's drawing. With its paw nearer than that it bends its elbow, which needs room below.</summary>
    public float Shortest { get; init; } = RestLength;

    /// <summary>In units of the Wumble's drawing. Farther away the paw lets go.</summary>
    public float Longest { get; set; } = 620;

    /// <summary>How far below the short arm's joint a long one begins, in units of the Wumble's drawing, or it would grow out of a cheek.</summary>
    public float BelowCheek { get; init; }

    /// <summary>From the short arm to the closed paw.</summary>
    public float ReachSeconds { get; init; } = 0.16f;

    /// <summary>A long arm leaves the body sideways, never towards the face, and comes down from above, which hides less.</summary>
    public bool BendsUp { get; init; }

    /// <summary>The fingers come from the Wumble's side: over a bowl's rim, or from above onto food.</summary>
    public bool IsOverEdge { get; set; }

    /// <summary>It rises beside the body and comes down on the thing from above: so it never lies across what the thing is held over.</summary>
    public bool ReachesOver { get; init; }

    /// <summary>
    /// How far below a long arm its shadow falls on a table, in units of the Wumble's drawing; the paw touches the table. None in
    /// the air.
    /// </summary>
    public float ShadowBelow { get; init; }

    public Sleeve? Sleeve { get; init; }

    /// <summary>The paw is inside a mitt, so none is drawn.</summary>
    public bool IsInMitt { get; init; }

    /// <summary>Another fur than the Wumble's own, for an arm whose Wumble isn't seen.</summary>
    public WumbleLook? Look { get; init; }

    /// <summary>A finger or the game moves the thing, and even an arm with a home follows.</summary>
    public bool IsCarried { get; set; }

    /// <summary>The paw opens and goes back to the short arm, which is there again.</summary>
    public bool LetsGo { get; set; }

    public override Rect Bounds => Rect.Everywhere;

    private Sheet Sheet
    {
        get
        {
            var skin = Look?.Skin ?? Wumble!.SkinsSetter!.CurrentSkin;
            if (sheet == null || skin != sheetSkin)
                (sheet, sheetSkin) = (FindSheet(skin), skin);
            return sheet;
        }
    }

    // All that follows is in the units of the Wumble's drawing, y down.
    private Matrix3x2 ToWorld => Figure.DrawingToLocal * Figure.Node.WorldMatrix;

    private Bone Arm => Figure.Skeleton.FindBone(IsLeft ? "arm-left" : "arm-right")!;

    private float Swing => Math.Clamp(MathF.IEEERemainder(Arm.Angle, 360), -MostSwing, MostSwing);

    private float Outward => IsLeft ? -1 : 1;

    /// <summary>A long arm stays at the side, also when the short ones rub the belly.</summary>
    private Vector2 Shoulder => Vector2.Transform(Arm.At + Arm.Move * (1 - reach), Arm.Parent!.Matrix) + new Vector2(0, BelowCheek * reach);

    private Vector2 GripNow => OnThing(default);

    private Vector2 Paw => Vector2.Lerp(OnArm(Arm.At + new Vector2(Outward * 34, 70)), GripNow, Eases.At(Ease.InOutSine, reach));

    public void ListPictures(PictureNeeds needs) =>
        needs.Add(new(Sheet.Picture, Sheet.Picture.RestingSize), new Vector2(ToWorld.M11, ToWorld.M12).Length() * (FingersNode == null ? Sprite.PixelsPerUnit : 1));

    protected override void OnCreated() => (FingersNode ?? Node).Add(new Fingers(this) { Order = Order + 2 });

    protected override void OnEnabled()
    {
        reach = Home == null || IsCarried ? 0 : 1; // what still flies towards it is caught first
        Figure.Skeleton.Posed += HideShortArm;
        Figure.Posed += Hang;
    }

    protected override void OnDisabled()
    {
        var hidShortArm = reach > 0;
        reach = 0;
        Figure.Skeleton.Posed -= HideShortArm;
        Figure.Posed -= Hang;
        if (hidShortArm)
            ShowShortArm();
    }

    protected override void OnLateStep()
    {
        var way = GripNow - Shoulder;
        var isPastFace = (GripNow.X - Figure.Figure.Foot.X) * Outward < -PastFace;
        var isNear = way.Length() < (reach > 0 ? Longest : Longest * 0.85f); // or it would dither at the limit
        var hidShortArm = reach > 0;
        reach = Math.Clamp(reach + (isNear && !isPastFace && !LetsGo ? 1 : -1) * Session.Clock.Delta / ReachSeconds, 0, 1);
        if (hidShortArm && reach == 0)
            ShowShortArm();
        var across = Vector2.Dot(Turned(Vector2.UnitX, HandleTurn()), Vector2.Normalize(way));
        if (MathF.Abs(across) > 0.25f)
            nextSide = MathF.Sign(across) * (IsOverEdge ? -1 : 1);
        side = Math.Clamp(side + nextSide * Session.Clock.Delta / TurnSeconds, -1, 1);
    }

    protected override void Draw(DrawList list)
    {
        if (reach <= 0 || Sheet.Picture.State != PictureState.Ready)
            return;
        var (from, to) = (Shoulder, Paw);
        if (latestWay is not { } latest || Vector2.DistanceSquared(latest.From, from) + Vector2.DistanceSquared(latest.To, to) > Unseen)
            latestWay = latest = (from, to, Way(from, to));
        var way = latest.Way;
        if (ShadowBelow > 0)
            DrawAlong(list, ArmPiece.Arm, way, lit: 0, shadow, ShadowBelow);
        DrawAlong(list, ArmPiece.Arm, way);
        if (Sleeve != null)
            DrawAlong(list, ArmPiece.Sleeve, way);
        DrawPaw(list, ArmPiece.Palm);
    }

    private Sheet FindSheet(WumbleSkins skin) => Session.Get<ArmSheets>().Find(Look ?? WumbleLooks.All.First(look => look.Skin == skin), Sleeve);

    private void HideShortArm(Skeleton skeleton)
    {
        if (reach > 0)
            Arm.Scale = Vector2.Zero;
    }

    /// <summary>In this very picture: its Wumble may have been posed without it already.</summary>
    private void ShowShortArm()
    {
        if (Figure.IsActiveAndEnabled)
            Figure.Skeleton.UpdatePose();
    }

    private void Hang()
    {
        if (IsCarried || Home is not { } home)
            return;
        var share = 1 - MathF.Exp(-HomeSpeed * Session.Clock.Delta);
        Thing.WorldAngle += MathF.IEEERemainder(Figure.Node.WorldAngle + HomeAngle - Swing - Thing.WorldAngle, 360) * share;
        var way = Vector2.Transform(OnArm(home), ToWorld) - Thing.ToWorld(Grip.WithZ(0)).XY();
        Thing.WorldPosition += (way * share).WithZ(0);
    }

    /// <summary>Where a place of the resting drawing is now if it swings with the arm, which may be hidden.</summary>
    private Vector2 OnArm(Vector2 place) => Vector2.Transform(Arm.At + Arm.Move + Turned(place - Arm.At, Swing), Arm.Parent!.Matrix);

    private Vector2 OnThing(Vector2 fromGrip) => Figure.ToDrawing(Thing.ToWorld((Grip + fromGrip).WithZ(0)));

    private float HandleTurn()
    {
        var up = OnThing(Turned(Vector2.UnitY, HandleAngle)) - GripNow;
        return MathF.Atan2(up.X, -up.Y) / Maths.DegreesToRadians;
    }

    /// <summary>From which side the arm comes to its paw.</summary>
    private float ArmTurn()
    {
        var way = Outward * latestWay!.Value.Way.DirectionAt(0.99f);
        return MathF.Atan2(way.Y, way.X) / Maths.DegreesToRadians;
    }

    private static Vector2 Turned(Vector2 way, float angle) => Vector2.Transform(way, Matrix3x2.CreateRotation(angle * Maths.DegreesToRadians));

    /// <summary>Near the body the arm bends its elbow, so that it never looks too short; far away it keeps a little bow.</summary>
    private Spline Way(Vector2 from, Vector2 to)
    {
        if (ReachesOver)
        {
            var span = Vector2.Distance(from, to);
            bow.Move(0, new(from, default, new Vector2(Outward * 0.1f, -0.5f) * span));
            bow.Move(1, new(to, new(0, -0.2f * span - 0.3f * MathF.Abs(to.X - from.X))));
            return bow;
        }
        var way = to - from;
        var length = MathF.Max(way.Length(), 1);
        if (BendsUp)
        {
            var up = MathF.Max(-way.Y, 0); // who reaches high comes from the side as well: straight from above, a near paw would break the arm
            bow.Move(0, new(from, default, new(Outward * 0.42f * length, 0)));
            bow.Move(1, new(to, new(-Outward * up, 0.3f * up - 0.2f * length - 0.3f * MathF.Abs(way.X))));
            return bow;
        }
        var elbow = MathF.Sqrt(MathF.Max(Shortest * Shortest - length * length, 0)) / 2;
        var bend = new Vector2(Outward * 0.5f, 1) * MathF.Max(elbow, 0.1f * length);
        bend -= Vector2.Dot(bend, way) * way / (length * length); // straight where it would bend along itself
        way *= 0.33f;
        bow.Move(0, new(from, default, bend * 4 / 3 + way));
        bow.Move(1, new(to, bend * 4 / 3 - way));
        return bow;
    }

    private void DrawAlong(DrawList list, ArmPiece piece, Spline way)
    {
        for (var lit = 0; lit < 2; lit++)
            DrawAlong(list, piece, way, lit, Color);
    }

    /// <param name="lift">How far it hangs down where the arm is high; at shoulder and paw not at all.</param>
    private void DrawAlong(DrawList list, ArmPiece piece, Spline way, int lit, Color color, float lift = 0)
    {
        var (area, uv) = Find(piece, lit);
        var (start, drawn) = (area.X - joint.X, area.Right - joint.X);
        var (end, cuff) = (MathF.Max(drawn, way.Length - Wrist), Cuff);
        if (piece == ArmPiece.Arm)
        {
            drawn = MathF.Min(way.Length, drawn);
            (end, cuff) = (drawn * MathF.Max(1, way.Length / StripLength), 0); // only the very longest are stretched
        }
        for (var i = 0; i <= Pieces; i++)
        {
            var along = Maths.Lerp(start, end, i / (float)Pieces);
            var direction = way.DirectionAt(Math.Clamp(way.ParameterAt(along), 0.01f, 0.99f));
            var place = way.AtDistance(along) + direction * MathF.Min(along, 0) + light * lit;
            place.Y += lift * Math.Clamp(MathF.Min(along, end - along) / RestLength, 0, 1);
            var across = new Vector2(-direction.Y, direction.X) * area.Height / 2;
            var inDrawing = along < 0 ? along : along > end - cuff ? drawn - end + along : along * (drawn - cuff) / (end - cuff); // neither the round shoulder nor the cuff stretches
            var u = uv.X + uv.Width * (inDrawing - start) / area.Width;
            corners[2 * i] = new(place - across, new(u, uv.Y), uint.MaxValue);
            corners[2 * i + 1] = new(place + across, new(u, uv.Top), uint.MaxValue);
        }
        list.Mesh(Sheet.Picture, corners, triangles, ToWorld, color);
    }

    private void DrawPaw(DrawList list, ArmPiece piece)
    {
        if (reach <= 0 || IsInMitt || Sheet.Picture.State != PictureState.Ready)
            return;
        var open = piece == ArmPiece.Fingers ? 1 - Math.Clamp((reach - 0.7f) / 0.3f, 0, 1) : 0;
        for (var lit = 0; lit < 2; lit++)
        {
            var (area, uv) = Find(piece, lit);
            var place = Matrix3x2.CreateTranslation(new Vector2(open * 26, 0) - palm)
                * Matrix3x2.CreateScale(piece == ArmPiece.Palm ? 1 : side * (1 - 0.3f * open), 1)
                * Matrix3x2.CreateRotation((BendsUp ? ArmTurn() : HandleTurn()) * Maths.DegreesToRadians)
                * Matrix3x2.CreateTranslation(Paw + light * lit);
            list.Quad(Sheet.Picture, new(uv.X, uv.Top, uv.Width, -uv.Height), area, place * ToWorld, Color);
        }
    }

    /// <summary>The shade is drawn first and the lit side over it, towards the light: so it is right at every angle.</summary>
    private (Rect Area, Rect Uv) Find(ArmPiece piece, int lit) => (Sheet.AreaOf((int)piece + 1 - lit), Sheet.UvOf((int)piece + 1 - lit));

    /// <summary>In front of the thing.</summary>
    private sealed class Fingers(HoldingArm arm) : Renderer
    {
        public override Rect Bounds => Rect.Everywhere;

        protected override void Draw(DrawList list) => arm.DrawPaw(list, ArmPiece.Fingers);
    }
}
