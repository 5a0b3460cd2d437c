/*
 * Plays the running and driving games with simulated touches and simulated time: pedals, lanes,
 * obstacles, generators and whole runs. The constructor adds the camera that turns world points
 * into the screen points a finger needs. A test builds its components, lets 0.1 seconds pass so
 * that they can set themselves up, and only then starts movement, generation or the game. After
 * that it steps the session and compares positions and counted events. The private helpers at the
 * end build the obstacles, generators and runs that several tests share.
 */
namespace Wumbles.Game.Tests;

public sealed class RunnerTests : GameTest
{
    /// <summary>
    /// Converts world points for touches, and is itself moved where a test wants the road to pass
    /// by.
    /// </summary>
    private readonly Camera camera;

    public RunnerTests() => camera = Session.Scene.Add("Camera").Add(new Camera());

    /// <summary>
    /// The circle has radius 1 and lies at height -4, so a press at (x, -4) meets its middle. The
    /// lane test uses it as a plain button.
    /// </summary>
    private InteractionDetector AddPedal(float x)
    {
        var pedal = Session.Scene.Add("Pedal", new(x, -4, 0));
        pedal.Add(new CircleCollider { Radius = 1 });
        return pedal.Add(new InteractionDetector());
    }

    /// <summary>Also a car that hardly moves any more, or stands.</summary>
    [Theory]
    [InlineData(2f)]
    [InlineData(0.1f)]
    [InlineData(0f)]
    public void ACarReachesItsLine(float gasSeconds)
    {
        var pedals = Session.Scene.Add("Pedals").Add(new GasBrakePedals { GasDetector = AddPedal(6), BrakeDetector = AddPedal(-6) });
        var car = Session.Scene.Add("Car").Add(new RunnerGasBrakeMovement { Pedals = pedals });
        var stops = 0;
        car.OnCarStopped += () => stops++;
        Session.StepFor(0.1f);
        car.StartMovement();
        // At 0 no finger comes down, and the car is asked to stop from a standstill; 0.1 leaves it
        // with hardly any speed.
        if (gasSeconds > 0)
        {
            Session.Input.Press(camera.WorldToScreen(new(6, -4, 0)));
            Session.StepFor(gasSeconds);
            Session.Input.Release(camera.WorldToScreen(new(6, -4, 0)));
            Session.StepFor(0.2f);
        }
        // Measured from where the car is now, so it has 4 units to go however long the gas was
        // held.
        var line = car.Node.X + 4;
        car.StopAtPosition(line);
        Assert.True(Session.StepUntil(() => stops > 0, 8));
        Assert.Equal(line, car.Node.X, 0.02f);
        // One more second shows that a car at its line doesn't report its stop again.
        Session.StepFor(1);
        Assert.Equal(1, stops);
    }

    /// <summary>Also one that came before the pedals did.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AFingerThatWaitsOnTheGasDrivesFromTheStart(bool arePedalsThere)
    {
        var pedals = Session.Scene.Add("Pedals").Add(new GasBrakePedals { GasDetector = AddPedal(6), BrakeDetector = AddPedal(-6) });
        var car = Session.Scene.Add("Car").Add(new RunnerGasBrakeMovement { Pedals = pedals });
        // If false, the finger lands where no active pedal is, and the pedal appears under it half
        // a second later. The gas must then take up a touch that began without it.
        pedals.GasDetector.Node.Active = arePedalsThere;
        Session.StepFor(0.1f);
        Session.Input.Press(camera.WorldToScreen(new(6, -4, 0)));
        Session.StepFor(0.5f);
        pedals.GasDetector.Node.Active = true;
        // The gas is held by now, but before StartMovement it must not move the car.
        Assert.Equal(0, car.Node.X);
        car.StartMovement();
        Session.StepFor(0.5f);
        Assert.True(car.Node.X > 1);
    }

