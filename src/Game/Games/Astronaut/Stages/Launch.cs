using static Wumbles.Art.Games.Astronaut;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>The rocket eats stars until it is full. Then the big red button.</summary>
internal static class Launch
{
    private const float FunnelReach = 1.8f;

    private static readonly float[] portions = [0.7f, 1.5f, 2.3f, 3.1f]; // seconds over the funnel

    public static void Add(Mission mission)
    {
        var place = mission.Places.Add("Launch pad", BgLaunch);
        place.Put(LaunchTower, 610, 525, order: Mission.Behind);
        var arm = place.Put(LaunchArm, 680, 370, order: Mission.Behind, pivot: new(16, 37));
        var rocket = Mission.AddRocket(place, Props.At(850, 880), 1.1f, Mission.Figure);
        var fire = rocket.Put(Wumbles.Art.Games.CountAndFly.Flame, 960, 530, 1.5f, Mission.Figure - 1, new(100, 10));
        fire.ScaleTo(new Vector3(1.4f, 2, 1), 0.1f, Ease.InOutSine).Loop(Cycle.Yoyo);
        fire.Active = false;
        place.Put(FuelTankBack, 1130, 380, 1, Mission.Thing, Vector2.Zero);
        var level = place.Put(FuelLevel, 1150, 920, 1, Mission.Thing + 1, new(0, 420));
        level.Scale = new(1, 0, 1);
        place.Put(FuelTankGlass, 1130, 380, 1, Mission.Thing + 2, Vector2.Zero);
        var funnel = place.Put(FuelFunnel, 1260, 506, 1.06f, Mission.Thing + 3, new(140, 150));
        place.Put(FuelPump, 1540, 400, 1, Mission.Thing, Vector2.Zero);

        var nozzle = place.Put(FuelNozzle, 1590, 345, 1, Mission.Tool, new(30, 170));
        nozzle.Add(new BoxCollider { Offset = new(1.4f, 0.5f), Size = new(3.4f, 2.8f) });
        var hangs = nozzle.Position;
        var stars = nozzle.Add("Stars", new(0, -0.3f, 0));
        for (var i = 0; i < 6; i++)
        {
            var star = stars.Put(FuelStar, 960, 540, 1, Mission.Tool - 1);
            star.MoveYTo(-2.2f, 0.6f, Ease.InQuad).Loop(delay: 0.1f * i);
        }
        var stream = stars.Add(new BoxCollider { Offset = new(0, -1), Size = new(1.2f, 3), CatchesTouches = false });
        nozzle.Add(new ToolFeedback { SeenDuringDragging = stars, Lean = 0.2f });
        var pour = nozzle.Add(new DraggableObject { Tip = stars });
        place.Add("Hose", Props.At(1852, 650)).Add(new Cable { Sprite = FuelHose, Width = 0.36f, Order = Mission.Tool - 1, End = nozzle.Add("Grip", new(1.79f, -0.34f, 0)), Way = new(0.7f, 3), Arrival = new(0.5f, -1.4f) });
        pour.OnDragEnded += () =>
        {
            if (MathF.Abs(stars.WorldPosition.X - funnel.WorldPosition.X) > FunnelReach)
                mission.Script.Remark("FuelBeside");
        };
        var fills = portions.Select((seconds, i) => AddPortion(seconds, (i + 1f) / portions.Length)).ToArray();

        place.Put(LaunchBase, 270, 930, 0.84f, Mission.Thing, new(230, 178));
        var knob = place.Put(LaunchKnobUp, 270, 930, 0.84f, Mission.Thing + 1, new(230, 178));
        knob.Add(new BoxCollider { Size = new(4.4f, 3) });
        knob.Add(new InteractionOutline());
        var dome = place.Put(LaunchDome, 270, 930, 0.84f, Mission.Thing + 2, new(230, 188));
        place.Add(new LaterPictures { Sprites = [LaunchKnobDown, CountLampTomato, CountLampSunny, CountLampLeaf] });
        SpriteRenderer[] lamps = [.. new[] { 110f, 270, 430 }.Select(x => place.Put(CountLamp, x, 630, 1.2f, Mission.Thing).Get<SpriteRenderer>()!)];

        var stage = mission.Script.AddMilestone("Launch")
            .Behind(mission.Script.TransitionScreen, () => mission.Enter(place))
            .Do("Fuel", new UseToolAction { DraggableObjects = [pour], ToolTargets = fills, TargetCompletedAudio = "Astronaut/Planet", TargetCompletedParticles = [Effects.Stars] })
            .Then(() => nozzle.MoveTo(hangs, 0.6f, Ease.InOutSine).Play())
            .Then(() => rocket.HopTo(rocket.Position, 0.5f, 0.4f, Ease.Linear).Play())
            .Tell("FuelDone")
            .Then(() => dome.MoveYTo(dome.Y + 3, 0.5f, Ease.InQuad).Play(() => dome.Active = false))
            .Then(ObjectAppearAction.Grow(lamps.Select(static lamp => lamp.Node)))
            .Do("Launch", new ClickOrSwipeAction { InteractionDetectors = [knob.Add(new InteractionDetector())] })
            .Then(() => knob.Get<SpriteRenderer>()!.Sprite = ((Sprite)LaunchKnobDown) with { Pivot = knob.Get<SpriteRenderer>()!.Sprite!.Pivot })
            .Tell("Countdown");
        Count(NumberName.Three, CountLampTomato, 0);
        Count(NumberName.Two, CountLampSunny, 1);
        Count(NumberName.One, CountLampLeaf, 2);
        stage
            .Say("LiftOff")
            .Then(new PlayAudioAction("Astronaut/Launch"))
            .Then(() => arm.TurnTo(70, 0.8f, Ease.InOutSine).Play())
            .Then(() => ObjectShakeAction.Shake(Session.Current.MainCamera!.Node, 1.6f, 0.1f).Play())
            .Then(LiftOff)
            .Wait(2)
            .Tell("LaunchDone")
            .IfSkipped(() => mission.Enter(place))
            .IfSkipped(new ObjectsEnableSwitchAction { On = [.. lamps.Select(static lamp => lamp.Node)], Off = [rocket, dome] });

        DetectParticleToolTarget AddPortion(float seconds, float height)
        {
            var portion = funnel.Add("Portion", new(0, 0.8f, 0));
            portion.Add(new BoxCollider { Size = new(2.8f, 2), CatchesTouches = false });
            return portion.Add(new DetectParticleToolTarget
            {
                ParticleCollisionDetector = portion.Add(new ParticleCollisionDetector { Stream = stream, Seconds = seconds }),
                Hit = () => level.ScaleTo(new Vector3(1, height, 1), 0.7f, Ease.OutSine).Play(),
            });
        }

        void Count(NumberName number, DrawingName lamp, int i) => stage
            .Then(() =>
            {
                lamps[i].Sprite = lamp;
                lamps[i].Node.PunchScale(new(0.2f, 0.2f, 0), 0.4f, 4).Play();
                NarrationRequests.AnnounceNumberSingle(number);
            })
            .Wait(1);

        void LiftOff()
        {
            fire.Active = true;
            ParticlesPlayer.PlayParticlesSimple(RocketLandingAnimation.Clouds, rocket.WorldPosition);
            rocket.MoveYTo(rocket.Y + 15, 1.6f, Ease.InQuad).Play(() => rocket.Active = false);
        }
    }
}
