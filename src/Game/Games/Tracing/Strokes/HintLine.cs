namespace Activities.Tracing;

/// <summary>
/// The way ahead: an arrow runs before the Wumble, so that one sees where to go and not only where the stroke ends; dots
/// lead on from there to a star.
/// </summary>
public sealed class HintLine : Renderer, IUsesPictures
{
    /// <summary>Of the Wumble, where there is room.</summary>
    public const float ArrowAhead = 1.9f;

    private const float DotSize = 0.24f;
    private const float StarSize = 1.28f;
    private const float StarRoom = 0.6f;
    private const float WaitingStar = 0.7f; // of its size
    private const float StarBreath = 0.06f;
    private const float BreathSeconds = 1.2f;
    private const float ArrowSize = 1.44f;
    private const float ArrowReach = 0.95f; // of a finger
    private const float ArrowRoom = 1.3f;
    private const float LongEnough = 5; // on shorter strokes arrow and star are smaller, or they hide them
    private const float SmallestSign = 0.65f;
    private const float WumbleRoom = 1.1f;
    private const float DotsBehindArrow = 0.9f;
    private const float CornerRoom = 1.2f; // so near to a corner, the Wumble sends the arrow round it
    private const float SeenBeside = 1.7f; // the Wumble hides what is nearer
    private const float RunStep = 0.1f;
    private const float RunSpeed = 10;
    private const float ArrowNudge = 0.12f;
    private const float NudgeSeconds = 0.8f;
    private const float Turn = 0.3f; // of the way, in which the arrow turns round a corner
    private const float ClearWay = 2.2f; // this much of the dots is as bright as can be
    private const float FarAlpha = 0.4f;
    private const float AppearSeconds = 0.3f;
    private const float AppearDelay = 0.03f;
    private const float SwellSeconds = 0.5f;
    private const float Swell = 0.35f;

    private readonly Sprite dot = Art.Games.Tracing.TraceDot;
    private readonly Sprite arrow = Art.Games.Tracing.WayArrow;
    private readonly Sprite star = Art.Games.Tracing.WayGoal;
    private readonly Sprite glow = Art.Particles.Glow;
    private WayAhead way = null!;
    private float ahead; // of the Wumble is the arrow
    private float seconds;
    private float starSeconds;
    private float invitingSeconds; // of the star
    private float swellSeconds = 2 * SwellSeconds;

    public required SplineData Stroke { get; init; }

    /// <summary>Otherwise there are only dots.</summary>
    public bool ShowsWay { get; init; } = true;

    /// <summary>How far the Wumble has come.</summary>
    public float Reached { get; set; }

    public override Rect Bounds => Rect.Everywhere;

    /// <summary>The arrow's place, in the units of the letter.</summary>
    public Vector2 Next => Stroke.At((Done + ahead) / Stroke.Length);

    private float Done => Reached * Stroke.Length;

    private float SignSize => Math.Clamp(Stroke.Length / LongEnough, SmallestSign, 1);

    /// <summary>Between the Wumble and the star.</summary>
    private float Room => MathF.Max(Stroke.Length - Done - WumbleRoom - StarRoom, 0);

    /// <summary>At a corner the arrow waits for the Wumble, or the finger would cut it. Then it runs on until the Wumble hides it no longer.</summary>
    private float Ahead
    {
        get
        {
            var ahead = MathF.Min(WumbleRoom + Room / 2, ArrowAhead);
            var next = Stroke.CornerAfter(Done + CornerRoom) - Done;
            var isAtCorner = Stroke.CornerAfter(Done) - Done < CornerRoom;
            while (isAtCorner && ahead < next - StarSize && Vector2.Distance(Stroke.At((Done + ahead) / Stroke.Length), Stroke.At(Reached)) < SeenBeside)
                ahead += RunStep;
            return MathF.Min(ahead, next);
        }
    }

    /// <summary>Whoever begins there means to go on from there. A finger on the star, close behind it in a short stroke, has written nothing.</summary>
    public bool IsOnArrow(Vector2 finger) => Room > 0 && Vector2.Distance(Next, finger) < MathF.Min(ArrowReach, Vector2.Distance(Stroke.At(1), finger));

