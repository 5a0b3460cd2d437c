using Activities.SortingWorld;

namespace Wumbles.Game.Tests.Games.SortingWorld;

public sealed class SizeReminderTests() : ActivityTest<SortingWorldActivityManager>(ActivityName.SortingWorld_Space)
{
    /// <summary>It would hop out again, and no twin is there to compare it with.</summary>
    [Fact]
    public void NobodySendsABigToyIntoTheSmallBasket()
    {
        Open(1);
        var part = Session.Find<SortingPart>()!;
        Assert.True(Session.StepUntil(() => part.ItemsManager.OpenItems.Any(), 20));
        Session.StepFor(2);
        var left = part.ItemsManager.OpenItems.First(static toy => toy.Attributes.Size == SortSizeName.Big);
        foreach (var toy in part.ItemsManager.OpenItems.Where(toy => toy != left).ToArray())
            Drag(RobotTouch.OnScreen(toy.Node), RobotTouch.OnScreen(part.SortBoxes.First(box => toy.Attributes.Matches(box.SortAttributes)).Node) + new Vector2(0, 120));
        Session.StepFor(3);
        Assert.Equal([left], part.ItemsManager.OpenItems);

        List<string> said = [];
        NarrationRequests.OnNarrationRequest += (line, _, _) => said.Add(line!.Name);
        Session.StepFor(80);
        Assert.NotEmpty(said);
        Assert.All(said, static line => Assert.StartsWith("voice/Activities/SortingWorld/Size", line, StringComparison.Ordinal));
    }
}
