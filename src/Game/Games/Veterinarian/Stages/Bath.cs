using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Somebody rolled in the mud: first the sponge, then the shower.</summary>
internal static class Bath
{
    public static void Add(Clinic clinic)
    {
        var room = clinic.Bathroom;
        room.Put(TubBack, 960, 600, 0.88f, Clinic.Furniture, new(500, 90));
        room.Put(TubFront, 960, 600, 0.88f, Clinic.Front, new(500, 90));
        room.Put(FoamRow, 960, 594, 0.86f, Clinic.Foam, new(490, 60));
        room.Put(Stool, 1640, 760, order: Clinic.Seat, pivot: new(210, 0));
        room.Put(Towel, 1570, 778, 0.95f, Clinic.Animal, new(130, 138));
        var duck = room.Put(Duck, 1760, 776, 0.82f, Clinic.Animal, new(105, 168));
        duck.Add(new BoxCollider { Offset = new(0, 0.8f), Size = new(2.2f, 2) });
        duck.Add(new SquashStretchClickAnimator { TouchSound = "Veterinarian/Duck", Touched = () => duck.HopTo(duck.Position, 0.3f, 0.3f, Ease.OutSine).Play() });
        room.Put(ShowerHook, 1345, 250, order: Clinic.Furniture);
        SpriteRenderer[] paws = [.. new[] { 850f, 1060 }.Select(x => room.Put(PawRimDog, x, 656, order: Clinic.OverFront).Get<SpriteRenderer>()!)];
        var bubbles = room.Add("Bubbles").Add(new ClickColoredParticlesSpawner());
        bubbles.AddBubble(BubbleSky, "#58B5F0", 590, 430, 0.9f);
        bubbles.AddBubble(BubblePlum, "#8F70D9", 690, 240, 0.6f);
        bubbles.AddBubble(BubbleSunny, "#FFCB3D", 1240, 70, 0.6f);
        bubbles.AddBubble(BubbleLeaf, "#6FC05B", 1330, 470, 0.7f);
        bubbles.AddBubble(BubbleRose, "#FF8FB0", 470, 700, 0.8f);
        bubbles.FirstBurst = () => NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.Professions_Veterinarian, "Bubbles"));

        var mud = new Mud(clinic.Body);
        var sponge = room.Put(Sponge, 1290, 590, order: Clinic.Tool, angle: -8);
        sponge.Add(new BoxCollider { Size = new(3.4f, 2.4f) });
        var rub = sponge.Add(new DrawingTool { DrawingController = room.Add("Rubbing").Add(new DrawingController { Brush = sponge, BrushRadius = 1, DrawingFunctionalities = mud.Pictures }) });
        sponge.Add(new ToolFeedback());
        sponge.Add(new DrawingAudioPlayer { DrawingController = rub.DrawingController, DrawingUpdatedAudio = "Veterinarian/Sponge" });

        var shower = room.Put(Shower, 1345, 300, order: Clinic.Tool, pivot: new(140, 200));
        shower.Add(new BoxCollider { Offset = new(0.6f, 0.7f), Size = new(4, 2.6f) });
        var water = shower.Add("Water", new(0, -0.1f, 0));
        water.Add(new SpriteRenderer { Sprite = new(((Sprite)Water).Picture, ((Sprite)Water).Size) { Pivot = new(0.5f, 1) }, Order = Clinic.Foam });
        var stream = water.Add(new BoxCollider { Offset = new(0, -1.8f), Size = new(1.8f, 3), CatchesTouches = false });
        var rinse = shower.Add(new DraggableObject { Tip = water });
        shower.Add(new ToolFeedback { AudioDuringDragging = "Veterinarian/Shower", SeenDuringDragging = water, Lean = 0.3f });
        var foam = Foam.Add(room, stream);
        rub.DrawingController.OnDrawingUpdated += _ => foam.Grow(rub.DrawingController.Progress);

        clinic.Script.AddMilestone("Bath")
            .Behind(clinic.Script.TransitionScreen, StepIntoTheTub)
            .Do("Bath", new UseDrawingToolAction { DrawingTool = rub })
            .Then(() => foam.Grow(1))
            .Then(new ObjectsEnableSwitchAction { Off = [sponge] })
            .Do("Rinse", new UseToolAction { DraggableObjects = [rinse], ToolTargets = foam.Targets, TargetCompletedParticles = [Effects.Sparkle] })
            .Then(clinic.Praise)
            .Tell("BathDone")
            .Then(mud.Vanish)
            .IfSkipped(StepIntoTheTub)
            .IfSkipped(mud.Vanish)
            .IfSkipped(foam.Vanish)
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [sponge] });

        void StepIntoTheTub()
        {
            clinic.Enter(room, Props.At(960, 932), 1.34f, Props.At(300, 1004), 0.98f);
            mud.PutOn(clinic.Chosen!);
            foreach (var paw in paws)
                paw.Sprite = clinic.Chosen!.PawOnRim;
        }
    }
}
