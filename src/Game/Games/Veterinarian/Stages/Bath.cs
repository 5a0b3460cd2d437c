using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Somebody rolled in the mud: first the sponge, then the shower, then a towel.</summary>
internal static class Bath
{
    private const float RoomForShower = 0.36f;

    private static readonly Vector3 patientPlace = Props.At(960, 836);

    public static Milestone Add(Clinic clinic)
    {
        var room = clinic.Bathroom;
        room.Put(TubBack, 960, 600, 0.88f, Clinic.Furniture, new(500, 90));
        room.Put(FoamRow, 960, 634, 0.6f, Clinic.Front, new(490, 60)); // behind the rim, or a strip of fur would lie on it
        room.Put(TubFront, 960, 600, 0.88f, Clinic.Front, new(500, 90));
        room.Put(FoamRow, 960, 604, 0.86f, Clinic.Front, new(490, 60));
        var duck = room.Put(Duck, 1270, 594, 0.6f, Clinic.OverFront, new(105, 168), 5);
        duck.Add(new BoxCollider { Offset = new(0, 0.8f), Size = new(2.6f, 2.4f) });
        duck.Add(new SquashStretchClickAnimator { TouchSound = "Veterinarian/Duck", Touched = () => duck.HopTo(Props.At(1270, 594), 0.3f, 0.3f, Ease.OutSine).Play() });
        room.PutShadow(Props.At(1650, 1000), 4.4f, Clinic.Furniture);
        room.Put(Stool, 1650, 760, order: Clinic.Seat, pivot: new(210, 0));
        room.Put(Towel, 1760, 778, 0.68f, Clinic.Animal, new(130, 138));
        room.Add("Dish", Props.At(1552, 744)).AddParts(SoapDish, Clinic.Animal, "back").AddParts(SoapDish, Clinic.Tool + 1, "front").Scale = new(0.8f);
        Node[] paws = [.. new[] { 830f, 1090 }.Select(x => room.Put(PawRimDog, x, 660, order: Clinic.OverFront, pivot: new(60, 100)))];
        Smudge[] onPaws = [.. paws.Select(static paw => Smudge.Add(paw.Add("Mud", new(0, 0.45f, 0)), MudPawRim, order: Clinic.OverFront))];
        var bubbles = AddBubbles(room);

        var shower = room.Put(Shower, 1316, 232, 0.8f, Clinic.Tool, new(140, 200));
        shower.Add(new BoxCollider { Offset = new(0.6f, 0.7f), Size = new(4.4f, 3) });
        var water = AddWater(shower);
        var rinse = shower.Add(new DraggableObject { Tip = water });
        shower.Add(new HeldByTip());
        shower.Add(new DraggingStartAnimator { SeenDuringDragging = water, Lean = 0.3f });
        shower.Add(new DraggableObjectAudioPlayer { AudioDuringDragging = "Veterinarian/Shower" });
        rinse.OnDragMoved += _ => clinic.Chosen!.Feel(Mood.Cosy, 1);
        room.Put(ShowerRail, 1468, 40, 0.96f, Clinic.Furniture, new(59, 0));
        room.Put(ShowerClamp, 1468, 108, 0.8f, Clinic.Tool, new(50, 42), -16);
        room.Add("Hose", Props.At(1468, 590)).Add(new Cable { Sprite = ShowerHose, Width = 0.2f, Order = Clinic.Seat, End = shower.Add("Grip", new(2.4f, 1.62f, 0)), Way = new(0.5f, -2.2f), Arrival = new(2, 0.4f) });
        var foam = Foam.Add(room, water.Get<Collider>()!);
        shower.Add(new RinsesByTap { Targets = foam.Grown });
        foreach (var pet in clinic.Pets) // foam on the paws would be lost in that of the tub
        {
            foreach (var smudge in pet.Smudges)
                smudge.OnTargetCompleted += _ => foam.Cover(smudge, pet);
        }

        List<Smudge> mud = [];
        var sponge = room.Put(Sponge, 1552, 716, 0.9f, Clinic.Tool);
        sponge.Add(new BoxCollider { Size = new(3.8f, 2.8f) });
        var rub = sponge.Add(new DraggableObject());
        sponge.Add(new HeldByTip());
        foreach (var pet in clinic.Pets) // what is needed comes to a bare finger
        {
            var fingers = pet.Get<InteractionDetector>()!;
            rub.InteractionDetectorFunctionality.Hear(fingers);
            rinse.InteractionDetectorFunctionality.Hear(fingers);
        }
        sponge.Add(new DraggingStartAnimator());
        sponge.Add(new Scrubber { Sponge = rub, Mud = mud, Pet = () => clinic.Chosen! });

        var turban = clinic.Body.Add("Turban");
        turban.Add(new SpriteRenderer { Sprite = ((Sprite)TowelTurban) with { Pivot = new(0.5f, 1 - 200 / 240f) }, Order = Clinic.Foam });
        turban.Active = false;

        var wash = new UseToolAction { DraggableObjects = [rub], ToolTargets = mud, TargetCompletedAudio = "role-play/BubblePop", TargetCompletedParticles = [Effects.Sparkle], SecondsForEach = 1.6f };
        wash.Progressed += () =>
        {
            if (mud.Count(static smudge => smudge.IsCompleted) == 3)
                clinic.Script.Remark("FoamHat");
        };

        return clinic.Script.AddMilestone("Bath")
            .Behind(clinic.Script.TransitionScreen, StepIntoTheTub)
            .Do("Bath", wash)
            .Then(() => clinic.Patient.MoveWorldTo(patientPlace - new Vector3(0, RoomForShower, 0), 0.4f, Ease.InOutSine).Play())
            .Do("Rinse", new UseToolAction { DraggableObjects = [rinse], ToolTargets = foam.Grown, TargetCompletedParticles = [Effects.Sparkle], SecondsForEach = 0.6f })
            .Then(() => clinic.Patient.MoveWorldTo(patientPlace, 0.4f, Ease.InOutSine).Play())
            .Then(ThrowTowel)
            .Then(clinic.Praise)
            .Tell("BathDone")
            .Then(new TransitionScreenAction { TransitionScreen = clinic.Script.TransitionScreen, FadeType = TransitionScreenFadeType.FadeIn })
            .Then(StepOut)
            .IfSkipped(StepIntoTheTub)
            .IfSkipped(foam.Vanish)
            .IfSkipped(() => clinic.HangTowel(false))
            .IfSkipped(StepOut)
            .Milestone;

        void StepIntoTheTub()
        {
            clinic.Enter(room, patientPlace, 1.3f, Props.At(290, 1004), 0.98f);
            clinic.HangTowel(true);
            clinic.Chosen!.StepIntoWater();
            mud.Clear();
            mud.AddRange(clinic.Chosen.Smudges);
            mud.AddRange(onPaws);
            foreach (var paw in paws)
                paw.Get<SpriteRenderer>()!.Sprite = ((Sprite)clinic.Chosen.PawOnRim) with { Pivot = paw.Get<SpriteRenderer>()!.Sprite!.Pivot };
        }

        // From the doctor's arm onto the wet head.
        void ThrowTowel()
        {
            clinic.HangTowel(false);
            turban.Active = true;
            turban.SetParent(clinic.Chosen!.Head);
            var onHead = clinic.Chosen.Head.ToLocal(clinic.Chosen.Figure.ToWorld(Pet.PlaceOf(new(256, 200))));
            turban.WorldPosition = Props.At(480, 780);
            turban.Scale = new(0.3f);
            Motion.Together(
                turban.HopTo(() => clinic.Chosen.Head.ToWorld(onHead), 2, 0.4f, Ease.OutSine),
                turban.ScaleTo(1.06f, 0.4f, Ease.OutSine)).Play(RubHead);
        }

        void StepOut()
        {
            turban.Active = false;
            clinic.Chosen!.HideEars(false);
            clinic.Chosen.StepOutOfWater();
            foreach (var smudge in onPaws)
                smudge.Vanish();
        }

        void RubHead()
        {
            clinic.Chosen!.HideEars(true);
            clinic.Chosen.Feel(Mood.Tickled, 0.9f);
            clinic.Chosen.Shake(6, 0.8f);
        }
    }

