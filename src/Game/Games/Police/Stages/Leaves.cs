using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>The wind has covered the road with leaves, and does so once more: first the broom, then a wind of one's own.</summary>
internal static class Leaves
{
    private const int FirstPile = 54, SecondPile = 36;

    /// <summary>Shares of the road's width, as it comes out from under the leaves.</summary>
    private static readonly float[] widths = [0.35f, 0.65f, 1];

    private static readonly DrawingName[] kinds = [LeafBeechSunny, LeafBeechTangerine, LeafBeechTomato, LeafGinkgoLeaf, LeafGinkgoSunny, LeafMapleSunny, LeafMapleTangerine, LeafMapleTomato, LeafOakSunny, LeafOakTangerine, LeafOakTomato];

    public static void Add(Patrol patrol)
    {
        var park = patrol.Places.Add("Park", BgPark);
        var litter = park.Put(ParkLitter, 960, 540, order: Patrol.Behind);
        var road = park.Add("Road", new(0.04f, 0, 0));
        road.Add(new Backdrop { Sprite = ((Sprite)ParkRoad) with { Pivot = new(964 / 1920f, 0.5f) }, Order = Patrol.Behind, HeightOnly = true });
        road.Scale = new(widths[0], 1, 1);
        var barrow = park.Put(Wheelbarrow, 1600, 1010, 1, Patrol.Behind + 1, new(250, 365));
        var random = patrol.Scene.Session.Random;
        var first = Enumerable.Range(0, FirstPile).Select(i => AddLeaf(i, FirstPile)).ToArray();
        var second = Enumerable.Range(0, SecondPile).Select(i => AddLeaf(i, SecondPile)).ToArray();
        foreach (var leaf in second)
            leaf.Node.Active = false;
        var cleared = 0;
        foreach (var leaf in first)
            leaf.OnTargetCompleted += _ => Reveal(++cleared / (float)FirstPile);

        var broom = park.Put(Broom, 1480, 420, 0.9f, Patrol.Tool, new(150, 660), 30);
        broom.Add(new BoxCollider { Offset = new(0, 2.6f), Size = new(2.4f, 7) });
        var bristles = broom.Add("Bristles", new(0, 0.3f, 0));
        broom.Add(new ToolFeedback { AudioDuringDragging = "Police/Broom" });
        var sweep = broom.Add(new DraggableObject { Tip = bristles });
        broom.Add(new LeafPusher { Tool = sweep, Reach = bristles.Add(new BoxCollider { Size = new(2, 1.2f), CatchesTouches = false }), Leaves = first });

        var blower = park.Put(LeafBlower, 1560, 520, 0.9f, Patrol.Tool);
        blower.Active = false;
        blower.Add(new BoxCollider { Size = new(5.4f, 3) });
        var wind = blower.Add("Wind", new(-4.4f, -0.4f, 0));
        wind.Add(new ParticleSystem { Effect = Puffs, Order = Patrol.Tool - 1 });
        blower.Add(new ToolFeedback { AudioDuringDragging = "Police/LeafBlower", SeenDuringDragging = wind, Lean = 0.3f });
        var blow = blower.Add(new DraggableObject { Tip = wind });
        blower.Add(new LeafPusher { Tool = blow, Reach = wind.Add(new BoxCollider { Size = new(2.8f, 1.6f), CatchesTouches = false }), Leaves = second, Wind = new(-1, 0.15f) });

        park.Add(new LaterPictures { Effects = [Leaf.Dance] });

        patrol.Script.AddMilestone("Leaves")
            .Behind(patrol.Script.TransitionScreen, Arrive)
            .Do("Leaves", new UseToolAction { DraggableObjects = [sweep], ToolTargets = first })
            .Then(patrol.Praise)
            .Then(() => broom.MoveXTo(broom.X + 14, 0.7f, Ease.InBack).Play(() => broom.Active = false))
            .Then(LetLeavesFall)
            .Then(ObjectAppearAction.Grow(blower))
            .Do("Blower", new UseToolAction { DraggableObjects = [blow], ToolTargets = second })
            .Then(() => blower.MoveXTo(blower.X + 14, 0.7f, Ease.InBack).Play(() => blower.Active = false))
            .Then(Fill)
            .Tell("LeavesDone")
            .IfSkipped(Arrive)
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [litter, broom, blower, .. first.Concat(second).Select(static leaf => leaf.Node)] })
            .IfSkipped(() => road.Scale = Vector3.One);

        void Arrive() => patrol.Places.Enter(park, Props.At(352, 964), 0.98f);

        // The road comes nearer and wider from above to below, and so do the leaves.
        Leaf AddLeaf(int i, int count)
        {
            var near = (i + 0.5f) / count;
            var leaf = park.Put(random.Pick(kinds), 960 + 60 * near + random.Range(-1f, 1) * (70 + 430 * near), 600 + 420 * near, 0.62f + 0.6f * near, Patrol.Thing, angle: random.Range(-70, 70));
            leaf.Add(new CircleCollider { Size = 0.7f, CatchesTouches = false });
            return leaf.Add(new Leaf());
        }

        void Reveal(float share)
        {
            var width = widths[Math.Min((int)(share * widths.Length), widths.Length - 1)];
            if (road.Scale.X < width)
                road.ScaleTo(new Vector3(width, 1, 1), 0.5f, Ease.OutBack).Play();
            if (share >= 1)
                litter.Get<SpriteRenderer>()!.FadeTo(0, 0.5f, Ease.OutSine).Play(() => litter.Active = false);
        }

        void LetLeavesFall()
        {
            foreach (var leaf in second)
                leaf.FallFrom(9, random.Range(0f, 0.7f));
        }

        void Fill()
        {
            Motion.Sequence(barrow.ScaleTo(new Vector3(1.08f, 0.9f, 1), 0.1f, Ease.OutSine), barrow.HopTo(barrow.Position, 0.6f, 0.35f, Ease.Linear), barrow.ScaleTo(1, 0.2f, Ease.OutBack)).Play();
            patrol.Hero.PlayReaction(NPCResponseType.Success);
        }
    }

    private static ParticleEffect Puffs => new()
    {
        Sprites = [AirPuff],
        Colors = [Color.White.WithAlpha(0.8f)],
        Loops = true,
        Rate = 14,
        Life = (0.35f, 0.5f),
        Speed = (6, 9),
        Direction = (172, 188),
        Size = (0.7f, 1.3f),
        Shape = EmitterShape.Box,
        EmitterSize = new(0.4f, 0.5f),
        SizeOverLife = new(new(0, 0.4f), new(1, 1.2f)),
    };
}
