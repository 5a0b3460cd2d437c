using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Space dust covers the window of the cockpit.</summary>
internal static class DustyWindow
{
    public static void Add(Mission mission)
    {
        var cockpit = mission.Places.Add("Cockpit", Wumbles.Art.Games.CountingGalaxy.BgSpace, isSeenFromAbove: true);
        cockpit.Put(PlanetRing, 620, 420, 0.7f, Mission.Behind);
        cockpit.Put(PlanetGarden, 1280, 500, 0.9f, Mission.Behind);
        var dust = cockpit.Put(WindowDust, 960, 450, order: Mission.Figure).Add(new DrawingFunctionality { DrawMode = DrawMode.Erase, RequiredCompletionPercentage = 0.8f });
        cockpit.Add("Wall").Add(new Backdrop { Sprite = BgCockpit, Order = Mission.Thing });
        var cloth = cockpit.Put(Cloth, 1500, 880, order: Mission.Tool);
        cloth.Add(new BoxCollider { Size = new(3, 2.4f) });
        var rub = cloth.Add(new DrawingTool { DrawingController = cockpit.Add("Rubbing").Add(new DrawingController { Brush = cloth, BrushRadius = 1.3f, DrawingFunctionalities = [dust] }) });
        cloth.Add(new ToolFeedback());
        cloth.Add(new DrawingAudioPlayer { DrawingController = rub.DrawingController, DrawingUpdatedAudio = "Astronaut/Cloth" });

        mission.Script.AddMilestone("Window")
            .Behind(mission.Script.TransitionScreen, Arrive)
            .Do("Window", new UseDrawingToolAction { DrawingTool = rub })
            .Then(() => mission.Hero.PlayReaction(NPCResponseType.Success))
            .Tell("WindowDone")
            .IfSkipped(Arrive)
            .IfSkipped(dust.Complete);

        // At the controls, with its eyes on the cloth.
        void Arrive() => mission.Enter(cockpit, Props.At(330, 1190), 0.9f, Mission.Tool - 1);
    }
}