    /// <summary>It also gets there when the gas is let go.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ACarLetsOthersCross(bool holdsGas)
    {
        var scene = Session.Scene;
        var pedals = scene.Add("Pedals").Add(new GasBrakePedals { GasDetector = AddPedal(6), BrakeDetector = AddPedal(-6) });
        var road = scene.Add("Car", new(0, 2, 0));
        road.Add(new CircleCollider());
        var duck = scene.Add("Duck", new(22, 3, 0));
        // The duck walks from height 3 to the pond at -3, across the road at x 22, while the car
        // has to wait at x 20.
        var crossing = scene.Add("Crossing").Add(new CrosswalkSituation { StopPosition = scene.Add("Line", new(20, 0, 0)), Pedestrians = [(duck, scene.Add("Pond", new(22, -3, 0)))] });
        var ends = 0;
        crossing.OnSituationEnded += () => ends++;
        var driver = road.Add(new GasBrakeRunnerPlayerController
        {
            MovementController = road.Add(new RunnerGasBrakeMovement { Pedals = pedals }),
            FinalStopPosition = scene.Add("End", new(90, 0, 0)),
            CrosswalkSituations = [crossing],
        });
        Session.StepFor(0.1f);
        driver.Initialize();
        Session.Input.Press(camera.WorldToScreen(new(6, -4, 0)));
        // Letting go at 12 comes before the crossing begins at about 15, so without gas the car
        // must cover the rest by itself.
        Assert.True(Session.StepUntil(() => road.X > 12, 20));
        if (!holdsGas)
            Session.Input.Release(camera.WorldToScreen(new(6, -4, 0)));
        Assert.True(Session.StepUntil(() => crossing.HasStarted, 20));
        // The crossing takes over 5 units before its line: 20 - 5 = 15. The tolerance is wide
        // because the car is still moving when the step ends.
        Assert.Equal(15, road.X, 0.3f);
        Assert.True(Session.StepUntil(() => ends > 0, 20));
        Assert.Equal(20, road.X, 0.02f);
        Assert.Equal(-3, duck.Y, 0.01f);
        // StepUntil tells whether the car got past 22 within 3 seconds. With the finger on the gas
        // it drives on; without it, it must still be short of that, so the wait has to run out.
        Assert.Equal(holdsGas, Session.StepUntil(() => road.X > 22, 3));
    }

    [Fact]
    public void ATapOnALaneLeadsThere()
    {
        var runner = Session.Scene.Add("Runner");
        var button = AddPedal(6);
        // Speed 0 takes the drive forward out of the test, which looks at heights alone.
        var lanes = runner.Add(new RunnerLinesMovementController { TouchArea = RunnerMovementControllerBase.AddTouchArea(camera), MovementLinesY = [0, 1.5f, 3], ChangeLineButtons = [button], MovementSpeed = 0 });
        Session.StepFor(0.1f);
        lanes.StartMovement();
        // A tap at 2.8 goes to the nearest lane, 3, and one at 1.4 to 1.5. The last two hit the
        // button: it leads one lane up, from 1.5 to 3, and from the topmost round to 0. It also
        // has to win over the touch area, as the lane nearest to its height of -4 would be 0.
        foreach (var (place, lane) in new (Vector2, float)[] { (new(0, 2.8f), 3), (new(3, 1.4f), 1.5f), (new(6, -4), 3), (new(6, -4), 0) })
        {
            lanes.StartMovement(); // a place may begin what has begun by itself, or begin once more
            Tap(camera.WorldToScreen(place.WithZ(0)));
            Session.StepFor(0.6f);
            Assert.Equal(lane, runner.Y, 0.01f);
        }
    }

    /// <summary>Wherever the finger took hold of it, and no other one interferes.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.9f)]
    public void AFingerTakesTheRunnerToAnotherLane(float grip)
    {
        var runner = Session.Scene.Add("Runner");
        // The box reaches from 0 to 1.4 above the node, so both grips, 0 and 0.9, take hold of it.
        runner.Add(new BoxCollider { Offset = new(0, 0.7f), Size = new(2, 1.4f) });
        var lanes = runner.Add(new RunnerLinesMovementController { TouchArea = RunnerMovementControllerBase.AddTouchArea(camera), Handles = [runner.Add(new InteractionDetector())], MovementLinesY = [0, 1.5f, 3], MovementSpeed = 0 });
        Session.StepFor(0.1f);
        lanes.StartMovement();
        Session.Input.Press(camera.WorldToScreen(new(0, grip, 0)));
        // Ways are counted from the grip, not from the runner's middle. 0.6 is too little to leave
        // lane 0, and 1.2 leads to 1.5. Back at 0.7 the finger is a little nearer to 0 (0.7 away
        // against 0.8), yet the runner stays, so that a finger near the middle doesn't make it
        // flicker between two lanes. 4 lies beyond the last lane and ends at 3.
        foreach (var (way, lane) in new[] { (0.6f, 0f), (1.2f, 1.5f), (0.7f, 1.5f), (4, 3), (0, 0) })
        {
            Session.Input.Move(camera.WorldToScreen(new(0, grip + way, 0)));
            Session.StepFor(0.6f);
            Assert.Equal(lane, runner.Y, 0.01f);
        }
    }

