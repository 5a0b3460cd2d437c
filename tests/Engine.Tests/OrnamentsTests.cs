namespace Wumbles.Engine.Tests;

public sealed class OrnamentsTests : IDisposable
{
    private readonly Session session = new();
    private readonly Node cloud;

    public OrnamentsTests()
    {
        cloud = session.Scene.Add("Cloud");
        cloud.MoveXTo(1000, 1000, Ease.Linear).Adorn();
    }

    public void Dispose() => session.Dispose();

    [Fact]
    public void TheySleepWhileNobodyPlaysAndWakeAtATouch()
    {
        session.StepFor(33);
        Assert.True(session.Ornaments.AreAsleep);
        Assert.Equal(0, Way(10));
        session.Input.Move(new(5, 5));
        Assert.InRange(Way(2.5f), 1, 2.5f);
    }

    [Theory]
    [InlineData(5, 10)]
    [InlineData(20, 0)]
    public void TheyGiveWayWhereAPictureTakesLong(double milliseconds, float way)
    {
        for (var i = 0; i < 400; i++)
            session.Ornaments.NotePicture(milliseconds);
        session.StepFor(3);
        Assert.Equal(way, Way(10), 0.1f);
    }

    private float Way(float seconds)
    {
        var from = cloud.X;
        session.StepFor(seconds);
        return cloud.X - from;
    }
}
