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
}
