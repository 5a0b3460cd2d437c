/*
 * Animates the groups of a drawing. Add makes a node for each group, and AddPart sorts it by its
 * name into the lists that OnStep moves. Two clocks run: Now, counted from the last enabling,
 * drives arrivals and hops, while swayed adds up ornament time for swaying and twinkling. For a
 * Wumble, HopInTurn decides whether a hop starts, Move turns the times into a share of it, and
 * Pose turns that share into place, stretch and shadow. A touch only sets the values that the next
 * Move reads.
 */
using Wumbles.Parents;

namespace Wumbles.Shell.Onboarding;

/// <summary>
/// A drawing whose groups move: Wumbles hop onto their hill and then in turn, balloons and confetti sway, sparkles
/// twinkle. Who is touched jumps and giggles.
/// </summary>
public sealed class LivingPicture : Component
{
    private const float HopEvery = 2.6f;
    private const float HopSeconds = 0.55f;
    private const float HopHeight = 62;
    private const float JumpHeight = 110;
    private const float ArrivalWay = 1300;
    private const float ArrivalSeconds = 0.45f;
    private const float ArrivalGap = 0.12f;
    private const float SwaySeconds = 3;
    private const float BalloonSway = 3; // degrees
    private const float ConfettiSway = 16;

    private readonly List<Friend> wumbles = [];
    private readonly List<(Node Node, Vector2 Place, float Angle)> airborne = [];
    private readonly List<UiImage> confetti = [];
    private readonly List<Node> sparkles = [];
    private double start;
    private float swayed; // seconds

    /// <summary>
    /// Subtracted as double and only then cut to float, so that a long session costs no precision.
    /// </summary>
    private float Now => (float)(Session.Clock.Now - start);

    public static LivingPicture Add(Node parent, DrawingName drawing, Vector2 at, float scale)
    {
        var node = parent.AddUi("Picture", Vector2.Zero, at);
        var picture = node.Add(new LivingPicture());
        foreach (var group in node.Session.Get<Drawings>().Groups(drawing))
        {
            if (group != "shadow") // each has one of its own
                picture.AddPart(drawing, group, scale);
        }
        return picture;
    }

    protected override void OnEnabled()
    {
        start = Session.Clock.Now;
        // Puts the last jump so far back that its share is far above 1 and the Wumble stands. With
        // the new start, the arrival plays again on each enabling.
        foreach (var wumble in wumbles)
            (wumble.Jumped, wumble.Hops) = (float.MinValue, 0);
    }

    protected override void OnStep()
    {
        var time = Now;
        swayed += Session.Ornaments.Delta;
        for (var i = 0; i < wumbles.Count; i++)
        {
            // Wumble 0 has its first turn at 1.5 s, as (1.5 + 1.1) / 2.6 = 1, and the next at 4.1
            // s; each further one follows 0.35 s later. The cast cuts towards zero, so a slightly
            // negative value still counts as 0.
            HopInTurn(wumbles[i], time, (int)((time + HopEvery - 1.5f - i * 0.35f) / HopEvery));
            Move(wumbles[i], time - i * ArrivalGap, time);
        }
        for (var i = 0; i < airborne.Count; i++)
        {
            var (thing, place, angle) = airborne[i];
            thing.Angle = angle * MathF.Sin(swayed * MathF.Tau / SwaySeconds + i * 2);
            thing.Position = (place + new Vector2(0, 12 * MathF.Sin(swayed * 1.7f + i * 1.4f))).WithZ(0);
        }
        foreach (var piece in confetti)
            piece.Alpha = Session.Ornaments.Light;
        foreach (var sparkle in sparkles)
            sparkle.Get<UiImage>()!.Alpha = 0.65f + 0.35f * MathF.Sin(swayed * 4);
    }

    // While nobody is there, none begins to hop; who is in the air comes down.
    private void HopInTurn(Friend wumble, float time, int hops)
    {
        if (hops == wumble.Hops)
            return;
        // Noted even if no hop starts, so a missed turn is dropped and not made up for later.
        wumble.Hops = hops;
        if (Session.Ornaments.Light == 1 && time - wumble.Jumped > HopSeconds)
            (wumble.Jumped, wumble.Top) = (time, HopHeight);
    }