    private static ClickColoredParticlesSpawner AddBubbles(Node room)
    {
        var bubbles = room.Add("Bubbles").Add(new ClickColoredParticlesSpawner());
        bubbles.AddBubble(BubbleSky, Palette.Sky, 590, 430, 0.8f);
        bubbles.AddBubble(BubblePlum, Palette.Plum, 690, 240, 0.6f);
        bubbles.AddBubble(BubbleSunny, Palette.Sunny, 1240, 70, 0.6f);
        bubbles.AddBubble(BubbleLeaf, Palette.Leaf, 1330, 470, 0.6f);
        bubbles.AddBubble(BubbleRose, Palette.Rose, 470, 700, 0.7f);
        bubbles.FirstBurst = new VoiceoverFunctionality(ActivityName.Professions_Veterinarian, "Bubbles").Play;
        return bubbles;
    }

    /// <summary>Two veils of drops, of which one falls while the other begins anew.</summary>
    private static Node AddWater(Node shower)
    {
        const float Fall = 0.7f;
        var water = shower.Add("Water", new(0, -0.1f, 0));
        var hanging = new Vector2(0.5f, 1);
        water.Add(new SpriteRenderer { Sprite = ((Sprite)WaterVeil) with { Pivot = hanging }, Order = Clinic.Foam });
        water.Add(new BoxCollider { Offset = new(0.2f, -1.2f), Size = new(3.2f, 4.8f), CatchesTouches = false }); // also where the finger holds the shower: a child points at the foam
        for (var i = 0; i < 2; i++)
        {
            var drops = water.Add("Drops").Add(new SpriteRenderer { Sprite = ((Sprite)Water) with { Pivot = hanging }, Order = Clinic.Foam });
            Motion.Of(0.4f, Ease.Linear, share =>
            {
                drops.Node.Y = -Fall * share;
                drops.Alpha = MathF.Sin(share * MathF.PI);
            }, drops).Loop(delay: 0.2f * i);
        }
        return water;
    }
}
