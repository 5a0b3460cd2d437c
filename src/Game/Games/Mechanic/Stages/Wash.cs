using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>In the yard: the sponge for the mud, and the water for the foam.</summary>
internal static class Wash
{
    public static void Add(Garage garage)
    {
        var yard = garage.Places.Add("Yard", BgYard);
        var car = garage.Vehicle;
        yard.Put(Bucket, 190, 1010, 1.1f, Garage.Thing, new(140, 320));

        var mud = car.Dirt.Add(new DrawingFunctionality { DrawMode = DrawMode.Erase });
        var sponge = yard.Put(Sponge, 200, 720, 1.1f, Garage.Tool, angle: -12);
        sponge.Add(new BoxCollider { Size = new(3.2f, 2.2f) });
        var rub = sponge.Add(new DrawingTool { DrawingController = yard.Add("Rubbing").Add(new DrawingController { Brush = sponge, BrushRadius = 1.2f, DrawingFunctionalities = [mud] }) });
        sponge.Add(new ToolFeedback());
        sponge.Add(new DrawingAudioPlayer { DrawingController = rub.DrawingController, DrawingUpdatedAudio = "Mechanic/Sponge" });

        var gun = yard.Put(WaterGun, 1290, 940, 1, Garage.Tool);
        gun.Active = false;
        gun.Add(new BoxCollider { Size = new(3, 2.1f) });
        var water = gun.Add("Water", new(-1.36f, 0.27f, 0));
        water.Add(new ParticleSystem { Effect = Spray, Order = Garage.Tool - 1 });
        var stream = water.Add(new BoxCollider { Offset = new(-1.3f, 0), Size = new(2.4f, 1.6f), CatchesTouches = false });
        var rinse = gun.Add(new DraggableObject { Tip = water });
        gun.Add(new ToolFeedback { AudioDuringDragging = "Mechanic/Water", SeenDuringDragging = water, Lean = 0.3f });
        var foam = Foam.Add(car.Body, stream);
        rub.DrawingController.OnDrawingUpdated += hasProgressed =>
        {
            if (hasProgressed)
                foam.GrowAround(sponge.WorldPosition);
        };

        garage.Script.AddMilestone("Wash")
            .Behind(garage.Script.TransitionScreen, Arrive)
            .Do("Wash", new UseDrawingToolAction { DrawingTool = rub })
            .Then(foam.GrowAll)
            .Then(new ObjectsEnableSwitchAction { On = [gun], Off = [sponge] })
            .Do("Rinse", new UseToolAction { DraggableObjects = [rinse], ToolTargets = foam.Targets, TargetCompletedParticles = [Effects.Sparkle] })
            .Then(garage.Praise)
            .Tell("WashDone")
            .Then(() => car.Dirt.Active = false)
            .IfSkipped(Arrive)
            .IfSkipped(foam.Vanish)
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [car.Dirt, sponge], On = [gun] });

        void Arrive()
        {
            car.OpenBonnet(false);
            garage.Enter(yard, Props.At(871, 886), 0.98f, Props.At(1620, 960), 0.98f);
        }
    }

    private static ParticleEffect Spray => new()
    {
        Sprites = [Art.Particles.Drop, Art.Particles.Dot],
        Colors = [Color.Hex("#8BD0F8"), Color.Hex("#6FC1F3"), Color.White],
        Loops = true,
        Rate = 90,
        Life = (0.25f, 0.4f),
        Speed = (6, 9),
        Direction = (166, 194),
        Force = new(0, -6),
        Size = (0.16f, 0.34f),
        Angle = (80, 100),
    };
}