    private static void Move(Friend wumble, float sinceArrival, float time)
    {
        var arrived = Math.Clamp(sinceArrival / ArrivalSeconds, 0, 1);
        // The way in is itself one hop of 62; only after it does Jumped count.
        var (share, top) = arrived < 1 ? (arrived, HopHeight) : ((time - wumble.Jumped) / HopSeconds, wumble.Top);
        // OutBack runs past 1 before it settles, so this turns negative for a moment and the
        // Wumble overshoots its place.
        var left = ArrivalWay * (1 - Eases.At(Ease.OutBack, arrived));
        wumble.Pose(new(-left, 0), share, top);
    }

    private void AddPart(DrawingName drawing, string group, float scale)
    {
        var isWumble = group.StartsWith("wumble", StringComparison.Ordinal);
        var isBalloon = group.StartsWith("balloon", StringComparison.Ordinal);
        // A Wumble has its pivot at the feet, so that stretching keeps it on the ground; a balloon
        // swings about a point below its middle.
        var part = Node.AddLayer(drawing, group, scale, new(0.5f, isWumble ? 0 : isBalloon ? 0.3f : 0.5f));
        var place = part.Node.Rect!.Offset;
        if (isWumble)
        {
            var shadow = Node.AddShadow(place + new Vector2(0, 4), new Vector2(0.74f, 0.09f) * part.Node.Rect.Size.X);
            // Added after the Wumble, the shadow takes its index so as to lie beneath it.
            shadow.Index = part.Node.Index;
            part.CatchesTouches = true;
            wumbles.Add(part.Node.Add(new Friend { Picture = this, Place = place, Shadow = shadow }));
        }
        else if (isBalloon)
        {
            airborne.Add((part.Node, place, BalloonSway));
        }
        else if (group.StartsWith("confetti", StringComparison.Ordinal))
        {
            airborne.Add((part.Node, place, ConfettiSway));
            confetti.Add(part);
        }
        else if (group == "sparkles")
        {
            sparkles.Add(part.Node);
        }
    }

    private sealed class Friend : Component, IPressHandler
    {
        private float breathed; // seconds, since it has landed

        public required LivingPicture Picture { get; init; }

        /// <summary>Of the feet.</summary>
        public required Vector2 Place { get; init; }

        public required Node Shadow { get; init; }

        /// <summary>When it last left the ground.</summary>
        public float Jumped { get; set; }

        public float Top { get; set; }

        /// <summary>How often it has been its turn to hop.</summary>
        public int Hops { get; set; }

        public void OnPressed(PointerEvent pointer)
        {
            // A further touch during a high jump is ignored; one during an ordinary hop still
            // starts the higher jump.
            if (Picture.Now - Jumped < HopSeconds && Top == JumpHeight)
                return;
            (Jumped, Top) = (Picture.Now, JumpHeight);
            AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Laugh"));
        }

        /// <summary>Bends, leaps, lands softly.</summary>
        public void Pose(Vector2 aside, float share, float top)
        {
            var isHopping = share < 1;
            // A parabola: a share of 0.25 gives 0.75, 0.5 gives the full 1, and both ends give 0.
            var height = isHopping ? 4 * share * (1 - share) : 0;
            breathed = isHopping ? 0 : breathed + Session.Ornaments.Delta;
            // Positive squashes, negative stretches: 0.04 at take-off and landing, -0.06 at the
            // top. On the ground the sine starts at 3, just short of pi, so breathing sets in at
            // almost 0.
            var bend = isHopping ? 0.05f * MathF.Cos(share * MathF.Tau) - 0.01f : 0.012f * MathF.Sin(3 + breathed * 5.5f);
            Node.Position = (Place + aside + new Vector2(0, height * top)).WithZ(0);
            Node.Scale = new(1 + bend, 1 - bend, 1);
            Shadow.X = Place.X + aside.X;
            Shadow.Get<UiImage>()!.Alpha = 0.2f * (1 - 0.5f * height);
        }
    }
}
