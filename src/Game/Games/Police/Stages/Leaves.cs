using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>The wind has covered the road with leaves, and does so once more: first the broom, then a wind of one's own.</summary>
internal static class Leaves
{
    private const int FirstPile = 44, SecondPile = 36, KindsInPile = 4;

    /// <summary>Shares of the road's width, as it comes out from under the leaves.</summary>
    private static readonly float[] widths = [0.35f, 0.65f, 1];

    private static readonly DrawingName[] kinds = [LeafBeechSunny, LeafBeechTangerine, LeafBeechTomato, LeafGinkgoLeaf, LeafGinkgoSunny, LeafMapleSunny, LeafMapleTangerine, LeafMapleTomato, LeafOakSunny, LeafOakTangerine, LeafOakTomato];

    public static void Add(Patrol patrol)
    {
        var park = patrol.Places.Add("Park", BgPark);
        var litter = park.Put(ParkLitter, 960, 540, order: Patrol.Behind, pivot: new(960, 540)); // it goes on below the screen, too
        var road = park.Add("Road", new(0.04f, 0, 0));
        road.Add(new SpriteRenderer { Sprite = ((Sprite)ParkRoad) with { Pivot = new((964 + 200) / 2320f, 1 - 540 / 1300f) }, Order = Patrol.Behind }); // it goes on below the screen
        road.Scale = new(widths[0], 1, 1);
        var barrow = new Barrow(park, patrol.Hero);
        var random = patrol.Scene.Session.Random;
        var first = AddPile(FirstPile, Reveal);
        var second = AddPile(SecondPile, static _ => { });
        foreach (var leaf in second)
            leaf.Node.Active = false;

        var broom = park.Put(Broom, 1007, 904, 0.74f, Patrol.Tool, new(150, 660), -30);
        broom.Add(new BoxCollider { Offset = new(0, 2.6f), Size = new(2.8f, 7.6f) });
        var bristles = broom.Add("Bristles", new(0, -0.5f, 0));
        broom.Add(new DraggingStartAnimator());
        broom.Add(new DraggableObjectAudioPlayer { AudioDuringDragging = "Police/Broom" });
        var sweep = broom.Add(new DraggableObject { Tip = bristles });
        broom.Add(new HeldByTip());
        broom.Add(new LeafPusher { Tool = sweep, Reach = bristles.Add(new BoxCollider { Size = new(2, 1.1f), CatchesTouches = false }), Leaves = first });

        var blower = park.Put(LeafBlower, 1670, 770, 0.8f, Patrol.Tool);
        blower.Active = false;
        blower.Add(new BoxCollider { Size = new(5.4f, 3) });
        blower.PutShadow(new(0.2f, -1.5f, 0), 4.6f, Patrol.Behind + 1);
        var wind = blower.Add("Wind", new(-4.2f, -0.4f, 0));
        wind.Add(new ParticleSystem { Effect = Puffs, Order = Patrol.Tool - 1 });
        blower.Add(new DraggingStartAnimator { SeenDuringDragging = wind, Lean = 0.3f });
        blower.Add(new DraggableObjectAudioPlayer { AudioDuringDragging = "Police/LeafBlower" });
        var blow = blower.Add(new DraggableObject { Tip = wind });
        blower.Add(new HeldByTip());
        blower.Add(new LeafPusher { Tool = blow, Reach = wind.Add(new BoxCollider { Size = new(2.4f, 1.4f), CatchesTouches = false }), Leaves = second, Wind = new(-1, 0.15f) });

        var isCalling = false;
        AddGround();
        park.Add(new LaterPictures { Effects = [Leaf.Dance] });

        patrol.Script.AddMilestone("Leaves")
            .Behind(patrol.Script.TransitionScreen, Arrive)
            .Do("Leaves", new UseToolAction { DraggableObjects = [sweep], ToolTargets = first })
            .Then(BeProud)
            .Wait(2.6f)
            .Then(() => broom.MoveXTo(broom.X + 14, 0.7f, Ease.InBack).Play(() => broom.Active = false))
            .Then(barrow.BringAway)
            .Wait(2.2f)
            .Then(LetLeavesFall)
            .Wait(0.8f)
            .Then(ObjectAppearAction.Grow(blower))
            .Do("Blower", new UseToolAction { DraggableObjects = [blow], ToolTargets = second })
            .Then(() => blower.MoveXTo(blower.X + 14, 0.7f, Ease.InBack).Play(() => blower.Active = false))
            .Then(BeProud)
            .Wait(1)
            .Tell("LeavesDone")
            .IfSkipped(Arrive)
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [litter, broom, blower, .. first.Concat(second).Select(static leaf => leaf.Node)] })
            .IfSkipped(barrow.Fill)
            .IfSkipped(() => road.Scale = Vector3.One);

        void Arrive() => patrol.Places.Enter(park, Props.At(232, 990), 0.8f);

        Leaf[] AddPile(int count, Action<float> cleared)
        {
            var gone = 0;
            var trees = kinds.Shuffled().Take(KindsInPile).ToArray();
            var (wind, gusts) = (random.Range(0, MathF.Tau), random.Range(3f, 9)); // each blows them together elsewhere
            Leaf[] pile = [.. Enumerable.Range(0, count).Select(i => (i + 0.5f) / count).Select(near => AddLeaf(near, 0.7f * MathF.Sin(wind + gusts * near) + random.Range(-0.3f, 0.3f), trees))];
            foreach (var leaf in pile)
            {
                leaf.OnTargetCompleted += _ =>
                {
                    var share = ++gone / (float)count;
                    barrow.Take(share);
                    cleared(share);
                };
            }
            return pile;
        }

        // Beside barrow and broom, so that none hides behind them. The road comes nearer and wider from above to below, and so do the leaves.
        Leaf AddLeaf(float near, float across, DrawingName[] trees)
        {
            var leaf = park.Put(random.Pick(trees), 1120 + 230 * near + across * (45 + 185 * near), 690 + 320 * near, 0.56f + 0.42f * near, Patrol.Thing, angle: random.Range(-70, 70));
            leaf.Add(new CircleCollider { Radius = 0.5f, CatchesTouches = false });
            return leaf.Add(new Leaf { Goal = () => barrow.Opening });
        }

        // Behind all that can be touched: who sweeps with a bare finger learns what it takes.
        void AddGround()
        {
            var ground = park.Add("Ground", Props.At(1200, 850) with { Z = 30 });
            ground.Add(new BoxCollider { Size = new(9, 4.6f) });
            var fingers = ground.Add(new InteractionDetector());
            fingers.OnTouchDown += (_, place) => Stir(place);
            fingers.OnTouchMove += (_, place) => Stir(place);
        }

        void Stir(Vector2 place)
        {
            var (pile, tool) = broom.Active ? (first, sweep) : (second, blow);
            if (!tool.IsDraggingAllowed || !tool.Node.Active)
                return;
            var isAny = false;
            foreach (var leaf in pile)
            {
                if (!leaf.IsActiveAndEnabled || !leaf.Get<Collider>()!.OverlapsCircle(place, 0.2f))
                    continue;
                leaf.Stir();
                isAny = true;
            }
            if (!isAny || isCalling)
                return;
            isCalling = true;
            tool.Node.PunchAngles(new(0, 0, 9), 0.7f, 6).Play(() => isCalling = false);
            if (tool == sweep)
                patrol.Script.Remark("LeavesBroom");
        }

        void Reveal(float share)
        {
            var width = widths[Math.Min((int)(share * widths.Length), widths.Length - 1)];
            if (road.Scale.X < width)
                road.ScaleTo(new Vector3(width, 1, 1), 0.5f, Ease.OutBack).Play();
            if (share >= 1)
                litter.Get<SpriteRenderer>()!.FadeTo(0, 0.5f, Ease.OutSine).Play(() => litter.Active = false);
        }

        void BeProud()
        {
            patrol.Hero.PlayReaction(NPCResponseType.Success);
            barrow.Tip();
            for (var i = 0; i < 4; i++)
            {
                var place = Props.At(980 + 60 * i, 680 + 90 * i);
                Motion.Sequence(Motion.Pause(0.25f * i), Motion.Call(() => ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, place))).Play();
            }
        }

        void LetLeavesFall()
        {
            foreach (var leaf in second)
                leaf.FallFrom(9, random.Range(0f, 1.2f));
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
