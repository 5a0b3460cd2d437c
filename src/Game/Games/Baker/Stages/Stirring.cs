using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Round and round, until there is not one lump.</summary>
internal static class Stirring
{
    private const float Flat = 0.485f; // a round surface seen from the side
    private const float BowlSize = 0.9f;
    private const float Seconds = 12;

    private static readonly Vector2 rim = new(530, 290); // its middle, in the bowl's drawings
    private static readonly Vector3 bakersPlace = Bakery.AtStirTable;

    public static void Add(Bakery bakery)
    {
        var room = bakery.StirTable;
        room.Put(EggShells, 232, 880, 1.4f, Bakery.Back, new(120, 60));
        room.PutShadow(Props.At(960, 1020), 6, Bakery.Back);
        var bowl = room.Add("Bowl", Props.At(960, 624));
        bowl.Scale = new(BowlSize);
        Put(GlassStirBack, rim);
        var surface = bowl.Add("Surface", In(new(530, 316)));
        surface.Scale = new(1.1f, 1.1f * Flat, 1);
        var isCocoa = bakery.HasCocoa;
        SpriteRenderer[] surfaces = [.. (isCocoa ? new[] { StirTop1Cocoa, StirTop2Cocoa, Batter3Cocoa } : [StirTop1, Batter2, Batter3]).Select(drawing => surface.Put(drawing, 960, 540, 1, Bakery.Inside).Get<SpriteRenderer>()!)];

        AddArm(new(366, 62), isLeft: true);
        AddArm(new(694, 62), isLeft: false);
        var whisk = room.Add("In the batter").Put(Whisk, 1275, 633, 0.92f, Bakery.Inside, new(110, 530), 34);
        var dip = room.Put(isCocoa ? WhiskDipCocoa : WhiskDip, 1280, 626, 0.68f, Bakery.Inside, new(150, 50));

        var before = room.Add("Before the whisk", bowl.Position);
        before.Scale = bowl.Scale;
        SpriteRenderer[] sides = [.. (isCocoa ? new[] { StirSide1Cocoa, StirSide2Cocoa, StirSide3Cocoa } : [StirSide1, StirSide2, StirSide3]).Select(drawing => PutBefore(drawing, rim, rim))];
        SpriteRenderer[] yolks = [.. new Vector2[] { new(396, 634), new(530, 652), new(664, 634) }.Select(place => PutBefore(GlassYolk, place, new(60, 55), 1.08f))];
        PutBefore(GlassStirFront, rim, rim);

        Mix(0);

        var middle = room.Add("Middle", Props.At(960, 640));
        var place = room.Add("Stir here", Props.At(960, 600));
        place.Add(new BoxCollider { Size = new(10.4f, 7.6f) });
        var whisking = whisk.Add(new WhiskDraggableObject { Center = middle, Room = new(3.3f, 1.35f), IsAutoInteractionDetectionEnabled = false });
        whisking.ComeToFingersOn(place.Add(new InteractionDetector()));
        whisking.OnDragStarted += () => bakery.Baker.BeginFollowingWithBone(whisk);
        whisking.OnDragEnded += bakery.Baker.StopFollowingWithBone;
        AnimatableLayer[] layers = [
            .. surfaces.Select(static layer => layer.Node.Add(new WhiskAnimatableLayer())),
            bowl.Add(new SpineAnimatableLayer { DuringInteractionAudioPlayer = "Baker/Whisk", Rocking = [bowl, before], Mix = Mix })];
        var stir = new WhiskMoveAndAnimate
        {
            DraggableObject = whisking,
            AnimatableLayers = layers,
            InteractParticlesPlayer = AddSplashes(),
            MoveDuration = Seconds,
            ProgressVoiceovers = [new(0.5f, static () => Bakery.Announce("StirHalf")), new(0.9f, static () => Bakery.Announce("AlmostDone"))],
        };
        dip.Add(new ObjectPositionFollower { ObjectToFollow = whisk, Offset = new(0.05f, 0.07f, 0) });
        room.Add(new Leans { Whisk = whisk, Baker = bakery.Baker.Node, BakersPlace = bakersPlace });

        bakery.Script.AddMilestone("Stirring")
            .Behind(bakery.Script.TransitionScreen, () => bakery.Enter(room))
            .Do("Stir", stir)
            .Then(Shine)
            .Tell("StirDone")
            .IfSkipped(() => bakery.Enter(room))
            .IfSkipped(() => Mix(1));

        static Vector3 In(Vector2 place) => ((place - rim) * new Vector2(1, -1) / Sprite.PixelsPerUnit).WithZ(0);

        // It holds the rim, so that the bowl stays on the table.
        void AddArm(Vector2 rimPlace, bool isLeft) => bowl.Add("Arm").Add(new HoldingArm { Wumble = bakery.Baker.SpineController, Thing = bowl, Grip = In(rimPlace).XY(), IsLeft = isLeft, IsOverEdge = true, Order = Bakery.Back });

        // Specks hop around the whisk, and stay in the bowl.
        ParticlesPlayer AddSplashes()
        {
            var splashes = dip.Add("Splashes");
            splashes.Add(new ParticleSystem { Effect = Splashes(isCocoa), Order = Bakery.Inside, PlaysOnStart = false });
            return splashes.Add(new ParticlesPlayer());
        }

        void Put(DrawingName drawing, Vector2 pivot) => bowl.Put(drawing, 960, 540, 1, Bakery.Inside, pivot);

        SpriteRenderer PutBefore(DrawingName drawing, Vector2 at, Vector2 pivot, float scale = 1)
        {
            var node = before.Put(drawing, 960, 540, scale, Bakery.Inside, pivot);
            node.Position = In(at);
            return node.Get<SpriteRenderer>()!;
        }

        // Each covers the one before; nothing is seen through both.
        void Mix(float share)
        {
            surfaces[1].Alpha = sides[1].Alpha = Math.Clamp(share / 0.4f, 0, 1);
            surfaces[2].Alpha = sides[2].Alpha = Math.Clamp((share - 0.55f) / 0.4f, 0, 1);
            foreach (var yolk in yolks)
                yolk.Alpha = 1 - Math.Clamp(share / 0.2f, 0, 1);
        }

        void Shine()
        {
            foreach (var at in new[] { Props.At(740, 600), Props.At(1100, 540), Props.At(920, 740) })
                ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, at);
            bowl.PunchPosition(new(0, 0.15f, 0), 0.6f, 2).Play();
            bakery.Praise();
        }
    }

    private static ParticleEffect Splashes(bool isCocoa) => new()
    {
        Sprites = [Art.Particles.Dot],
        Colors = isCocoa ? [Color.Hex("#8A5240"), Color.Hex("#A96C55")] : [Color.Hex("#FFF3D6"), Color.Hex("#F3D79C")],
        Loops = true,
        Rate = 9,
        Life = (0.3f, 0.45f),
        Speed = (2.4f, 4),
        Direction = (50, 130),
        Force = new(0, -14),
        Size = (0.26f, 0.46f),
        Shape = EmitterShape.Box,
        EmitterSize = new(1.6f, 0.1f),
    };

    /// <summary>The handle leans outward, and the baker ducks to the other side: its face stays free.</summary>
    private sealed class Leans : Component
    {
        private const float Ducks = 0.6f;
        private const float Speed = 0.2f;

        private static readonly Span lean = (12, 34);

        public required Node Whisk { get; init; }

        public required Node Baker { get; init; }

        public required Vector3 BakersPlace { get; init; }

        protected override void OnLateStep()
        {
            var off = Whisk.WorldPosition.X / 3.3f;
            var side = off < 0 ? -1 : 1;
            Whisk.Angle += (-side * Maths.Lerp(lean.Min, lean.Max, MathF.Min(1, MathF.Abs(off))) - Whisk.Angle) * Speed;
            Baker.X += (BakersPlace.X - side * Ducks - Baker.X) * Speed / 2;
        }
    }
}
