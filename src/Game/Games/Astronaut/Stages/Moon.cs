using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>The rocket comes down, the robot hand helps with the crystals, and there is a picture to take home.</summary>
internal static class Moon
{
    private const float HeroSize = 0.78f; // he fits into the rocket behind him
    private const float PhotoSize = 0.94f;
    private const float RocketSize = 1.14f;

    private const float CrystalSize = 0.96f;
    private const float Tilt = -4;
    private const int OverPhoto = Mission.Figure + 2;

    private static readonly Vector3 heroPlace = Props.At(516, 990);
    private static readonly Vector3 rocketPlace = Props.At(270, 840);
    private static readonly Vector3 photoPlace = Props.At(1000, 990);
    private static readonly Vector3 behindBox = Props.At(1515, 428);
    private static readonly Vector3 beyondEdge = Props.At(2500, 330);
    private static readonly Vector3 peeps = Props.At(1640, 300);

    private static readonly (DrawingName Drawing, float Slot)[] crystals = [(StoneRose, 130), (StoneLagoon, 300), (StoneSunny, 470)];
    private static readonly Vector2[] holes = [new(848, 786), new(1058, 772), new(948, 984)]; // none behind another or behind the box

    public static void Add(Mission mission)
    {
        var moon = mission.Places.Add("Moon", BgMoon);
        StarsAnimation.AddTo(moon, isOnMoon: true);
        moon.PutShadow(rocketPlace, 6, Mission.Behind - 1);
        var rocket = Mission.AddRocket(moon, rocketPlace, RocketSize, Mission.Behind);
        var passenger = rocket.Child("Seat")!;
        Routine? steppingOut = null;
        var landing = new RocketLandingAnimation(rocket);
        landing.OnAnimationCompleted += _ => steppingOut = WaitAndDo.Wait(Mission.UntilSteamClears, StepOut);
        moon.Put(PlanetGarden, 1010, 230, 0.8f, Mission.Behind);
        foreach (var hole in holes)
            moon.Put(StoneHole, hole.X, hole.Y - 8, CrystalSize, Mission.Behind - 1, new(128, 50)); // before all else that a photo shows
        moon.PutShadow(Props.At(1470, 1006), 6.4f, Mission.Thing - 1);
        var box = moon.Put(SampleBoxBack, 1470, 1010, 1, Mission.Thing, new(300, 270));
        var hand = RoboHand.Add(moon, Props.At(1330, 300), Mission.Tool + 2);
        var stones = crystals.Zip(holes.Shuffled(), AddCrystal).ToArray();
        moon.Put(SampleBoxFront, 1470, 1010, 1, Mission.Tool + 1, new(300, 270));
        var wall = mission.Places.Add("Photo wall"); // no part of what is on the photo
        var stand = wall.Put(CameraStand, 590, 1004, order: Mission.Thing, pivot: new(180, 606));
        var camera = wall.Put(Wumbles.Art.Games.Astronaut.Camera, 590, 548, 0.94f, Mission.Tool + 6);
        camera.Add(new BoxCollider { Size = new(3.8f, 3.2f) });
        camera.Add(new SpriteRendererOutlineCreator());
        var photo = Photo.Add(wall, Mission.Figure);
        var friend = Planet.Add(moon, "Planet", PlanetCandy, PlanetCandyAsleep, beyondEdge, 0.66f, Mission.Behind);

        mission.Script.AddMilestone("Moon")
            .Behind(mission.Script.TransitionScreen, Arrive)
            .Tell("Landing")
            .Do("Crystals", new AstronautRoboHandDragToTargetAction { RoboHand = hand, DraggableToTargetObjects = stones, DraggedToTargetEffectsPlayer = [Effects.Sparkle] })
            .Then(mission.Praise)
            .Then(hand.Leave)
            .Tell("CrystalsDone")
            .Then(GoToBox)
            .Wait(1.2f) // or the camera would come before its face
            .Then(ObjectAppearAction.Grow(stand, camera))
            .Do("Photo", new ClickOrSwipeAction { InteractionDetectors = [camera.Add(new InteractionDetector())] })
            .Then(Pose)
            .Wait(0.7f)
            .Then(TakePhoto)
            .Then(new PlayAnimationsAction(new TakePhotoAnimation(mission.Scene) { Sound = "Astronaut/Shutter" }))
            .Then(ShowPhoto)
            .Wait(0.8f)
            .Then(() => mission.Hero.PlayReaction(NPCResponseType.Success))
            .Tell("PhotoDone")
            .Wait(2)
            .IfSkipped(() =>
            {
                mission.Enter(moon, photoPlace, PhotoSize, OverPhoto);
                landing.StopAnimation();
                WaitAndDo.Stop(steppingOut);
                (passenger.Active, wall.Active, stand.Active, camera.Active) = (false, true, true, true);
                friend.BeAwake();
                friend.Node.Position = peeps;
                foreach (var stone in stones)
                    (stone.Node.WorldPosition, stone.Node.Scale) = (stone.Target.Node.WorldPosition, stone.Target.Node.Scale);
                hand.Leave();
                hand.Node.Active = false; // it is still on its way out
                TakePhoto();
                hand.Node.Active = true;
                (photo.Frame.Active, photo.Frame.Position, photo.Frame.Angle) = (true, behindBox, Tilt);
            });

        void GoToBox()
        {
            wall.Active = true;
            Mission.FigureOf(mission.Hero).Order = OverPhoto;
            new JumpAnimation { ObjectRoot = mission.Hero.Node, TargetPosition = () => photoPlace, JumpHeight = 1.2f, JumpDuration = 0.7f, UseJumpAnimations = false }.PlayAnimation(); // he grows in the air
            mission.Hero.Node.ScaleTo(PhotoSize, 0.7f, Ease.InOutSine).Play();
        }

        // A planet that was woken wants to be on it, too.
        void Pose()
        {
            friend.BeAwake();
            friend.Node.MoveTo(peeps, 0.5f, Ease.OutBack).Play();
            mission.Hero.PlayReaction(NPCResponseType.Success);
            foreach (var stone in stones)
                stone.Node.PunchScale(new(0.15f, 0.15f, 0), 0.5f, 4).Play();
        }

        void TakePhoto()
        {
            var place = rocket.Position;
            rocket.Position = Props.At(790, 840); // it stands too far away
            var hero = mission.Hero.Get<SkeletonRenderer>()!.Skeleton;
            hero.Cover(true, "lid-left", "lid-right"); // nobody wants to have blinked on a photo
            hero.UpdatePose();
            photo.ObjectToSet = mission.Memory = Photo.Take(Props.At(1240, 570), moon, mission.Hero.Node);
            hero.Cover(false, "lid-left", "lid-right");
            rocket.Position = place;
        }

        void ShowPhoto()
        {
            var frame = photo.Frame;
            (frame.Active, frame.Position, frame.Scale) = (true, Props.At(590, 760), new(0.2f));
            Motion.Together(frame.HopTo(behindBox, 1, 0.7f, Ease.InOutSine), frame.ScaleTo(0.93f, 0.7f, Ease.OutSine), frame.TurnTo(Tilt, 0.7f, Ease.OutSine)).Play();
        }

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

        Crystal AddCrystal((DrawingName Drawing, float Slot) crystal, Vector2 hole)
        {
            var stone = moon.Put(crystal.Drawing, hole.X, hole.Y, CrystalSize, Mission.Tool, new(128, 214));
            stone.Add(new BoxCollider { Offset = new(0, 0.9f), Size = new(2.2f, 2.4f) });
            stone.Add(new DraggingStartAnimator { Lean = 0.6f });
            var slot = moon.Add("In the box", Props.At(1170 + crystal.Slot, 850));
            slot.Scale = new(0.8f);
            slot.Add(new BoxCollider { Size = new(1.8f, 2), CatchesTouches = false });
            var thing = stone.Add(new Crystal { Box = box.Get<SpriteRenderer>()!, Target = slot.Add(new DraggableTarget()), ScaleToTarget = true, ComesByTap = true });
            var picture = stone.Get<SpriteRenderer>()!;
            thing.OnDragStarted += () => picture.Order = Mission.Tool + 2; // before the box, until it drops in
            thing.OnDragStarted += () => mission.Script.Remark("CrystalsGrab");
            thing.OnDragEnded += () => picture.Order = Mission.Tool;
            thing.OnReturningToStart += _ =>
            {
                mission.Script.Remark("CrystalsBeside");
                WaitAndDo.Wait(0.1f, () => mission.Hero.PointAt(box), mission.Hero); // it still looks at the crystal
            };
            return thing;
        }
    }
}
