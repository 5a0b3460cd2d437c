namespace Wumbles.Game.Tests;

public sealed class EndScreenTests : GameTest
{
    [Fact]
    public void ABusyChildSeesItBeforeATapGoesOn()
    {
        Start.Services(Session);
        Session.Scene.Add("Camera").Add(new Camera());
        var screen = EndScreen.Add(Session.Scene);
        Session.Step();
        var ends = 0;
        screen.Show(() => ends++);
        for (var i = 0; i < 5; i++)
            Tap(new(300, 300));
        Assert.Equal(0, ends);
        Session.StepFor(1.5f);
        Tap(new(300, 300));
        Tap(new(300, 300));
        Assert.Equal(1, ends);
    }
}
