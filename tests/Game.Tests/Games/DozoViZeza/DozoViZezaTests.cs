using Activities;
using Activities.DozoViZeza;

namespace Wumbles.Game.Tests.Games.DozoViZeza;

public sealed class DozoViZezaTests() : ActivityTest<DozoViZezaController>(ActivityName.DozoViZeza)
{
    private Kitchen Kitchen => Session.Scene.GetBelow<Kitchen>()!;

    [Fact]
    public void FoodLandsOnAPlateThatIsStillFalling()
    {
        Open(1);
        Assert.True(Session.StepUntil(() => Kitchen.IsOpen && Wanted.Next() != null, 20));
        var piece = Wanted.Next()!;
        Assert.InRange(Height(Kitchen.Plate.Node, above: piece.Node), 1, 20);
        piece.Click();
        Session.StepFor(1.6f);

        Assert.True(piece.IsAdded);
        Assert.InRange(Height(piece.Node, above: Kitchen.Plate.Node), -0.5f, 0.5f);
    }

    private Container Wanted => Kitchen.Containers.First(container => Kitchen.Plate.Wish!.StillNeeded(container.Food) > 0);

    private static float Height(Node thing, Node above) => thing.WorldPosition.Y - above.WorldPosition.Y;
}
