using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>The rocket eats stars until it is full. Then the big red button.</summary>
internal static class Launch
{
    private const float Screen = 10.8f; // high
    private const float Up = 2 * Screen;
    private const float RocketSize = 1.18f;

    // As the flight begins.
    private static readonly Vector3 inSky = Rocks.Start + new Vector3(0, Up - Mission.HalfRocket * Rocks.RocketSize, 0);

    public static void Add(Mission mission)
    {
        var place = mission.Places.Add("Launch pad", BgLaunch);
        AddSky(BgAscent2Dusk, Up, isTop: true);
        AddSky(BgAscent1Clouds, Screen);
        Planet.Add(place, "Planet", PlanetCandy, PlanetCandyAsleep, Props.At(960, 420) + new Vector3(0, Up, 0), 0.5f, Mission.Behind);
        Planet.Add(place, "Planet", PlanetRing, PlanetRingAsleep, Props.At(1500, 330) + new Vector3(0, Up, 0), 0.6f, Mission.Behind);

        place.Put(LaunchTower, 640, 525, order: Mission.Behind);
        var arm = place.Put(LaunchArm, 720, 330, order: Mission.Behind, pivot: new(16, 37));
        var rocket = Mission.AddRocket(place, Props.At(850, 885), RocketSize, Mission.Figure);
        var passenger = rocket.GetBelow<WumbleWorldSpineController>()!;
        var chewsUntil = 0.0;
        var trembling = rocket.Add(new IdleShakeAnimation { AutoStart = false, RotationalShakeAmount = 0.6f, PositionShakeAmount = new(0.08f), PositionShakeDurationX = 0.05f });
        Tween flight = default;
        var fire = rocket.Put(FlameLong, 960, 530, 0.5f, Mission.Figure - 1, new(100, 10));
        fire.Active = false;
        var smoke = place.Put(LaunchSmoke, 850, 960, 0.4f, Mission.Thing + 7, new(350, 290));
        smoke.Active = false;

        place.Put(FuelPump, 1575, 400, 1, Mission.Thing, Vector2.Zero);
        var nozzle = place.Put(FuelNozzle, 1600, 482, 1, Mission.Tool, new(30, 170));
        nozzle.Add(new BoxCollider { Offset = new(1.4f, 0.5f), Size = new(3.4f, 2.8f) });
        var mouth = nozzle.Add("Mouth", new(0, -0.1f, 0));
        nozzle.Add(new DraggingStartAnimator { Lean = 0.2f });
        var pour = nozzle.Add(new DraggableObject { Tip = mouth });
        place.Add("Hose", Props.At(1887, 650)).Add(new Cable { Sprite = FuelHose, Width = 0.36f, Order = Mission.Tool - 1, End = nozzle.Add("Grip", new(2.16f, -0.42f, 0)), Way = new(0.3f, 2.2f), Arrival = new(0.5f, -0.9f) });
        var tank = StarTank.Add(place, pour, mouth);
        tank.Missed += () => mission.Script.Remark("FuelBeside");
        tank.Gulped += Gulp;

        place.Put(CountPost, 120, 946, 0.74f, Mission.Thing, new(90, 630));
        SpriteRenderer[] lamps = [.. new[] { 543f, 647, 750 }.Select(y => place.Put(CountLamp, 120, y, 0.74f, Mission.Thing).Get<SpriteRenderer>()!)];
        place.Put(LaunchBase, 330, 950, 0.8f, Mission.Thing, new(230, 178));
        var knob = place.Put(LaunchKnobUp, 330, 950, 0.8f, Mission.Thing + 1, new(230, 178));
        knob.Add(new BoxCollider { Size = new(4.4f, 3) });
        knob.Add(new SpriteRendererOutlineCreator());
        knob.Add(new InteractionDetector());
        var button = knob.Add(new LaunchButton
        {
            ButtonAnimator = new()
            {
                Bools = new Dictionary<string, Action<bool>> { [LaunchButton.DownString] = isDown => ShowKnob(isDown ? LaunchKnobDown : LaunchKnobUp) },
                Triggers = new Dictionary<string, Action> { [LaunchButton.ClickString] = () => ShowKnob(LaunchKnobDown) },
            },
        });
        var dome = place.Put(LaunchDome, 330, 950, 0.8f, Mission.Thing + 2, new(230, 188));
        place.Add(new LaterPictures { Sprites = [LaunchKnobDown, CountLampTomato, CountLampSunny, CountLampLeaf] });

        var stage = mission.Script.AddMilestone("Launch")
            .Behind(mission.Script.TransitionScreen, () => mission.Enter(place))
            .Do("Fuel", new AnimateScaleOnParticleHit { DraggableObject = pour, StarTank = tank, PartAudio = "Astronaut/Planet", PartParticles = [Effects.Stars] })
            .Then(() => tank.Empty(1.2f).Play())
            .Wait(1.2f)
            .Then(() => rocket.HopTo(rocket.Position, 0.5f, 0.4f, Ease.Linear).Play())
            .Tell("FuelDone")
            .Then(() => dome.MoveYTo(dome.Y + 3, 0.5f, Ease.InQuad).Play(() => dome.Active = false))
            .Do("Launch", new LaunchButtonClickDetectorAction(button))
            .Tell("Countdown");
        Count(NumberName.Three, CountLampTomato, 0);
        Count(NumberName.Two, CountLampSunny, 1);
        Count(NumberName.One, CountLampLeaf, 2);
        stage
            .Say("LiftOff")
            .Then(new PlayAudioAction("Astronaut/Launch"))
            .Then(() => arm.TurnTo(70, 0.8f, Ease.InOutSine).Play())
            .Then(LiftOff)
            .Wait(3.2f)
            .Say("LaunchDone")
            .Wait(3.8f)
            .Then(RememberSky)
            .IfSkipped(() =>
            {
                flight.Stop(); // it would take the camera along into the next stage
                trembling.StopAnimation();
                mission.Enter(place);
                tank.Unplug(isSkipped: true);
                (dome.Active, fire.Active, smoke.Active) = (false, true, true);
                (rocket.Position, rocket.Scale) = (inSky, new(Rocks.RocketSize));
                Session.Current.MainCamera!.Node.Y = Up;
            });

        void AddSky(DrawingName drawing, float height, bool isTop = false) =>
            place.Add("Sky", new(0, height, 0)).Add(new Backdrop { Sprite = place.Session.Get<Drawings>().Background(drawing), SidesOnly = !isTop });

        void Gulp()
        {
            rocket.PunchScale(new(0.03f, 0.03f, 0), 0.25f, 4).Play();
            if (Time.Now >= chewsUntil)
                chewsUntil = Time.Now + passenger.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.EatMix, returnToPrevious: true);
        }

