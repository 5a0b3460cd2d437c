namespace Wumbles.Game.Tests;

public sealed class RunnerTests : GameTest
{
    private readonly Camera camera;

    public RunnerTests() => camera = Session.Scene.Add("Camera").Add(new Camera());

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
        if (gasSeconds > 0)
        {
            Session.Input.Press(camera.WorldToScreen(new(6, -4, 0)));
            Session.StepFor(gasSeconds);
            Session.Input.Release(camera.WorldToScreen(new(6, -4, 0)));
            Session.StepFor(0.2f);
        }
        var line = car.Node.X + 4;
        car.StopAtPosition(line);
        Assert.True(Session.StepUntil(() => stops > 0, 8));
        Assert.Equal(line, car.Node.X, 0.02f);
        Session.StepFor(1);
        Assert.Equal(1, stops);
    }

    [Fact]
    public void AFingerThatWaitsOnTheGasDrivesFromTheStart()
    {
        var pedals = Session.Scene.Add("Pedals").Add(new GasBrakePedals { GasDetector = AddPedal(6), BrakeDetector = AddPedal(-6) });
        var car = Session.Scene.Add("Car").Add(new RunnerGasBrakeMovement { Pedals = pedals });
        Session.StepFor(0.1f);
        Session.Input.Press(camera.WorldToScreen(new(6, -4, 0)));
        Session.StepFor(0.5f);
        Assert.Equal(0, car.Node.X);
        car.StartMovement();
        Session.StepFor(0.5f);
        Assert.True(car.Node.X > 1);
    }

    /// <summary>In sight the brake begins the crossing; without it the car stops by itself, later.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ACarLetsOthersCross(bool brakes)
    {
        var scene = Session.Scene;
        var pedals = scene.Add("Pedals").Add(new GasBrakePedals { GasDetector = AddPedal(6), BrakeDetector = AddPedal(-6) });
        var road = scene.Add("Car", new(0, 2, 0));
        road.Add(new CircleCollider());
        var duck = scene.Add("Duck", new(22, 3, 0));
        var crossing = scene.Add("Crossing").Add(new CrosswalkSituation { StopPosition = scene.Add("Line", new(20, 0, 0)), Pedestrians = [(duck, scene.Add("Pond", new(22, -3, 0)))] });
        var (begins, ends) = (0f, 0);
        crossing.OnInSight += () =>
        {
            if (brakes)
                Session.Input.Press(camera.WorldToScreen(new(-6, -4, 0)), 1);
        };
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
        Assert.True(Session.StepUntil(() => crossing.HasStarted, 20));
        begins = road.X;
        Assert.True(Session.StepUntil(() => ends > 0, 20));
        Assert.Equal(brakes ? 11 : 15, begins, 0.3f);
        Assert.Equal(20, road.X, 0.02f);
        Assert.Equal(-3, duck.Y, 0.01f);
        Assert.True(Session.StepUntil(() => road.X > 22, 3), "The finger still lies on the gas.");
    }

    [Fact]
    public void ATapOnALaneLeadsThere()
    {
        var runner = Session.Scene.Add("Runner");
        var button = AddPedal(6);
        var lanes = runner.Add(new RunnerLinesMovementController { TouchArea = RunnerMovementControllerBase.AddTouchArea(camera), MovementLinesY = [0, 1.5f, 3], ChangeLineButtons = [button], MovementSpeed = 0 });
        Session.StepFor(0.1f);
        lanes.StartMovement();
        foreach (var (place, lane) in new (Vector2, float)[] { (new(0, 2.8f), 3), (new(3, 1.4f), 1.5f), (new(6, -4), 3), (new(6, -4), 0) })
        {
            Tap(camera.WorldToScreen(place.WithZ(0)));
            Session.StepFor(0.6f);
            Assert.Equal(lane, runner.Y, 0.01f);
        }
    }

    [Fact]
    public void ARunnerIsNotSteeredIntoWhatStandsInItsWay()
    {
        var runner = Session.Scene.Add("Runner");
        runner.Add(new BoxCollider { CatchesTouches = false });
        var crate = Session.Scene.Add("Crate", new(0, 2, 0));
        crate.Add(new BoxCollider { CatchesTouches = false });
        crate.Add(new ObstacleObject());
        var flight = runner.Add(new RunnerUpDownMovement { TouchArea = RunnerMovementControllerBase.AddTouchArea(camera), TopY = 4, BottomY = -4, MovementSpeed = 0 });
        Session.StepFor(0.1f);
        flight.StartMovement();
        Session.Input.Press(camera.WorldToScreen(new(3, 4, 0)));
        Session.StepFor(1);
        Assert.InRange(runner.Y, 0.8f, 1);
        Session.Input.Move(camera.WorldToScreen(new(3, -3, 0)));
        Session.StepFor(1);
        Assert.Equal(-3, runner.Y, 0.1f);
    }

    [Fact]
    public void PedalsThatComeInMidRoadAreOnTheScreen()
    {
        camera.Node.X = 60;
        var panel = Session.Scene.Add("Pedals");
        var (gas, brake) = (AddPedal(6), AddPedal(-6));
        gas.Node.SetParent(panel);
        brake.Node.SetParent(panel);
        panel.Add(new GasBrakePedals { GasDetector = gas, BrakeDetector = brake });
        Session.StepFor(0.1f);
        Assert.Equal(66, gas.Node.WorldPosition.X, 0.01f);
    }

    [Fact]
    public void NoLaneGetsThreeInARow()
    {
        List<float> lanes = [];
        var generator = Session.Scene.Add("Generator").Add(new ObjectsGenerator { ObjectsPrefabs = [Make], SpawnLines = [0, 2], SpawnInterval = 0.2f });
        Session.StepFor(0.1f);
        generator.StartGeneration();
        for (var i = 0; i < 1200; i++)
        {
            camera.Node.X += 0.2f;
            Session.Step();
        }
        Assert.True(lanes.Count > 50);
        for (var i = 2; i < lanes.Count; i++)
            Assert.False(lanes[i] == lanes[i - 1] && lanes[i] == lanes[i - 2]);
        Assert.True(generator.Node.Children.Count < 15, "They are not used again.");

        RunnerObject Make(Node parent)
        {
            var node = parent.Add("Thing");
            node.Add(new CircleCollider());
            var thing = node.Add(new ObstacleObject());
            thing.OnObstacleSpawned += () => lanes.Add(node.Y);
            return thing;
        }
    }
}
