/*
 * Builds an egg from four drawings lying on each other and gets it to the bowl in two ways. Open
 * hops it there and drops the yolk; OnBrought lets a finger carry it, and only reports a release
 * over the bowl, so opening is up to the callback. Released elsewhere, it flies home. While it is
 * away from its place its drawings are sorted as a tool, and isOpen keeps later touches from
 * moving it.
 */
using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Cracks a little with each tap, then opens over the bowl. Brought there by hand, it opens at once.</summary>
public sealed class Egg : Component
{
    private const float CarriedFrom = 0.4f; // of a finger's way; less is a tap that slips
    private const float HomeSeconds = 0.4f;

    private static readonly float overBowl = Props.At(0, 280).Y;
    private static readonly Vector2 foot = new(130, 200); // in its drawings

    private readonly AudioPlayerFunctionality cracking = "Baker/Egg";
    private readonly ObjectMovementFunctionality flight = new();
    private Vector3 home;
    private Vector2 start;
    private bool isCarried;
    private bool isOpen;

    public required TapToChangeObject Looks { get; init; }

    public required Collider Bowl { get; init; }

    public static Egg Add(Node room, float x, Collider bowl)
    {
        var node = room.Add("Egg", Props.At(x, 888));
        node.Scale = new(0.44f);
        node.Add(new BoxCollider { Size = new(2.8f, 5), Offset = new(0, 0.6f) }); // up to the next one
        // From whole to open. Open takes the last two as the cracked and the opened look, so the
        // order matters.
        Node[] looks = [AddLook(Egg1Whole, foot), AddLook(Egg1Knocked, foot), AddLook(Egg2Cracked, foot), AddLook(Egg3Open, null)];
        node.Add(new SpriteRendererOutlineCreator());
        return node.Add(new Egg { Looks = new(node.Add(new InteractionDetector()), looks), Bowl = bowl });

        Node AddLook(DrawingName drawing, Vector2? pivot)
        {
            var look = node.Put(drawing, 960, 540, order: Bakery.Inside, pivot: pivot);
            // Undoes the place that Put was given: all looks share the egg's own origin, and only
            // their pivots set them apart.
            look.Position = default;
            return look;
        }
    }

    /// <summary>Over the place in the bowl that its yolk has.</summary>
    public void Open(Node yolk, Action landed)
    {
        var over = yolk.WorldPosition with { Y = overBowl };
        (isOpen, isCarried) = (true, false);
        // A flight home that is still under way would pull against the hop.
        flight.StopMovement();
        var (cracked, open) = (Looks.ObjectsToActivate[^2], Looks.ObjectsToActivate[^1]);
        (cracked.Active, open.Active) = (true, false); // until it is there
        DrawAt(Bakery.Tool);
        var vanishing = new ObjectDisappearAnimationFunctionality { TargetObject = Node, DisappearTime = 0.25f };
        // The shell arrives after 0.5 seconds and opens, the yolk lands at about 0.8, and the
        // shell starts to vanish at 0.95, when the yolk is already down.
        Motion.Sequence(
            Motion.Together(Node.HopTo(over, 1.5f, 0.5f, Ease.OutSine), Node.ScaleTo(0.7f, 0.5f, Ease.OutSine), Node.TurnTo(0, 0.2f, Ease.OutSine)),
            Motion.Call(() =>
            {
                (cracked.Active, open.Active) = (false, true);
                cracking.Play();
                Drop(yolk, landed);
            }),
            Motion.Pause(0.45f)).Play(vanishing.PlayAnimation);
    }

    /// <param name="brought">A child has carried it to the bowl.</param>
    public void OnBrought(Action brought)
    {
        var detector = Looks.InteractionDetector;
        detector.OnTouchDown += (_, place) => (start, isCarried) = (place, false);
        detector.OnTouchMove += (_, place) => Carry(place - start);
        detector.OnTouchUp += (_, place) =>
        {
            // A tap that was no carrying ends here, and so does the release after Open, which
            // clears isCarried.
            if (!isCarried)
                return;
            isCarried = false;
            // The egg keeps its distance from the finger that took hold of it, so either of the
            // two may be over the bowl.
            if (Bowl.IsUnder(place) || Bowl.IsUnder(Node.WorldPosition.XY()))
                brought();
            else
                flight.MoveToPosition(Node, home, HomeSeconds, Ease.OutSine);
        };
    }

    protected override void OnCreated()
    {
        home = Node.WorldPosition;
        flight.OnCompleted += () => DrawAt(Bakery.Inside); // behind the front of its box
    }

    private void Carry(Vector2 way)
    {
        // The threshold only counts until carrying has begun: a way of 0.3 does nothing, 0.5 picks
        // the egg up, and back at 0.3 it still follows.
        if (isOpen || !isCarried && way.Length() < CarriedFrom)
            return;
        isCarried = true;
        DrawAt(Bakery.Tool);
        flight.StopMovement();
        // Reckoned from home with the whole way since the touch, not added step by step, so
        // nothing piles up.
        Node.WorldPosition = home + way.WithZ(0);
    }

    private static void Drop(Node yolk, Action landed)
    {
        // Read before the yolk is moved, as the fall and the squash both have to end at these
        // values.
        var (place, size) = (yolk.Position, yolk.Scale);
        yolk.Active = true;
        yolk.Position = place with { Y = 1.4f };
        Motion.Sequence(
            yolk.MoveTo(place, 0.3f, Ease.InQuad),
            Motion.Call(landed),
            yolk.ScaleTo(size * new Vector3(1.2f, 0.8f, 1), 0.08f, Ease.OutSine),
            yolk.ScaleTo(size, 0.25f, Ease.OutBack)).Play();
    }

    private void DrawAt(int order)
    {
        // Hidden looks too, so the one that is shown next is already sorted like the others.
        foreach (var look in Looks.ObjectsToActivate)
            look.Get<SpriteRenderer>()!.Order = order;
    }
}
