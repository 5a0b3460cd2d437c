using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Space dust covers the window of the cockpit.</summary>
internal static class DustyWindow
{
    private const int Behind = Mission.Behind - 1; // what they are made of needs some room below the dust

    public static void Add(Mission mission)
    {
        var cockpit = mission.Places.Add("Cockpit", Wumbles.Art.Games.Shared.BgSpace, isSeenFromAbove: true);
        StarsAnimation.AddTo(cockpit);
        Planet.Add(cockpit, "Planet", PlanetRing, PlanetRingAsleep, Props.At(620, 420), 0.7f, Behind);
        Planet.Add(cockpit, "Planet", PlanetGarden, PlanetGardenAsleep, Props.At(1280, 500), 0.8f, Behind);
        var dust = new DrawingFunctionality { DrawingRenderer = cockpit.Put(WindowDust, 960, 450, order: Mission.Figure).Get<SpriteRenderer>()!, DrawMode = DrawMode.Erase };
        cockpit.Add("Wall").Add(new Backdrop { Sprite = BgCockpit, Order = Mission.Thing });
        cockpit.AddTable(BgCockpit, Mission.Thing + 2);
        cockpit.Add("Monitor", Props.At(960, 955)).Add(new TextureScroller { Sprite = MonitorWave, Order = Mission.Thing + 3, AnimationDuration = 4 });
        var desk = cockpit.Add("Desk", Props.At(1500, 880));
        var cloth = cockpit.Put(Cloth, 1500, 880, order: Mission.Tool);
        cloth.Add(new BoxCollider { Size = new(3, 2.4f) });
        var rub = cloth.Add(new DrawingTool { DrawingController = cockpit.Add("Rubbing").Add(new DrawingController { DetectionTransform = cloth, DrawingFunctionalities = [dust] }), CustomReturnPosition = desk });
        var pane = cockpit.Add("Pane", dust.Area.Center.WithZ(0));
        pane.Add(new BoxCollider { Size = dust.Area.Size + new Vector2(1) }); // a rub may begin a finger's width beside it
        var fingers = pane.Add(new InteractionDetector());
        fingers.OnTouchDown += (_, place) =>
        {
            if (!rub.IsDragging)
                cloth.WorldPosition = place.WithZ(cloth.WorldPosition.Z);
        };
        rub.ComeToFingersOn(fingers);
        cloth.Add(new DraggingStartAnimator());
        cloth.Add(new DrawingAudioPlayer { DrawingController = rub.DrawingController, DrawingUpdatedAudio = "Astronaut/Cloth" });
        var flying = cloth.Add("Dust").Add(new ParticleSystem { Effect = Effects.Dust.Effect with { Loops = true, Duration = 1, Burst = 0, Rate = 22, Shape = EmitterShape.Circle, EmitterSize = new(1.2f) }, Order = Mission.Tool + 1, PlaysOnStart = false });
        cloth.Add(new DrawingParticlesPlayer { DrawingController = rub.DrawingController, DrawingParticlesToPlay = [flying.Node.Add(new ParticlesPlayer())] });

        mission.Script.AddMilestone("Window")
            .Behind(mission.Script.TransitionScreen, Arrive)
            .Do("Window", new UseDrawingToolAction { DrawingTool = rub })
            .Then(() => cloth.HopTo(desk.Position, 0.6f, 0.6f, Ease.InQuad).Play())
            .Then(() => mission.Hero.PlayReaction(NPCResponseType.Success))
            .Tell("WindowDone")
            .IfSkipped(Arrive)
            .IfSkipped(dust.CompleteDrawing);

        // Behind the controls.
        void Arrive() => mission.Enter(cockpit, Props.At(262, 990), 0.8f, Mission.Thing + 1);
    }
}
