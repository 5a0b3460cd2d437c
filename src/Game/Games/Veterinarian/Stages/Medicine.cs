using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Cream for a sore paw, and a plaster that the child chooses.</summary>
internal static class Medicine
{
    private const float TubeSize = 0.9f;
    private const float HeldAngle = -38;
    private const float RubSeconds = 0.6f; // also for those who only draw the tube there, a few times

    public static Milestone Add(Clinic clinic)
    {
        var room = clinic.Table.Add("Medicine");
        room.Active = false;
        room.Put(Cushion, 769, 900, 0.51f, Clinic.Seat, new(480, 128));
        var paw = new GivenPaw(room, 765, 584, 0.86f, 4);
        paw.AddShortNails();

        room.PutShadow(Props.At(1170, 934), 1.3f, Clinic.Furniture);
        room.Put(TubeCap, 1170, 932, 0.8f, Clinic.OverFront, new(60, 88));
        var tube = room.Put(Tube, 1170, 912, TubeSize, Clinic.Tool, new(80, 318));
        tube.Add(new BoxCollider { Offset = new(0, 1.6f), Size = new(2.2f, 3.8f) });
        var tool = tube.Add(new DraggableObject { Tip = tube });
        tube.Add(new DraggingStartAnimator { Lean = 0 });
        var sore = SoreSpot.Add(paw.Node, GivenPaw.PlaceOf(new(218, 336)), tool);
        tube.Add(new FindsItsGoal { Nearest = _ => sore.Node, Reach = 1.2f });
        clinic.LetDoctorHold(tool, new(0.42f, 1.94f));
        var creaming = new DragForSeconds { DraggableObject = tool, HoldDuration = RubSeconds, InteractionDetectorCollider = sore.Area, DuringInteractionAudioPlayer = "Veterinarian/Cream", AngleOnPickup = HeldAngle };
        creaming.Interacted += _ => clinic.Chosen!.Feel(Mood.Cosy, 1.5f);
        sore.Show(creaming);
        var sting = sore.Node.Add("Sting", new(0, 0, -0.1f)); // touched before the pet, which likes to be stroked elsewhere
        sting.Add(new CircleCollider { Radius = 0.8f });
        sting.Add(new InteractionDetector()).OnTouchDown += (_, _) => clinic.Chosen!.Feel(Mood.Sore);

        var tray = room.Add("Tray"); // comes when it is needed
        tray.Put(Tray, 1560, 936, 0.72f, Clinic.Seat, new(450, 85));
        var place = sore.Node.Put(PlasterPlace, 960, 540, 0.5f, Clinic.Front);
        place.Position = default;
        place.Add(new BoxCollider { Size = new(9.2f, 7.6f), CatchesTouches = false }); // anywhere on the paw
        place.Add(new ScalePulse { ScaleAmplitude = 0.08f, PulseSpeed = 2 });
        place.Active = false;
        var target = place.Add(new DraggableTarget());
        DraggableToTargetObject[] plasters = [.. new DrawingName[] { PlasterStar, PlasterFlower, PlasterPaw, PlasterHeart, PlasterBone }.Select(AddPlaster)];

        return clinic.Script.AddMilestone("Medicine")
            .Behind(clinic.Script.TransitionScreen, GetReady)
            .Do("Medicine", creaming)
            .Then(FeelBetter)
            .Then(new ObjectAppearAction { ObjectsToAppear = [new ObjectAppearFromSideFunctionality { CurrentObject = tray, MovementDirection = CameraBorder.Right }] })
            .Then(OfferPlasters)
            .Do("Bandage", new DragToTargetAction { DraggableToTargetObjects = plasters, Enough = 1, DraggedToTargetSoundPlayer = "Veterinarian/Bandage", DraggedToTargetEffectsPlayer = [Effects.Sparkle], ParentAfterDrag = sore.Node, Arrived = Flatten }, praise: "MedicineDone")
            .Then(() => clinic.Chosen!.Feel(Mood.Glad, 4))
            .Then(() => ParticlesPlayer.PlayParticlesSimple(Pet.Hearts, sore.Node.WorldPosition))
            .Tell("BandageDone")
            .Then(WearBandage)
            .Then(() => paw.TakeBack(clinic.Chosen!, 0.2f))
            .Wait(0.25f)
            .Then(clinic.Praise)
            .Then(new PlayAnimationsAction(room.Sink()))
            .IfSkipped(GetReady)
            .IfSkipped(WearBandage)
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [room] })
            .Milestone;

        DraggableToTargetObject AddPlaster(DrawingName drawing, int i)
        {
            var plaster = tray.Put(drawing, 1344 + 108 * i, 928, 0.5f, Clinic.Tool, angle: -24);
            plaster.Add(new BoxCollider { Size = new(2.4f, 2.4f) });
            plaster.Add(new SpriteRendererOutlineCreator());
            return plaster.Add(new DraggableToTargetObject { Target = target, RotateToTarget = true, ScaleToTarget = true, ComesByTap = true });
        }

        void GetReady()
        {
            clinic.SitOnTheTable(825); // its tail would seem to grow out of the tube
            room.Active = true;
            paw.Belong(clinic.Chosen!);
            clinic.Chosen!.GivePaw(true);
            clinic.Chosen.Usual = Mood.Sore;
        }

        void FeelBetter()
        {
            sting.Active = false;
            clinic.Chosen!.Usual = null;
            clinic.Chosen.Feel(Mood.Glad);
            ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, sore.Node.WorldPosition);
        }

        void OfferPlasters()
        {
            for (var i = 0; i < plasters.Length; i++)
                plasters[i].Node.PunchScale(new(0.12f, 0.12f, 0), 0.4f, 3).Play(delay: 0.08f * i);
        }

        void Flatten(DraggableToTargetObject plaster)
        {
            var size = plaster.Node.Scale;
            plaster.Node.Scale = size * 1.2f;
            plaster.Node.ScaleTo(size, 0.2f, Ease.InSine).Play();
        }

        // The pet has its own small paws again, with the child's choice on one.
        void WearBandage()
        {
            clinic.Chosen!.GivePaw(false);
            clinic.Chosen.Feel(Mood.Glad);
            clinic.Day.Plaster = (Array.Find(plasters, static plaster => plaster.IsDraggedToTarget) ?? plasters[0]).Get<SpriteRenderer>()!.Sprite!;
            clinic.Chosen.Wear(clinic.Day.Plaster);
        }
    }
}
