namespace Wumbles.Engine.Tests;

public class SessionTests
{
    private sealed class Counter { public int Value; }

    [Fact]
    public void SessionsKeepTheirOwnThings()
    {
        using var first = new Session();
        first.Get<Counter>().Value = 1;
        using var second = new Session();
        Assert.Equal(0, Session.Current.Get<Counter>().Value);
        first.Enter();
        Assert.Equal(1, Session.Current.Get<Counter>().Value);
    }

    [Fact]
    public void AFailingListenerStopsNeitherTheOthersNorTheGame()
    {
        using var session = new Session();
        List<string> heard = [];
        session.SceneUnloaded += _ => throw new InvalidOperationException("torn");
        session.SceneUnloaded += _ => heard.Add("unloaded");
        session.LogBook.Received += _ => throw new InvalidOperationException("full");
        session.LogBook.Received += entry => heard.Add(entry.Message);
        session.Open("Next", _ => { });
        session.StepFor(0.2f);
        Assert.Equal("Next", session.SceneName);
        Assert.True(session.Scene.IsAwake);
        Assert.Equal("unloaded", heard[0]);
        Assert.Contains("torn", heard[1]);
        Assert.Contains("full", Assert.Single(heard[2..])); // told once, not in every step
    }
}
