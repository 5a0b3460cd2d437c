namespace Activities.Tracing;

/// <summary>The light that stays behind a hand which shows how a stroke is drawn. It runs after the hand and is gone.</summary>
public sealed class WayLight : Renderer
{
    private const float FadeSeconds = 0.6f;
    private const float Step = 0.05f;
    private const float Reach = 1;
    private const float Arrived = 0.99f;
    private const float ArrowDistance = 3;
    private const float ArrowSize = 0.72f;
    private const float ArrowRoom = 0.6f;

    private static readonly PenLayer[] light = [new(Color.Hex("#FFDC6A"), 1.04f), new(Color.Hex("#FFF1BE"), 0.56f)];

    private readonly Sprite arrow = Art.Games.Tracing.WayArrow;
    private PenRenderer pen = null!;
    private float start;
    private float fading;

    public required SplineDraggingObject Wumble { get; init; }

    public required IHintHandController Hand { get; init; }

    public override Rect Bounds => Rect.Everywhere;

    private SplineData Stroke => pen.Strokes[0];

    public static void Add(Node letter, SplineDraggingObject wumble, IHintHandController hand, int order)
    {
        var node = letter.Add("Light");
        var start = wumble.Progress;
        // Below the arrows and the star: half covered, they would be only scraps.
        var pen = node.Add(new PenRenderer { Strokes = [wumble.Spline!], Layers = light, Order = order - 1, Start = start, Shown = start });
        node.Add(new WayLight { pen = pen, start = start, Wumble = wumble, Hand = hand, Order = order });
    }

    protected override void OnLateStep()
    {
        if (Hand.IsAlive)
        {
            Follow(Node.ToLocal(Hand.Place).XY());
            Wumble.Guide = Hand.Place;
            return;
        }
        Wumble.Guide = null;
        if (pen.Shown < Arrived)
        {
            Node.Destroy(); // a finger has come
            return;
        }
        if (fading == 0)
            Wumble.ObjectAnimator.Nod();
        fading += Time.Delta / FadeSeconds;
        pen.Start = Maths.Lerp(start, 1, fading);
        if (fading >= 1)
            Node.Destroy();
    }

    protected override void OnDestroyed() => Wumble.Guide = null;

    protected override void Draw(DrawList list)
    {
        for (var distance = start * Stroke.Length + ArrowDistance; distance < Stroke.Length - ArrowRoom; distance += ArrowDistance)
        {
            var t = distance / Stroke.Length;
            var size = ArrowSize * Math.Clamp(MathF.Min(pen.Shown - t, t - pen.Start) * Stroke.Length / ArrowRoom, 0, 1);
            if (size == 0)
                continue;
            var way = Stroke.DirectionAt(t);
            var place = Matrix3x2.CreateScale(size) * Matrix3x2.CreateRotation(MathF.Atan2(way.Y, way.X)) * Matrix3x2.CreateTranslation(Stroke.At(t));
            list.Quad(arrow.Picture, arrow.Uv, new(-0.5f, -0.5f, 1, 1), place * Node.WorldMatrix, Color.White);
        }
    }

    /// <summary>Not far ahead: where a stroke crosses itself, the nearest place of all could lie far along it. Yet past a corner, which the hand cuts.</summary>
    private void Follow(Vector2 hand)
    {
        var nearest = pen.Shown;
        for (var ahead = Step; ahead <= Reach; ahead += Step)
        {
            var next = MathF.Min(pen.Shown + ahead / Stroke.Length, 1);
            if (Vector2.DistanceSquared(Stroke.At(next), hand) < Vector2.DistanceSquared(Stroke.At(nearest), hand))
                nearest = next;
        }
        pen.Shown = nearest;
    }
}