    /// <summary>"This way!"</summary>
    public void Call()
    {
        if (swellSeconds >= 2 * SwellSeconds)
            swellSeconds = 0;
    }

    public void ListPictures(PictureNeeds needs)
    {
        needs.Add(dot);
        if (!ShowsWay)
            return;
        needs.Add(arrow);
        needs.Add(star);
        needs.Add(glow);
    }

    protected override void OnCreated()
    {
        way = new(Stroke);
        ahead = Ahead;
    }

    protected override void OnStep()
    {
        ahead += (Ahead - ahead) * (1 - MathF.Exp(-RunSpeed * Time.Delta));
        seconds += Time.Delta;
        swellSeconds += Time.Delta;
        if (Done >= way.StarSeenFrom)
            starSeconds += Time.Delta;
        if (Done >= way.StarInvitesFrom)
            invitingSeconds += Time.Delta;
    }

    protected override void Draw(DrawList list)
    {
        DrawDots(list);
        if (!ShowsWay)
            return;
        var breath = 1 + StarBreath * MathF.Sin(seconds * MathF.Tau / BreathSeconds);
        var inviting = Maths.Lerp(WaitingStar, 1, Appeared(invitingSeconds));
        Put(list, star, Matrix3x2.CreateScale(StarSize * SignSize * breath * inviting * Appeared(starSeconds)) * Matrix3x2.CreateTranslation(Stroke.At(1)));
        var size = SignSize * MathF.Min(Room / ArrowRoom, 1);
        if (size <= 0)
            return;
        var at = Done + ahead * Appeared(seconds);
        var direction = Stroke.At(at / Stroke.Length) - Stroke.At((at - Turn) / Stroke.Length);
        if (direction == default)
            direction = Stroke.DirectionAt(0);
        var swell = swellSeconds < 2 * SwellSeconds ? MathF.Abs(MathF.Sin(swellSeconds / SwellSeconds * MathF.PI)) : 0;
        var place = Matrix3x2.CreateTranslation(ArrowNudge * size * MathF.Sin(seconds * MathF.Tau / NudgeSeconds), 0)
            * Matrix3x2.CreateRotation(MathF.Atan2(direction.Y, direction.X))
            * Matrix3x2.CreateTranslation(Stroke.At(at / Stroke.Length));
        if (swell > 0)
            Put(list, glow, Matrix3x2.CreateScale(2.2f * ArrowSize) * place, swell);
        Put(list, arrow, Matrix3x2.CreateScale(ArrowSize * size * (1 + Swell * swell)) * place);
    }

    private void DrawDots(DrawList list)
    {
        var (first, end) = ShowsWay ? (ahead + DotsBehindArrow, StarRoom + DotSize) : (0, WayAhead.Spacing);
        var index = 0;
        for (var number = 1; number * WayAhead.Spacing < Stroke.Length - end; number++)
        {
            var distance = number * WayAhead.Spacing;
            var beyond = distance - Done - first;
            if (beyond <= 0)
                continue;
            var seen = ShowsWay ? Math.Clamp((Done - way.SeenFrom(number)) / WayAhead.Spacing, 0, 1) : 1;
            if (seen == 0)
                return;
            var size = DotSize * Appeared(seconds - index++ * AppearDelay) * Math.Clamp(beyond / WayAhead.Spacing, 0, 1) * seen;
            var alpha = Maths.Lerp(1, FarAlpha, Maths.InverseLerp(ClearWay, 2 * ClearWay, beyond));
            Put(list, dot, Matrix3x2.CreateScale(size) * Matrix3x2.CreateTranslation(Stroke.At(distance / Stroke.Length)), alpha);
        }
    }

    private static float Appeared(float time) => Eases.At(Ease.OutBack, Math.Clamp(time / AppearSeconds, 0, 1));

    private void Put(DrawList list, Sprite sprite, Matrix3x2 place, float alpha = 1) =>
        list.Quad(sprite.Picture, sprite.Uv, new(-0.5f, -0.5f, 1, 1), place * Node.WorldMatrix, Color.White.WithAlpha(alpha));
}