    [Fact]
    public void ARunnerIsNotSteeredIntoWhatStandsInItsWay()
    {
        var runner = Session.Scene.Add("Runner");
        // Neither box catches touches, so they can't take the finger away from the touch area.
        runner.Add(new BoxCollider { CatchesTouches = false });
        var crate = Session.Scene.Add("Crate", new(0, 2, 0));
        crate.Add(new BoxCollider { CatchesTouches = false });
        crate.Add(new ObstacleObject());
        var flight = runner.Add(new RunnerUpDownMovement { TouchArea = RunnerMovementControllerBase.AddTouchArea(camera), TopY = 4, BottomY = -4, MovementSpeed = 0 });
        Session.StepFor(0.1f);
        flight.StartMovement();
        Session.Input.Press(camera.WorldToScreen(new(3, 4, 0)));
        Session.StepFor(1);
        // The finger asks for 4, but the crate at 2 is in between: the runner must come close and
        // stay at least one unit below its middle.
        Assert.InRange(runner.Y, 0.8f, 1);
        // Being blocked above must not hold the runner when the finger leads it down, where the
        // way is free.
        Session.Input.Move(camera.WorldToScreen(new(3, -3, 0)));
        Session.StepFor(1);
        Assert.Equal(-3, runner.Y, 0.1f);
    }

    /// <summary>Both are hit, but nobody gets stuck between them.</summary>
    [Fact]
    public void TwoThingsCloseTogetherStopARunnerOnce()
    {
        var runner = Session.Scene.Add("Runner");
        runner.Add(new BoxCollider { CatchesTouches = false });
        var movement = runner.Add(new CountsStops());
        var player = runner.Add(new RunnerPlayerController { MovementController = movement });
        var hits = 0;
        // The first two stand 0.3 apart, so the runner meets the second while it is still busy
        // with the first. The one at 12 shows that a later hit stops it again.
        foreach (var x in new[] { 4f, 4.3f, 12 })
        {
            var thing = AddObstacle(Session.Scene);
            thing.Node.X = x;
            thing.OnObstacleHit += _ => hits++;
        }
        Session.StepFor(0.1f);
        player.Initialize();
        Assert.True(Session.StepUntil(() => runner.X > 7, 4));
        // Two hits but one stop. Getting past 7 in time proves that the runner came free; the
        // third thing then makes it three hits and two stops.
        Assert.Equal((2, 1), (hits, movement.Stops));
        Assert.True(Session.StepUntil(() => runner.X > 15, 4));
        Assert.Equal((3, 2), (hits, movement.Stops));
    }

    [Fact]
    public void PedalsThatComeInMidRoadAreOnTheScreen()
    {
        // The camera is moved before the pedals exist. Their panel must follow it when it comes
        // in: 60 + 6 = 66 for the gas.
        camera.Node.X = 60;
        var panel = Session.Scene.Add("Pedals");
        var (gas, brake) = (AddPedal(6), AddPedal(-6));
        gas.Node.SetParent(panel);
        brake.Node.SetParent(panel);
        panel.Add(new GasBrakePedals { GasDetector = gas, BrakeDetector = brake });
        Session.StepFor(0.1f);
        Assert.Equal(66, gas.Node.WorldPosition.X, 0.01f);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(1)]
    public void NoLaneGetsThreeInARow(int lanes)
    {
        List<float> heights = [];
        var generator = AddGenerator(heights, [.. Enumerable.Range(0, lanes).Select(static lane => 2f * lane)]);
        Session.StepFor(0.1f);
        generator.StartGeneration();
        Drive(80);
        // On a single lane a third thing would always be the third in a row, so generation must
        // end at exactly 2. With three lanes more than 50 are wanted, or the loop below would
        // prove little.
        Assert.True(lanes == 1 ? heights.Count == 2 : heights.Count > 50);
        for (var i = 2; i < heights.Count; i++)
            Assert.False(heights[i] == heights[i - 1] && heights[i] == heights[i - 2]);
        // Hidden ones are counted too: over 50 appearances from fewer than 15 objects means that
        // they return from a store.
        Assert.True(Session.Scene.AllBelow<ObstacleObject>(inactiveToo: true).Count() < 15, "They are not used again.");
    }

