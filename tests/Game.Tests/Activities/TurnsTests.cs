using Zudadezadar.Gameplay.Police;

namespace Wumbles.Game.Tests;

public sealed class TurnsTests : GameTest
{
    private static readonly string[] guests = ["Ant", "Bee", "Cat", "Dog", "Elk"];

    /// <summary>One game an evening, and the app is closed for the night.</summary>
    [Fact]
    public void InAMonthAllComeAboutEquallyOftenAndNobodyTwiceRunning()
    {
        List<string> came = [];
        for (var evening = 0; evening < 30; evening++)
        {
            Relaunch();
            came.Add(new Random(evening).PickInTurn("Guest", guests));
        }
        Assert.All(guests, guest => Assert.InRange(came.Count(guest.Equals), 4, 8));
        Assert.All(came.Zip(came.Skip(1)), evening => Assert.NotEqual(evening.First, evening.Second));
    }

    /// <summary>Where some fit each time and the others now and then, these come whenever they fit.</summary>
    [Fact]
    public void WhoSeldomFitsKeepsItsTurn()
    {
        var random = new Random(1);
        for (var i = 0; i < 20; i++)
        {
            for (var often = 0; often < 4; often++)
                random.PickInTurn("Guest", guests[..2]);
            Assert.Contains(random.PickInTurn("Guest", guests[..4]), guests[2..4]);
        }
    }

    /// <summary>In a place to play the story goes on with what chance had chosen; the next story has something else.</summary>
    [Fact]
    public void WhoWentHomeInTheMiddleFindsTheSameToyLost()
    {
        var first = OpenPolice();
        Session.Scene.GetBelow<IVisit>()!.LeaveForElsewhere();
        Assert.Equal(first, OpenPolice());
        Assert.NotEqual(first, OpenPolice());
    }

    private string OpenPolice()
    {
        var scene = OpenCard(Session, ActivityName.Professions_Police, 1);
        Assert.True(Session.StepUntil(() => Session.SceneName == scene && Session.Scene.IsAwake && !SceneLoader.IsLoading, 10));
        Session.StepFor(1);
        return Session.Scene.AllBelow<HidingPlace>(inactiveToo: true).Single().Node.Name;
    }
}
