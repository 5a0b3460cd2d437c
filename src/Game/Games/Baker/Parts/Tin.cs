using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>The cake's tin. The baker holds it in both mitts, and walks along when the child pulls it.</summary>
internal sealed class Tin : Component
{
    private const float Reach = 1.4f; // from where it is held; farther away it has left the mitts

    public required WumbleNPCAnimator Baker { get; init; }

    /// <summary>Where it is held, from the baker's feet.</summary>
    public required Vector3 Held { get; set; }

    /// <summary>Where the baker stands, and how far it goes along.</summary>
    public required Span Way { get; init; }

    /// <summary>One for each of its looks, from raw to baked.</summary>
    public required IReadOnlyList<SpriteRenderer> Cakes { get; init; }

    public required Node Inside { get; init; }

    public required Node Mitts { get; init; }

    public required IReadOnlyList<HoldingArm> Arms { get; init; }

    public static Tin Add(Node parent, Bakery bakery, Vector3 place, float scale, Vector3 held, Span way, params IEnumerable<DrawingName> looks)
    {
        var node = parent.Add("Tin", place);
        node.Scale = new(scale);
        node.Put(TinBack, 960, 540, 1, Bakery.Inside, new(260, 50));
        var inside = node.Add("Inside", new(0, -0.4f, 0));
        SpriteRenderer[] cakes = [.. looks.Select(look => inside.Put(look, 960, 540, 1, Bakery.Inside, new(230, 186)).Get<SpriteRenderer>()!)];
        node.Put(TinFront, 960, 540, 1, Bakery.Inside, new(260, 50));
        var mitts = node.Add("Mitts");
        return node.Add(new Tin
        {
            Baker = bakery.Baker,
            Held = held,
            Way = way,
            Cakes = cakes,
            Inside = inside,
            Mitts = mitts,
            Arms = [AddSide(MittGripLeft, new(70, 80), isLeft: true), AddSide(MittGripRight, new(110, 80), isLeft: false)],
        });

        HoldingArm AddSide(DrawingName mitt, Vector2 pivot, bool isLeft)
        {
            var grip = new Vector2(isLeft ? -2.58f : 2.58f, -0.45f);
            mitts.Put(mitt, 960, 540, 1.02f, Bakery.Inside + 2, pivot).Position = grip.WithZ(0);
            return node.Add("Arm").Add(new HoldingArm { Wumble = bakery.Baker.SpineController, Thing = node, Grip = grip + new Vector2(0, 0.3f), IsLeft = isLeft, Order = Bakery.Back });
        }
    }

    protected override void OnLateStep()
    {
        var baker = Baker.Node;
        var way = Math.Clamp(Node.WorldPosition.X, Way.Min, Way.Max) - baker.X;
        if (MathF.Abs(way) > 0.02f && Vector2.Distance(Node.WorldPosition.XY(), (baker.WorldPosition + Held).XY()) < 2 * Reach)
            baker.X += way * 0.2f;
        var isHeld = Vector2.Distance(Node.WorldPosition.XY(), (baker.WorldPosition + Held).XY()) < Reach;
        if (Mitts.Active == isHeld)
            return;
        Mitts.Active = isHeld;
        foreach (var arm in Arms)
            arm.IsEnabled = isHeld;
    }
}
