using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>The rocket comes down, the robot hand helps with the crystals, and there is a picture to take home.</summary>
internal static class Moon
{
    private const float HeroSize = 0.94f;

    private static readonly Vector3 heroPlace = Props.At(500, 970);

    private static readonly (DrawingName Drawing, float X, float Y, float Slot)[] crystals = [(StoneLagoon, 850, 908, 300), (StoneSunny, 1010, 772, 470), (StoneRose, 1270, 768, 130)];

    public static void Add(Mission mission)
    {
        var moon = mission.Places.Add("Moon", BgMoon);
        moon.PutShadow(Props.At(230, 750), 4, Mission.Behind - 1);
        var rocket = Mission.AddRocket(moon, Props.At(230, 750), 0.74f, Mission.Behind);
        var passenger = rocket.Child("Passenger")!;
        var landing = new RocketLandingAnimation(rocket);
        landing.OnAnimationCompleted += _ => StepOut();
        moon.Put(PlanetGarden, 1010, 230, 0.8f, Mission.Behind);
        moon.PutShadow(Props.At(1470, 1006), 6.4f, Mission.Thing - 1);
        moon.Put(SampleBoxBack, 1470, 1010, 1, Mission.Thing, new(300, 270));
        var hand = RoboHand.Add(moon, Props.At(1330, 300), Mission.Tool + 2);
        var stones = crystals.Select(AddCrystal).ToArray();
        moon.Put(SampleBoxFront, 1470, 1010, 1, Mission.Tool + 1, new(300, 270));
        var camera = moon.Put(Wumbles.Art.Games.Astronaut.Camera, 960, 500, order: Mission.Tool + 6);
        camera.Add(new BoxCollider { Size = new(3.2f, 2.6f) });
        camera.Add(new InteractionOutline());
        camera.Active = false;
        var wall = mission.Places.Add("Photo wall"); // no part of what is on the photo
        var photo = Photo.Add(wall, Mission.Tool + 8, Props.At(560, 690), 0.62f, moon, mission.Hero.Node);

        mission.Script.AddMilestone("Moon")
            .Behind(mission.Script.TransitionScreen, Arrive)
            .Tell("Landing")
            .Do("Crystals", new DragToTargetAction { DraggableObjects = stones, DraggedToTargetEffects = [Effects.Sparkle] })
            .Then(mission.Praise)
            .Then(hand.Leave)
            .Tell("CrystalsDone")
            .Then(ObjectAppearAction.Grow(camera))
            .Do("Photo", new ClickOrSwipeAction { InteractionDetectors = [camera.Add(new InteractionDetector())], HideDetectorAfterClick = true })
            .Then(new PlayAnimationsAction(new TakePhotoAnimation(mission.Scene) { Sound = "Astronaut/Shutter" }))
            .Then(() => wall.Active = true)
            .Then(() => Photo.Show(photo, Props.At(1230, 470)).Play())
            .Then(() => mission.Hero.PlayReaction(NPCResponseType.Success))
            .Tell("PhotoDone")
            .Wait(1)
            .IfSkipped(() =>
            {
                mission.Enter(moon, heroPlace, HeroSize);
                landing.StopAnimation();
                (passenger.Active, camera.Active, wall.Active, photo.Active) = (false, false, true, true);
            });

        void Arrive()
        {
            mission.Enter(moon, heroPlace, HeroSize);
            mission.Hero.Node.Active = false;
            landing.PlayAnimation();
        }

        void StepOut()
        {
            passenger.Active = false;
            var hero = mission.Hero.Node;
            hero.Active = true;
            hero.WorldPosition = rocket.WorldPosition;
            hero.Scale = new(0.5f);
            Motion.Together(hero.HopTo(heroPlace, 1.6f, 0.7f, Ease.Linear), hero.ScaleTo(HeroSize, 0.7f, Ease.OutSine)).Play(mission.Praise);
        }

        DraggableToTargetObject AddCrystal((DrawingName Drawing, float X, float Y, float Slot) crystal)
        {
            moon.Put(StoneHole, crystal.X, crystal.Y - 8, 1.1f, Mission.Thing - 1, new(128, 50));
            var stone = moon.Put(crystal.Drawing, crystal.X, crystal.Y, 1.1f, Mission.Tool, new(128, 214));
            stone.Add(new BoxCollider { Offset = new(0, 0.9f), Size = new(2.2f, 2.4f) });
            stone.Add(new ToolFeedback { Lean = 0.6f });
            var slot = moon.Add("In the box", Props.At(1170 + crystal.Slot, 872));
            slot.Scale = new(0.8f);
            slot.Add(new BoxCollider { Size = new(4, 4), CatchesTouches = false });
            var thing = stone.Add(new DraggableToTargetObject { Target = slot.Add(new DraggableTarget()), ScaleToTarget = true });
            thing.OnReturningToStart += _ => mission.Script.Remark("CrystalsBeside");
            hand.Serve(thing);
            return thing;
        }
    }
}
