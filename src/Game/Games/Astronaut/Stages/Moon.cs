using Activities;
using Audio;
using Utility;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Crystals for the box, a picture to take home, and good night.</summary>
internal static class Moon
{
    private static readonly (DrawingName Drawing, float X, float Y, float Slot)[] crystals = [(StoneLagoon, 850, 908, 300), (StoneSunny, 1010, 772, 470), (StoneRose, 1270, 768, 130)];

    public static void Add(Mission mission)
    {
        var moon = mission.AddPlace("Moon", BgMoon);
        Mission.AddRocket(moon, Props.At(230, 750), 0.74f, Mission.Behind, isManned: false);
        moon.Put(PlanetGarden, 1010, 230, 0.8f, Mission.Behind);
        moon.Put(SampleBoxBack, 1470, 1010, 1, Mission.Thing, new(300, 270));
        moon.Put(SampleBoxFront, 1470, 1010, 1, Mission.Tool + 1, new(300, 270));
        var stones = crystals.Select(AddCrystal).ToArray();
        var camera = moon.Put(Wumbles.Art.Games.Astronaut.Camera, 1640, 420, order: Mission.Tool);
        camera.Add(new BoxCollider { Size = new(3.2f, 2.6f) });
        camera.Add(new InteractionOutline());
        camera.Active = false;

        mission.Script.AddMilestone("Moon")
            .Behind(mission.Script.TransitionScreen, () => mission.Enter(moon, Props.At(500, 970), 0.94f))
            .Then(new PlayAudioAction("Astronaut/Landing"))
            .Tell("Landing")
            .Do("Crystals", new DragToTargetAction { DraggableObjects = stones, DraggedToTargetEffects = [Effects.Sparkle] })
            .Then(mission.Praise)
            .Tell("CrystalsDone")
            .Then(ObjectAppearAction.Grow(camera))
            .Do("Photo", new ClickOrSwipeAction { InteractionDetectors = [camera.Add(new InteractionDetector())], HideDetectorAfterClick = true })
            .Then(new PlayAnimationsAction(new TakePhotoAnimation(mission.Scene)))
            .Tell("PhotoDone")
            .Then(Celebrate)
            .Tell("Home")
            .Tell("Farewell")
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        DraggableToTargetObject AddCrystal((DrawingName Drawing, float X, float Y, float Slot) crystal)
        {
            moon.Put(StoneHole, crystal.X, crystal.Y - 8, 1.1f, Mission.Thing - 1, new(128, 50));
            var stone = moon.Put(crystal.Drawing, crystal.X, crystal.Y, 1.1f, Mission.Tool, new(128, 214));
            stone.Add(new BoxCollider { Offset = new(0, 0.9f), Size = new(2.2f, 2.4f) });
            stone.Add(new ToolFeedback { Lean = 0.6f });
            var slot = moon.Add("In the box", Props.At(1170 + crystal.Slot, 950));
            slot.Scale = new(0.8f);
            slot.Add(new BoxCollider { Size = new(4, 4), CatchesTouches = false });
            return stone.Add(new DraggableToTargetObject { Target = slot.Add(new DraggableTarget()), ScaleToTarget = true });
        }

        void Celebrate()
        {
            mission.Hero.PlayReaction(NPCResponseType.Success);
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Props.At(960, 300));
            ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, Props.At(960, -60));
            AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete);
        }
    }
}