        void ShowKnob(DrawingName drawing)
        {
            var picture = knob.Get<SpriteRenderer>()!;
            picture.Sprite = ((Sprite)drawing) with { Pivot = picture.Sprite!.Pivot };
        }

        void Count(NumberName number, DrawingName lamp, int i) => stage
            .Then(() =>
            {
                lamps[i].Sprite = lamp;
                lamps[i].Node.PunchScale(new(0.2f, 0.2f, 0), 0.4f, 4).Play();
                NarrationRequests.AnnounceNumberSingle(number);
            })
            .Wait(1);

        void RememberSky()
        {
            rocket.Active = false;
            mission.LatestSky = new(Session.Current.MainCamera!.WideView.Grow(0.5f), place);
            rocket.Active = true;
        }

        // It trembles, it leaves, and the picture goes up with it until the sky is dark.
        void LiftOff()
        {
            (fire.Active, smoke.Active) = (true, true);
            tank.Unplug();
            passenger.PlayRandomWinAnimation();
            ParticlesPlayer.PlayParticlesSimple(RocketLandingAnimation.Clouds, rocket.WorldPosition);
            smoke.ScaleTo(1.1f, 1.2f, Ease.OutSine).Play();
            fire.Scale = new(0.7f, 0.13f, 1);
            var camera = Session.Current.MainCamera!.Node;
            Motion.Sequence(
                Motion.Call(trembling.PlayAnimation),
                Motion.Pause(1.2f),
                Motion.Call(trembling.StopAnimation),
                Motion.Together(
                    fire.ScaleTo(new Vector3(0.9f, 1, 1), 1.5f, Ease.InQuad), // no longer than the way down to the smoke
                    Motion.Sequence(rocket.MoveYTo(rocket.Y + 2.5f, 0.9f, Ease.InQuad), rocket.MoveYTo(inSky.Y, 2.9f, Ease.InOutQuad)),
                    Motion.Sequence(Motion.Pause(0.8f), camera.MoveYTo(Up, 3, Ease.InOutQuad)),
                    rocket.MoveXTo(inSky.X, 3.8f, Ease.InOutSine),
                    Motion.Sequence(Motion.Pause(1.2f), rocket.ScaleTo(Rocks.RocketSize, 2.6f, Ease.InOutSine))),
                fire.ScaleTo(new Vector3(0.6f, 0.5f, 1), 0.6f, Ease.OutSine)).Play(ref flight);
        }
    }
}
