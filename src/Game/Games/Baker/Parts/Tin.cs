using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>
/// The cake's tin. The baker holds it in both mitts. The child pulls at an unseen handle, and however far ahead that is, the baker
/// hurries after it with the tin.
/// </summary>
public sealed class Tin : Component
{
    private const float Reach = 1.4f; // from where it is held; farther away it has left the mitts
    private const float Speed = 0.2f; // the share of its way in one step
    private const float RackSpeed = 0.12f;
    private const float GripX = 2.58f;
    private const float GripY = -0.45f;
    private const float Near = 0.1f;
    private const float AtOnce = 0.01f; // no mitt without an arm
    private const float TurnsUntil = 0.25f; // of its way to the rack

    /// <summary>Times its drawing: a round cake comes out of it later.</summary>
    public const float Depth = 1.3f;

    private static readonly Vector3 atRest = new(2.3f, 2, 0); // a mitt, from the baker's feet
    private static readonly Vector3 shoulder = new(1.8f, 3, 0);

    private float onRack; // from 0 in the mitts to 1
    private bool slidesIn;

    public required WumbleNPCAnimator Baker { get; init; }

    /// <summary>Where it is held, from the baker's feet.</summary>
    public required Vector3 Held { get; set; }

    /// <summary>Where the baker stands, and how far it goes along.</summary>
    public required Span Way { get; init; }

    /// <summary>Where it slides from the mitts once the baker has come; none where it is only held.</summary>
    public Vector3? Rack { get; set; }

    /// <summary>What one sees of it. Its own object is the handle.</summary>
    public required Node Seen { get; init; }

    /// <summary>One for each of its looks, from raw to baked.</summary>
    public required IReadOnlyList<SpriteRenderer> Cakes { get; init; }

    public required Node Inside { get; init; }

    public required IReadOnlyList<HoldingArm> Arms { get; init; }

    public static Tin Add(Node parent, Bakery bakery, Vector3 place, float scale, Vector3 held, Span way, params IEnumerable<DrawingName> looks)
    {
        var node = parent.Add("Tin", place);
        node.Scale = new(scale);
        var seen = node.Add("Seen");
        var body = seen.Add("Body");
        body.Scale = new(1, Depth, 1);
        body.Put(TinBack, 960, 540, 1, Bakery.Inside, new(260, 50));
        var inside = body.Add("Inside", new(0, -0.4f, 0));
        SpriteRenderer[] cakes = [.. looks.Select(look => inside.Put(look, 960, 540, 1, Bakery.Inside, new(230, 186)).Get<SpriteRenderer>()!)];
        body.Put(TinFront, 960, 540, 1, Bakery.Inside, new(260, 50));
        return node.Add(new Tin
        {
            Baker = bakery.Baker,
            Held = held,
            Seen = seen,
            Way = way,
            Cakes = cakes,
            Inside = inside,
            Arms = [AddSide(MittGripLeft, new(70, 80), isLeft: true), AddSide(MittGripRight, new(110, 80), isLeft: false)],
        });

        HoldingArm AddSide(DrawingName mitt, Vector2 pivot, bool isLeft)
        {
            var hand = seen.Put(mitt, 960, 540, 1.02f, Bakery.Inside + 2, pivot);
            hand.Position = new(isLeft ? -GripX : GripX, GripY, 0);
            return parent.Add("Arm").Add(new HoldingArm { Wumble = bakery.Baker.SpineController, Thing = hand, Grip = new(0, 0.3f), IsLeft = isLeft, IsInMitt = true, ReachSeconds = AtOnce, Order = Bakery.Inside + 1 });
        }
    }

    protected override void OnLateStep()
    {
        if (Rack is { } rack)
            Carry(rack);
        var isHeld = Vector2.Distance(Seen.WorldPosition.XY(), (Baker.WorldPosition + Held).XY()) < Reach;
        Hold(Arms[0], isHeld, -GripX);
        Hold(Arms[1], isHeld || (slidesIn && onRack < 1 - Near), slidesIn ? Maths.Lerp(GripX, -GripX, onRack) : GripX); // the tin slides past it, and it pushes
    }

    /// <summary>The mitt comes from the baker's side, and goes back there.</summary>
    private void Hold(HoldingArm arm, bool isHolding, float x)
    {
        var mitt = arm.Thing;
        if (!isHolding && !mitt.Active)
            return;
        var side = new Vector3(arm.IsLeft ? -1 : 1, 1, 1);
        var rest = Seen.ToLocal(Baker.WorldPosition + atRest * side);
        if (isHolding && !mitt.Active)
            mitt.Position = rest;
        var goal = isHolding ? new Vector3(x, GripY, 0) : rest;
        mitt.Position += (goal - mitt.Position) * (isHolding ? 2 * Speed : Speed);
        // Off the tin's end, its cuff faces the arm.
        var cuff = Baker.WorldPosition + shoulder * side - mitt.WorldPosition;
        mitt.Angle = MathF.Atan2(-cuff.X, cuff.Y) / Maths.DegreesToRadians * (slidesIn ? MathF.Min(onRack / TurnsUntil, 1) : 0);
        mitt.Active = arm.IsEnabled = isHolding || Vector3.Distance(mitt.Position, rest) > 2 * Near;
    }

    private void Carry(Vector3 rack)
    {
        var baker = Baker.Node;
        var goal = onRack > Near ? Way.Max : Math.Clamp(Node.WorldPosition.X, Way.Min, Way.Max);
        baker.X += (goal - baker.X) * Speed;
        var mitts = baker.WorldPosition + Held;
        var isBeyondMiddle = Node.WorldPosition.X > (mitts.X + rack.X) / 2; // it never stays between them
        var canRest = onRack > Near || baker.X > Way.Max - Near; // only on its way in it waits for the baker
        slidesIn = isBeyondMiddle && canRest;
        onRack += ((slidesIn ? 1 : 0) - onRack) * RackSpeed;
        Seen.WorldPosition = Vector3.Lerp(mitts, rack, onRack);
    }
}
