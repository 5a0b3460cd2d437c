using Zudadezadar.Gameplay.Shared;

namespace Wumbles.Game.Tests;

public sealed class RunnerTests : GameTest
{
    private readonly Camera camera;

    public RunnerTests() => camera = Session.Scene.Add("Camera").Add(new Camera());

    private InteractionDetector AddPedal(float x)
    {
        var pedal = Session.Scene.Add("Pedal", new(x, -4, 0));
        pedal.Add(new CircleCollider { Size = 1 });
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