    [Fact]
    public void ThingsKeepAwayFromThoseOfOthers()
    {
        List<float> heights = [];
        var first = AddGenerator([], [0]);
        var second = AddGenerator(heights, [0, 2], first);
        Session.StepFor(0.1f);
        first.StartGeneration();
        // The first generator leaves one thing on lane 0 and stops. As the camera stands still,
        // that thing goes on blocking the lane for the second one.
        Assert.True(Session.StepUntil(() => first.ActiveObjects.Count == 1, 3));
        first.StopGeneration();
        second.StartGeneration();
        Session.StepFor(2.5f);
        // Lane 0 is blocked and lane 2 may not come three times running, so after two things there
        // is no place left, though 2.5 seconds would allow for more.
        Assert.Equal([2f, 2], heights);
        // 60 steps of 0.2 take the camera 12 units on, away from the blocking thing, and lane 0
        // must be used again.
        Drive(1);
        second.StopGeneration();
        Assert.Contains(0, heights);
        second.StartGeneration();
        // With the limit at the camera itself nothing may appear any more, even though the
        // generator runs and its interval is just 0.2 seconds.
        second.SetMaxAllowedSpawnPositionX(camera.Node.X);
        heights.Clear();
        Session.StepFor(5);
        Assert.Empty(heights);
    }

    /// <summary>Also the second time that it is put there.</summary>
    [Fact]
    public void AStarFloatsAboveItsLane()
    {
        var generator = Session.Scene.Add("Generator").Add(new CollectablesGenerator { ObjectsPrefabs = [AddStar], SpawnLines = [2, 3], SpawnInterval = 4 });
        Session.StepFor(0.1f);
        generator.StartGeneration();
        // Collecting the star ends the first round; in the second the float must start from the
        // new lane, without what is left of the last one.
        foreach (var _ in new[] { 1, 2 })
        {
            Assert.True(Session.StepUntil(() => generator.ActiveObjects.Count == 1, 6));
            var star = generator.ActiveObjects[0];
            // Read as soon as the star is there, since it may be on 2 or 3 and soon rises.
            var lane = star.WorldPosition.Y;
            Session.StepFor(1.4f);
            Assert.Equal(lane + 0.25f, star.WorldPosition.Y, 0.01f);
            star.Get<CollectableObject>()!.Collect();
        }

        static CollectableObject AddStar(Node parent)
        {
            var star = parent.Add("Star");
            star.Add(new CircleCollider());
            star.Add(new CollectableIdleAnimation());
            return star.Add(new CollectableObject());
        }
    }

    /// <summary>Nothing vanishes in sight.</summary>
    [Theory]
    [InlineData(-0.5f)]
    [InlineData(0.5f)]
    public void WhatIsHitFliesOutOfTheWindow(float from)
    {
        var gone = 0;
        var rock = AddObstacle(Session.Scene);
        rock.Node.Add(new ObstacleOnHitOutOfScreenMover());
        rock.OnOutOfLeftCameraView += _ => gone++;
        Session.StepFor(0.1f);
        rock.StartOutOfLeftViewDetection();
        // The argument is where the blow comes from: -0.5, on the left, must send the rock to the
        // right. The event has to come for that side too, despite its name.
        rock.ObstacleHit(new(from, 0, 0));
        Assert.True(Session.StepUntil(() => gone > 0, 3));
        Assert.False(rock.Get<Collider>()!.WorldBounds.Overlaps(camera.WideView));
        Assert.Equal(from < 0, rock.Node.X > 0);
        Session.StepFor(1);
        // A second later the event has still come once, and the turn that the rock got in flight
        // is undone, so it can be used again upright.
        Assert.Equal((1, 0f), (gone, rock.Node.Angle));
    }

