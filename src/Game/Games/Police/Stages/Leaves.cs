using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>The wind has covered the road with leaves, and does so once more: first the broom, then a wind of one's own.</summary>
internal static class Leaves
{
    private const int FirstPile = 44, SecondPile = 36, KindsInPile = 4;

    private static readonly DrawingName[] kinds = [LeafBeechSunny, LeafBeechTangerine, LeafBeechTomato, LeafGinkgoLeaf, LeafGinkgoSunny, LeafMapleSunny, LeafMapleTangerine, LeafMapleTomato, LeafOakSunny, LeafOakTangerine, LeafOakTomato];

    public static void Add(Patrol patrol)
    {
        var park = patrol.Places.Add("Park", BgPark);
        var road = park.Put(ParkRoad, 960, 540, order: Patrol.Behind, pivot: new(960 + 200, 540)); // it goes on below the screen
        // From where the road vanishes, so that the wind carries them off along it.
        var litter = park.Put(ParkLitter, 964, 462, order: Patrol.Behind + 1, pivot: new(964, 462));
        var revealer = new LeafRoadRevealer(litter, Vector2.One, new(new(0.5f), 0.7f), new(new(0.02f), 0.7f));
        revealer.OnAnimationCompleted += _ => litter.Active = false;
        var barrow = new Barrow(park, patrol.Hero);
        var random = patrol.Scene.Session.Random;
        ParticleTemplate[] crumbs = [Leaf.Dance];
        var swept = 0;
        var first = AddPile(FirstPile, revealer.PlayTo);
        var second = AddPile(SecondPile, static _ => { });
        foreach (var leaf in second.Leafs)
            leaf.Node.Active = false;

        var broom = park.Put(Broom, 1007, 904, 0.74f, Patrol.Tool, new(150, 660), -30);
        broom.Add(new BoxCollider { Offset = new(0, 2.6f), Size = new(2.8f, 7.6f) });
        var bristles = broom.Add("Bristles", new(0, -0.5f, 0));
        broom.Add(new DraggingStartAnimator());
        var sweep = broom.Add(new DraggableObject { Tip = bristles });
        broom.Add(new HeldByTip());
        var pusher = broom.Add(new LeafPusher
        {
            DraggableObject = sweep,
            Bristles = bristles.Add(new BoxCollider { Size = new(2, 1.1f), CatchesTouches = false }),
            Pile = first,
            PushSoundPlayerForTime = new() { AudioToPlay = "Police/Broom" },
        });

        var blower = park.Put(LeafBlower, 1670, 770, 0.8f, Patrol.Tool);
        blower.Active = false;
        blower.Add(new BoxCollider { Size = new(5.4f, 3) });
        blower.PutShadow(new(0.2f, -1.5f, 0), 4.6f, Patrol.Behind + 1);
        var wind = blower.Add("Wind", new(-4.2f, -0.4f, 0));
        wind.Add(new ParticleSystem { Effect = Puffs, Order = Patrol.Tool - 1, PlaysOnStart = false });
        var puffs = wind.Add(new ParticlesPlayer());
        blower.Add(new DraggingStartAnimator { Lean = 0.3f });
        blower.Add(new DraggableObjectParticlesPlayer { OnDragStartedParticlesToStart = [puffs], OnDragEndedParticlesToStop = [puffs] });
        blower.Add(new DraggableObjectAudioPlayer { AudioDuringDragging = "Police/LeafBlower" });
        var blow = blower.Add(new DraggableObject { Tip = wind });
        blower.Add(new StaysInSight { Length = 5.1f });
        var stream = wind.Add(new BoxCollider { Offset = new(-1.2f, 0), Size = new(6.4f, 1.4f), CatchesTouches = false }); // as far as one sees it blow, and below its pipe
        LeafParticleCollisionPusher[] blown = [.. second.Leafs.Select(LetBeBlown)];

        // Whoever rubs the leaves has the tool in the hand.
        var ground = park.Add("Ground", Props.At(1200, 850) with { Z = 30 }); // behind all else that can be touched
        ground.Add(new BoxCollider { Size = new(9, 4.6f) });
        var rubbed = ground.Add(new InteractionDetector());
        sweep.ComeToFingersOn(rubbed);
        blow.ComeToFingersOn(rubbed);
        park.Add(new LaterPictures { Sprites = [LeafMapleTomato], Effects = crumbs });

        patrol.Script.AddMilestone("Leaves")
            .Behind(patrol.Script.TransitionScreen, Arrive)
            .Do("Leaves", new ClearLeafsAction { DraggableObjects = [sweep], ToolTargets = first.Leafs, LeafsPusher = pusher })
            .Then(BeProud)
            .Then(LetOneLandOnTheCap)
            .Then(() => broom.MoveXTo(broom.X + 14, 0.7f, Ease.InBack).Play(() => broom.Active = false))
            .Then(LetLeavesFall)
            .Wait(0.8f)
            .Then(ObjectAppearAction.Grow(blower))
            .Then(new ActivateLeafsParticlesCollisionPusherAction { PushersToActivate = blown })
            .Do("Blower", new UseToolAction { DraggableObjects = [blow], ToolTargets = second.Leafs })
            .Then(() => blower.MoveXTo(blower.X + 14, 0.7f, Ease.InBack).Play(() => blower.Active = false))
            .Then(BeProud)
            .Wait(1)
            .Tell("LeavesDone")
            .IfSkipped(Arrive)
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [litter, broom, blower, .. first.Leafs.Concat(second.Leafs).Select(static leaf => leaf.Node)] })
            .IfSkipped(barrow.Fill)
            .IfSkipped(revealer.PlayAnimation);

        void Arrive() => patrol.Places.Enter(park, Props.At(232, 990), 0.8f);

        LeafPile AddPile(int count, Action<float> cleared)
        {
            var gone = 0;
            var trees = kinds.Shuffled().Take(KindsInPile).ToArray();
            var (wind, gusts) = (random.Range(0, MathF.Tau), random.Range(3f, 9)); // each blows them together elsewhere
            Leaf[] pile = [.. Enumerable.Range(0, count).Select(i => (i + 0.5f) / count).Select(near => AddLeaf(near, 0.7f * MathF.Sin(wind + gusts * near) + random.Range(-0.3f, 0.3f), trees))];
            foreach (var leaf in pile)
            {
                leaf.OnLeafCleared += _ =>
                {
                    barrow.Take(++swept / (float)(FirstPile + SecondPile));
                    cleared(++gone / (float)count);
                };
            }
            return new(pile);
        }

        // Beside barrow and broom, so that none hides behind them. The road comes nearer and wider from above to below, and so do the leaves.
        Leaf AddLeaf(float near, float across, DrawingName[] trees)
        {
            var leaf = park.Put(random.Pick(trees), 1120 + 230 * near + across * (45 + 185 * near), 690 + 320 * near, 0.56f + 0.42f * near, Patrol.Thing, angle: random.Range(-70, 70));
            leaf.Add(new CircleCollider { Radius = 0.5f, CatchesTouches = false });
            return leaf.Add(new Leaf { Goal = () => barrow.Opening, ParticlesToPlay = crumbs });
        }

        LeafParticleCollisionPusher LetBeBlown(Leaf leaf)
        {
            leaf.Node.Add(new ParticleCollisionDetector { Stream = stream, Seconds = 0 });
            return leaf.Node.Add(new LeafParticleCollisionPusher { Blower = blow, Pile = second });
        }

        void BeProud()
        {
            patrol.Hero.PlayReaction(NPCResponseType.Success);
            barrow.Tip();
            for (var i = 0; i < 4; i++)
            {
                var place = Props.At(980 + 60 * i, 680 + 90 * i);
                WaitAndDo.Wait(0.25f * i, () => ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, place), road.Get<SpriteRenderer>());
            }
        }

        void LetOneLandOnTheCap()
        {
            var cap = patrol.Hero.Node.ToWorld(new(-0.96f, 5.5f, 0));
            var leaf = park.Put(LeafMapleTomato, 0, 0, 0.8f, Patrol.Tool, angle: 200);
            leaf.WorldPosition = cap + new Vector3(1.6f, 5, 0);
            Motion.Together(
                leaf.MoveYTo(cap.Y, 1.3f, Ease.InOutSine),
                Motion.Sequence(leaf.MoveXTo(cap.X - 0.8f, 0.7f, Ease.InOutSine), leaf.MoveXTo(cap.X, 0.6f, Ease.InOutSine)),
                leaf.TurnTo(0, 1.3f, Ease.OutSine)).Play(() =>
                {
                    if (leaf.ActiveInTree)
                        Patrol.PutLeafOnCap(patrol.HeroFigure);
                    leaf.Destroy();
                });
        }

        void LetLeavesFall()
        {
            foreach (var leaf in second.Leafs)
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
