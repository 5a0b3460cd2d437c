using MVC_PortraitNavigation.Base;

namespace Wumbles.Game.Tests.Sdk;

/// <summary>A home that is read-only, full or missing: the child plays on, and the parents hear of it once.</summary>
public sealed class UnwritableFolderTests
{
    [Fact]
    public void TheGameStartsAndTellsItOnce()
    {
        // Below a file no folder can be made, not even by root.
        using var session = new Session(new() { DataFolder = Path.Combine(typeof(Session).Assembly.Location, "Wumbles") });
        global::Wumbles.Start.Game(session, withLogo: false);
        session.WaitFor(() => Notice(session) != null, "the notice"); // the disk answers in its own time
        Assert.Equal(nameof(Scenes.LandingScreen), session.SceneName);
        session.StepFor(1);

        var close = RobotTouch.OnScreen(Notice(session)!.CloseButton!.Node);
        session.Input.Press(close);
        session.StepFor(0.1f);
        session.Input.Release(close);
        session.StepFor(30);
        Assert.Null(Notice(session)); // closed for good
        Assert.DoesNotContain(session.LogBook.Latest, entry => entry.Type == LogType.Exception);
    }

    private static MessageWindow? Notice(Session session) => session.Kept.GetBelow<MessageWindow>();
}
