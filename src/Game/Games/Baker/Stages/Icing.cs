using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>The tin comes off, and the bare cake gets its coat.</summary>
internal static class Icing
{
    public static void Add(Bakery bakery)
    {
        var room = bakery.PartyTable;
        bakery.Served.PutShadow(new(0, 0.08f, 0), 5.6f, Bakery.Furniture);
        bakery.Served.Put(CakeStand, 960, 330, 0.98f, Bakery.Back, new(530, 62));
        bakery.Cake.Put(bakery.BareCake, 960, 540, 0.94f, pivot: new(450, 548));
        var coat = new DrawingFunctionality
        {
            DrawingRenderer = bakery.Cake.Put(bakery.Icing.Coat, 960, 540, 0.94f, pivot: new(450, 548)).Get<SpriteRenderer>()!,
            SoftEdge = 0.1f,
            RenderTexturesHolder = new(RenderTextureQuality.High),
            DrawingProgressDetector = new() { RequiredCompletionPercentage = 0.88f },
        };

        var tin = room.Put(TinTurned, 960, 764, 1, Bakery.Front, new(450, 446));
        tin.Scale = new(1, 1.14f, 1);
        tin.Add(new BoxCollider { Offset = new(0, 2), Size = new(8, 5) });
        tin.Add(new SpriteRendererOutlineCreator());
        var lift = new ClickOrSwipeAction { InteractionDetectors = [tin.Add(new InteractionDetector())] };

        var bowl = room.Add("Icing bowl", Props.At(1470, 886));
        bowl.Scale = new(0.95f);
        bowl.PutShadow(new(0, -1, 0), 3, Bakery.Back);
        bowl.AddParts(IcingBowlBack, Bakery.Front).Part("icing").Get<SpriteRenderer>()!.Color = bakery.Icing.Color;
        var spatula = room.Add("Spatula", Props.At(1490, 746));
        spatula.Add(new BoxCollider { Size = new(2.6f, 4.6f) });
        var blade = spatula.Put(Spatula, 960, 540, 0.9f, Bakery.Tool, new(90, 120), 194);
        blade.Position = new(-0.24f, -1.2f, 0);
        var front = room.Put(IcingBowlFront, 1470, 886, 0.95f, Bakery.Tool);
        var rub = spatula.Add(new DrawingTool { Tip = spatula, DrawingController = room.Add("Icing").Add(new DrawingController { DetectionTransform = spatula, BrushRadius = 0.095f, DrawingFunctionalities = [coat] }) });
        var onCake = room.Add("On the cake", Props.At(960, 500));
        onCake.Add(new BoxCollider { Size = new(10, 7) }); // small hands begin beside it
        rub.ComeToFingersOn(onCake.Add(new InteractionDetector()));
        spatula.Add(new HeldAtBlade { Tool = rub, Blade = blade });
        spatula.Add(new DraggingStartAnimator());
        spatula.Add(new DrawingAudioPlayer { DrawingController = rub.DrawingController, DrawingUpdatedAudio = "Baker/Dough" });
        var drops = spatula.Add("Drops", blade.Position).Add(new ParticleSystem { Effect = Drops(bakery.Icing.Color), Order = Bakery.Tool + 1, PlaysOnStart = false });
        spatula.Add(new DrawingParticlesPlayer { DrawingController = rub.DrawingController, DrawingParticlesToPlay = [drops.Node.Add(new ParticlesPlayer())] });

        bakery.Script.AddMilestone("Icing")
            .Behind(bakery.Script.TransitionScreen, () => bakery.Enter(room))
            .Do("LiftTin", lift)
            .Then(LiftTin)
            .Wait(0.8f)
            .Do("Icing", new UseDrawingToolAction { DrawingTool = rub })
            .Then(new PlayAnimationsAction(bowl.Sink(), front.Sink(), new ObjectDisappearAnimationFunctionality { TargetObject = spatula }))
            .Then(bakery.Praise)
            .Tell("IcingDone")
            .IfSkipped(() => bakery.Enter(room))
            .IfSkipped(() => tin.Active = false)
            .IfSkipped(coat.CompleteDrawing)
            .IfSkipped(ClearAway);

        void LiftTin()
        {
            Motion.Together(tin.MoveYTo(tin.Y + 9, 0.5f, Ease.InQuad), tin.TurnTo(-12, 0.5f, Ease.InSine)).Play(() => tin.Active = false);
            Motion.Sequence(Motion.Pause(0.3f), bakery.Standing.PunchScale(new(0.05f, -0.05f, 0), 0.6f, 3)).Play();
            var steam = room.Put(Steam, 960, 300, 0.9f, Bakery.Inside, new(80, 260));
            steam.Wake();
            Motion.Together(steam.MoveYTo(steam.Y + 1, 1.4f, Ease.OutSine), steam.Get<SpriteRenderer>()!.FadeTo(0, 1.4f, Ease.InSine)).Play(steam.Destroy);
        }

        void ClearAway() => spatula.Active = bowl.Active = front.Active = false;
    }

    private static ParticleEffect Drops(Color icing) => new()
    {
        Sprites = [Wumbles.Art.Particles.Dot],
        Colors = [icing],
        Loops = true,
        Rate = 14,
        Life = (0.4f, 0.7f),
        Speed = (1.5f, 3.5f),
        Direction = (20, 160),
        Force = new(0, -9),
        Size = (0.08f, 0.2f),
        Shape = EmitterShape.Circle,
        EmitterSize = new(0.6f),
    };

    /// <summary>Wherever it is taken, its blade comes under the finger: there the child looks.</summary>
    private sealed class HeldAtBlade : Component
    {
        private const float Speed = 0.3f;

        private Vector3 rest;

        public required DraggableObject Tool { get; init; }

        public required Node Blade { get; init; }

        protected override void OnCreated()
        {
            rest = Blade.Position;
            Tool.OnDragStarted += () =>
            {
                var seen = Blade.WorldPosition;
                BeUnderFinger();
                Blade.WorldPosition = seen;
            };
            Tool.OnDragMoved += _ => BeUnderFinger();
        }

        protected override void OnStep()
        {
            var aim = Tool.IsDragging ? default : rest;
            if (Blade.Position != aim)
                Blade.Position = Vector3.Distance(Blade.Position, aim) < 0.01f ? aim : Vector3.Lerp(Blade.Position, aim, Speed);
        }

        private void BeUnderFinger() => Node.WorldPosition = Tool.Aim.Finger.WithZ(Node.WorldPosition.Z);
    }
}
