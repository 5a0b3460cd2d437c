/*
 * Checks how friends share a feast: by themselves they eat in turn, and one who is asked comes
 * first. Begin builds a feast for A and B with a given number of turns; its Begun event writes
 * down who eats.
 */
using Zudadezadar.Gameplay.Baker;

namespace Wumbles.Game.Tests.Games.Baker;

public sealed class TakeTurnsActionTests : GameTest
{
    /// <summary>
    /// Names in the order in which the bites began, filled by the handler that Begin adds.
    /// </summary>
    private readonly List<string> eaters = [];

    /// <summary>Whoever only watches sees the end, too; and nobody is passed over.</summary>
    [Fact]
    public void TheyHelpThemselvesUntilAllIsEaten()
    {
        var feast = Begin(turns: 4);
        Assert.True(Session.StepUntil(() => !feast.IsWorking, 15));
        Assert.Equal(["A", "B", "A", "B"], eaters);
    }

    [Fact]
    public void WhoeverIsTouchedMeanwhileComesNext()
    {
        var feast = Begin(turns: 3);
        feast.Ask(feast.Friends[1]);
        Session.StepFor(0.1f);
        // This ask comes while B still eats. It starts nothing at once, but is remembered: B
        // follows B, where A would otherwise have been next.
        feast.Ask(feast.Friends[1]); // with a full mouth
        Session.StepFor(0.1f);
        Assert.Equal(["B"], eaters);
        Session.StepFor(1.6f);
        Assert.Equal(["B", "B"], eaters);
    }

    [Fact]
    public void TheHandOffersNobodyAnythingOnceTheLastBiteIsTaken()
    {
        var feast = Begin(turns: 1);
        Assert.NotEmpty(feast.Chances);
        feast.Ask(feast.Friends[0]);
        Session.StepFor(0.1f);
        // The last bite has begun but isn't over, so the step still works while there is nobody
        // left to point at.
        Assert.True(feast.IsWorking);
        Assert.Empty(feast.Chances);
    }

    private TakeTurnsAction Begin(int turns)
    {
        var feast = Session.Scene.Add("Feast").Add(new TakeTurnsAction { Friends = [Session.Scene.Add("A"), Session.Scene.Add("B")], Turns = turns });
        // The handler is added before StartAction, so that no bite can begin unheard.
        feast.Begun += friend => eaters.Add(friend.Name);
        Session.StepFor(0.1f);
        feast.StartAction();
        return feast;
    }
}