    [Fact]
    public void ARunFillsItsBarAndEndsAtTheFinish()
    {
        List<float> progress = [];
        List<string> told = [];
        var game = AddRun(seconds: 4);
        var provider = game.Node.Add(new ProgressBarInfoProvider { MinigameManager = game });
        provider.OnProgressUpdated += progress.Add;
        provider.OnMinigameWorkingStateChanged += isWorking => told.Add(isWorking ? "begins" : "ends");
        game.OnMinigameCompleted += () => told.Add("done");
        Session.StepFor(0.1f);
        // The second round runs on the same objects, so starting has to hide the finish again and
        // set progress back.
        for (var round = 1; round <= 2; round++)
        {
            progress.Clear();
            told.Clear();
            game.StartMinigame();
            Assert.False(game.FinishObject.Active);
            Assert.True(Session.StepUntil(() => !game.IsStarted, 15));
            Assert.Equal(["begins", "ends", "done"], told);
            // Equal to its own sorted copy: the bar never goes back.
            Assert.Equal(progress.Order(), progress);
            Assert.InRange(progress[^1], 0.98f, 1);
            // The runner comes to rest 3 units before the finish, not on it.
            Assert.Equal(game.FinishObject.X - 3, game.PlayerX, 0.1f);
        }
    }

    /// <summary>The bar goes, and the scene looks as if it had been played.</summary>
    [Fact]
    public void ASkippedRunEndsBeforeItsFinish()
    {
        List<string> told = [];
        // With 60 seconds to go the finish can't have come by itself after 2, so skipping has to
        // put it there.
        var game = AddRun(seconds: 60);
        game.OnMinigameStopped += () => told.Add("stopped");
        game.OnMinigameCompleted += () => told.Add("done");
        Session.StepFor(0.1f);
        game.StartMinigame();
        Session.StepFor(2);
        game.AutocompleteMinigame();
        Session.StepFor(2);
        // A skipped run tells that it stopped but not that it was completed; whoever waits for the
        // one must not get the other.
        Assert.Equal(["stopped"], told);
        Assert.True(game.FinishObject.Active);
        Assert.Equal((game.FinishObject.X - 3, game.FinishObject.X - 3), (game.PlayerX, camera.Node.X));
    }

    private RunnerMinigameManager AddRun(float seconds)
    {
        var runner = Session.Scene.Add("Runner");
        runner.Add(new BoxCollider { CatchesTouches = false });
        return Session.Scene.Add("Game").Add(new RunnerMinigameManager
        {
            SpawnFinishAfterTime = seconds,
            FinishObject = Session.Scene.Add("Finish"),
            PlayerController = runner.Add(new RunnerPlayerController { MovementController = runner.Add(new RunnerUpDownMovement { TouchArea = RunnerMovementControllerBase.AddTouchArea(camera), TopY = 4, BottomY = -4 }) }),
            CameraController = Session.Scene.Add("Follower").Add(new RunnerCameraController { TransformToFollow = runner }),
        });
    }

    /// <summary>
    /// The handler is attached once, when a thing is made, and notes the height at each appearance,
    /// also when the thing is used again. That is why heights can outnumber the objects.
    /// </summary>
    private ObstaclesGenerator AddGenerator(List<float> heights, IReadOnlyList<float> lanes, params IReadOnlyList<IObjectsProvider> others)
    {
        return Session.Scene.Add("Generator").Add(new ObstaclesGenerator { ObjectsPrefabs = [Make], SpawnLines = lanes, SpawnInterval = 0.2f, ObjectsToAvoidProviders = others });

        ObstacleObject Make(Node parent)
        {
            var thing = AddObstacle(parent);
            thing.OnObstacleSpawned += _ => heights.Add(thing.Node.WorldPosition.Y);
            return thing;
        }
    }

    private static ObstacleObject AddObstacle(Node parent)
    {
        var node = parent.Add("Thing");
        node.Add(new CircleCollider());
        return node.Add(new ObstacleObject());
    }

    /// <summary>
    /// Moves the camera 0.2 before each step, 12 units for a second of 60 steps, in place of a
    /// runner that it would follow.
    /// </summary>
    private void Drive(float seconds)
    {
        for (var i = 0; i < seconds * 60; i++)
        {
            camera.Node.X += 0.2f;
            Session.Step();
        }
    }

    /// <summary>
    /// Counts the calls that halt the runner and passes them on, so that it really halts. Touches
    /// are ignored, which leaves its height alone.
    /// </summary>
    private sealed class CountsStops : RunnerMovementControllerBase
    {
        public int Stops { get; private set; }

        public override void PauseMovementX()
        {
            Stops++;
            base.PauseMovementX();
        }

        public override void OfferTouches(List<RobotTouch> touches)
        {
        }
    }
}
