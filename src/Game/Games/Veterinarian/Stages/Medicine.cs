using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Cream for a scratch, and a plaster that the child chooses.</summary>
internal static class Medicine
{
    private static readonly Vector2 scratchOnFur = new(158, 566);

    public static void Add(Clinic clinic)
    {
        var tray = clinic.Table.Add("Medicine");
        tray.Active = false;
        tray.Put(Tray, 960, 950, 1.36f, Clinic.Front, new(450, 85));
        var sore = clinic.Body.Add("Sore spot", Pet.PlaceOf(scratchOnFur));
        sore.Active = false;
        var scratch = sore.Add("Scratch").Add(new SpriteRenderer { Sprite = Scratch, Order = Clinic.OnFur });
        var smear = sore.Add("Smear");
        smear.Scale = new(0.6f);
        smear.Add(new SpriteRenderer { Sprite = OintmentSmear, Order = Clinic.OnFur });
        var cream = smear.Add(new DrawingFunctionality());

        var tube = tray.Put(Ointment, 700, 900, 0.72f, Clinic.Tool, new(75, 300), 60);
        tube.Add(new BoxCollider { Offset = new(0, 1.5f), Size = new(1.9f, 3.4f) });
        var rub = tube.Add(new DrawingTool { DrawingController = tray.Add("Creaming").Add(new DrawingController { Brush = tube, BrushRadius = 0.35f, DrawingFunctionalities = [cream] }) });
        tube.Add(new ToolFeedback { AudioDuringDragging = "Veterinarian/Cream" });
        rub.DrawingController.OnDrawingUpdated += _ => scratch.Alpha = 1 - rub.DrawingController.Progress;

        var place = sore.Put(PlasterPlace, 960, 540, 0.6f, Clinic.OnFur);
        place.Add(new BoxCollider { Size = new(3.4f, 2.4f), CatchesTouches = false });
        place.Add(new ScalePulse { ScaleAmplitude = 0.08f, PulseSpeed = 2 });
        var target = place.Add(new DraggableTarget());
        DraggableToTargetObject[] plasters = [.. new DrawingName[] { PlasterStar, PlasterFlower, PlasterPaw, PlasterHeart, PlasterBone }.Select(AddPlaster)];

        clinic.Script.AddMilestone("Medicine")
            .Then(GetReady)
            .Do("Medicine", new UseDrawingToolAction { DrawingTool = rub })
            .Then(new ObjectsEnableSwitchAction { Off = [tube, scratch.Node] })
            .Then(clinic.Praise)
            .Tell("MedicineDone")
            .Do("Bandage", new DragToTargetAction { DraggableObjects = plasters, Enough = 1, DraggedToTargetSound = "Veterinarian/Bandage", DraggedToTargetEffects = [Effects.Sparkle], ParentAfterDrag = sore })
            .Then(clinic.Praise)
            .Tell("BandageDone")
            .Then(new ObjectsEnableSwitchAction { Off = [tray, smear] })
            .IfSkipped(GetReady)
            .IfSkipped(StickOne)
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [tray, smear, place, scratch.Node] });

        DraggableToTargetObject AddPlaster(DrawingName drawing, int i)
        {
            var plaster = tray.Put(drawing, 930 + 135 * i, 935, 0.6f, Clinic.Tool, angle: -24);
            plaster.Add(new BoxCollider { Size = new(2.8f, 1.8f) });
            plaster.Add(new InteractionOutline());
            return plaster.Add(new DraggableToTargetObject { Target = target, RotateToTarget = true });
        }

        void StickOne()
        {
            var plaster = Array.Find(plasters, static plaster => plaster.IsDraggedToTarget) ?? plasters[0];
            plaster.Node.SetParent(sore);
            plaster.Node.WorldPosition = place.WorldPosition;
        }

        void GetReady()
        {
            clinic.SitOnTheTable();
            tray.Active = sore.Active = true;
        }
    }
}
