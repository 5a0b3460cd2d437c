namespace Wumbles.Engine.Tests;

public sealed class PhysicsTests : IDisposable
{
    private readonly Session session = new();

    public void Dispose() => session.Dispose();

    private sealed class Diary : Component, IContactHandler
    {
        public readonly List<string> Lines = [];
        public void OnContactBegan(Collider own, Collider other) => Lines.Add($"met {other.Node.Name}");
        public void OnContactEnded(Collider own, Collider other) => Lines.Add($"left {other.Node.Name}");
    }

    private Node Box(string name, Vector3 at, Vector2 size, BodyKind? kind, bool trigger = false)
    {
        var node = session.Scene.Add(name, at);
        node.Add(new BoxCollider { Size = size, IsTrigger = trigger });
        if (kind is { } given)
            node.Add(new Body { Kind = given });
        return node;
    }

    [Fact]
    public void FallsThroughAGateAndLands()
    {
        Box("ground", new(0, -2, 0), new(10, 1), BodyKind.Still);
        Box("gate", new(0, 1, 0), new(10, 0.2f), BodyKind.Still, trigger: true);
        var ball = Box("ball", new(0, 3, 0), new(1, 1), BodyKind.Free);
        var diary = ball.Add(new Diary());
        session.StepFor(3);
        Assert.Equal(-1, ball.Y, 1);
        Assert.Equal(["met gate", "left gate", "met ground"], diary.Lines);
    }

    private sealed class Bubble(List<string> popped) : Component, IContactHandler
    {
        public void OnContactBegan(Collider own, Collider other)
        {
            popped.Add(Node.Name);
            Node.DestroyNow();
        }

        public void OnContactEnded(Collider own, Collider other)
        {
        }
    }

    [Fact]
    public void BubblesThatMeetTheGroundTogetherAllPop()
    {
        List<string> popped = [];
        Box("ground", default, new(20, 1), BodyKind.Still);
        for (var i = 0; i < 4; i++)
            Box($"bubble {i}", new(i * 3 - 5, 0.5f, 0), Vector2.One, BodyKind.Free).Add(new Bubble(popped));
        session.StepFor(0.1f);
        Assert.Equal(["bubble 0", "bubble 1", "bubble 2", "bubble 3"], popped.Order());
    }

    [Fact]
    public void ThingsBehindAreNotMet()
    {
        var ground = Box("ground", new(0, -2, 5), new(10, 1), BodyKind.Still);
        ground.Get<Collider>()!.Depth = 1;
        var ball = Box("ball", new(0, 0, 0), new(1, 1), BodyKind.Free);
        ball.Get<Collider>()!.Depth = 1;
        session.StepFor(2);
        Assert.True(ball.Y < -5);
    }

    [Theory]
    [InlineData(0.9f, true)]
    [InlineData(1.1f, false)]
    public void ATurnedBoxIsMetAtItsCorner(float distance, bool expected)
    {
        var box = Box("box", default, new(1, 1), null);
        box.Angle = 45; // its corner reaches 0.707
        session.Step();
        List<Collider> found = [];
        Physics.OverlapCircle(new(distance, 0), 0.3f, found);
        Assert.Equal(expected, found.Count == 1);
        Assert.Same(expected ? box : null, found.FirstOrDefault()?.Node);
        Assert.Same(box, Physics.Ray(new(-5, 0), new(5, 0), out var point)!.Node);
        Assert.Equal(-0.707f, point.X, 2);
    }

    [Fact]
    public void ASensorNoticesWhatIsCarriedOverItAndWhenItIsGone()
    {
        var basket = Box("basket", default, Vector2.One, null);
        basket.Scale = Vector3.Zero; // pops in later
        var apple = Box("apple", new(5, 0, 0), Vector2.One, null);
        List<string> diary = [];
        var sensor = basket.Add(new Sensor());
        sensor.Entered += thing => diary.Add($"met {thing.Node.Name}");
        sensor.Left += thing => diary.Add($"left {thing.Node.Name}");
        session.StepFor(0.1f);
        basket.Scale = Vector3.One;
        apple.X = 0.8f;
        session.StepFor(0.1f);
        Assert.Same(apple, Assert.Single(sensor.Touched).Node);
        apple.X = 5;
        session.StepFor(0.1f);
        apple.X = 0;
        session.StepFor(0.1f);
        apple.Destroy();
        session.StepFor(0.1f);
        Assert.Equal(["met apple", "left apple", "met apple", "left apple"], diary);
        Assert.Empty(sensor.Touched);
    }
}
