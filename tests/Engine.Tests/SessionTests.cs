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
}
