using MVC_PortraitNavigation.Base;

namespace Wumbles.Shell.Onboarding;

/// <summary>Holds on to the card's upper edge and looks over it. It leaves with its card, and watches the finger.</summary>
public sealed class PeekingWumble : Component
{
    private const float HeadHeight = 640;
    private const float DuckDepth = 980;
    private const float Hop = 18; // higher, its arms would leave the paws

    private UiGroup[] parts = [];
    private float restHeight;
    private Tween tween;

    public required SkeletonRenderer Wumble { get; init; }

    public required IReadOnlyList<Node> Paws { get; init; }

    /// <param name="behind">Below the cards.</param>
    /// <param name="front">Above them.</param>
    /// <param name="edge">The middle of the card's upper edge.</param>
    public static PeekingWumble Add(Node behind, Node front, Vector2 edge)
    {
        var (head, headPlace) = AddPart(behind, "Head", edge, deeper: 58);
        var (hands, handsPlace) = AddPart(front, "Hands", edge, deeper: 0);
        var wumble = AddHead(headPlace);
        return wumble.Node.Add(new PeekingWumble { Wumble = wumble, Paws = AddPaws(handsPlace), parts = [head, hands] });
    }

    /// <param name="edge">What it looks over.</param>
    public static SkeletonRenderer AddHead(Node edge)
    {
        var node = edge.AddUi("Wumble", new(500, HeadHeight), new(0, -152), pivot: new(0.5f, 0));
        var wumble = node.Add(new SkeletonRenderer { Figure = WumbleFigure.Get(), Height = HeadHeight, Clip = "IdleStandingFrontal01" });
        node.Add(new WatchesFinger { Wumble = wumble });
        return wumble;
    }

    /// <param name="edge">The same, in front of the card.</param>
    public static List<Node> AddPaws(Node edge)
    {
        var paws = new List<Node>();
        foreach (var x in new[] { -180, 180 })
        {
            var paw = edge.AddUi("Paw", new(132, 100), new(x, -12));
            paw.Add(new UiImage { Sprite = Art.Onboarding.Paw, CatchesTouches = false });
            paws.Add(paw);
        }
        return paws;
    }

    /// <param name="deeper">Where the screen lies, there is less room above the card.</param>
    private static (UiGroup Part, Node Place) AddPart(Node parent, string name, Vector2 edge, float deeper)
    {
        var part = parent.AddUiFill(name).Add(new UiGroup { FadesAsOne = true, BlocksTouches = false });
        var place = part.Node.AddUi("Place", Vector2.Zero, edge);
        LyingLayout.Of(parent).Put(place, 960, OnboardingCards.LyingEdge + deeper, 0, 0).Scaled(0.8125f);
        return (part, place);
    }

    protected override void OnCreated()
    {
        restHeight = Node.Y;
        Duck();
    }

    // While nobody is there, it rests as the clip begins: with its eyes open.
    protected override void OnStep() => Wumble.Speed = Session.Ornaments.AreAsleep && Wumble.Skeleton.Tracks[0] is { ClipTime: < 0.05f } ? 0 : 1;

    /// <summary>Goes with the card that leaves, and comes up behind the next one if it is wanted there.</summary>
    public void Change(bool isWanted, bool toLeft)
    {
        tween.Stop();
        var way = (Session.Screen.Width + BaseView.HideMargin) * (toLeft ? -1 : 1);
        var leave = Motion.Sequence(
            Motion.Of(BaseView.MOVE_DURATION_SECONDS, Ease.OutCirc, share => Shift(way * share, 1 - share * share), this),
            Motion.Call(Duck));
        var peek = Motion.Sequence(
            Motion.Together(Paws[0].ScaleTo(1, 0.22f, Ease.OutBack), Motion.Sequence(Motion.Pause(0.08f), Paws[1].ScaleTo(1, 0.22f, Ease.OutBack))),
            Motion.Call(() => Wumble.IsEnabled = true),
            Node.MoveYTo(restHeight + Hop, 0.3f, Ease.OutCubic),
            Node.MoveYTo(restHeight, 0.15f, Ease.InOutSine));
        tween = (isWanted ? Motion.Sequence(leave, peek) : leave).Play();
    }

    private void Duck()
    {
        Shift(0, 1);
        Node.Y = restHeight - DuckDepth;
        Wumble.IsEnabled = false; // or it would be seen when the next card leaves
        foreach (var paw in Paws)
            paw.Scale = Vector3.Zero;
    }

    private void Shift(float x, float alpha)
    {
        foreach (var part in parts)
            (part.Node.X, part.Alpha) = (x, alpha);
    }
}
