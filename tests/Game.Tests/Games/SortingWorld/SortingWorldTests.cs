using Activities.SortingWorld;

namespace Wumbles.Game.Tests.Games.SortingWorld;

public sealed class SortingWorldTests() : ActivityTest<SortingWorldActivityManager>(ActivityName.SortingWorld_Park)
{
    /// <summary>Who plays once more has other rules before them, and hears them again.</summary>
    [Fact]
    public void EachRoundOfEachVisitSaysItsRule()
    {
        List<int> announced = [];
        for (var visit = 0; visit < 2; visit++)
        {
            var earlier = Session.Scene.GetBelow<SortingWorldActivityManager>();
            Open(1);
            Assert.True(Session.StepUntil(() => Session.Scene.GetBelow<SortingWorldActivityManager>() is { IsInitialized: true } game && game != earlier, 5));
            NarrationRequests.OnPartAnnouncementRequest += (part, _) => announced.Add(part);
            PlayToTheEnd(seed: visit);
        }

        Assert.Equal([0, 1, 2, 0, 1, 2], announced);
    }

    /// <summary>Children don't wait for it: they pull the next toy at once.</summary>
    [Fact]
    public void AToyThatHopsBackOutOfAWrongBoxKeepsNoFingerFromTheOthers()
    {
        OpenCard(Session, ActivityName.SortingWorld_Space, level: 1);
        SortItem[] toys = [];
        Assert.True(Session.StepUntil(() => (toys = [.. Session.Scene.AllBelow<SortItem>()]).Length == 6 && toys.All(static toy => toy is { IsInteractive: true, IsIdle: true }), 20));
        var small = Session.Scene.AllBelow<SortBox>().First(static box => box.SortAttributes.Size == SortSizeName.Small);

        foreach (var toy in toys.Where(static toy => toy.Attributes.Size == SortSizeName.Big))
        {
            Drag(RobotTouch.OnScreen(toy.Node), Session.MainCamera!.WorldToScreen(small.Mouth));
            Assert.False(toy.IsInteractive);
            Assert.True(Session.StepUntil(() =>
            {
                foreach (var other in toys.Where(other => other != toy))
                    Assert.Same(other.Node, Session.PickNear(RobotTouch.OnScreen(other.Node)));
                return toy.IsInteractive;
            }, 5));
        }
    }
}
