/*
 * Plays whole levels of the cups game and checks that the end screen shows as many glasses as
 * there were colours to sort.
 */
using Activities.ColorCups;

namespace Wumbles.Game.Tests.Games.ColorCups;

public sealed class ColorCupsEndTests() : ActivityTest<ColorCupsActivityController>(ActivityName.ColorCups)
{
    [Theory]
    [InlineData(1)]
    [InlineData(8)]
    [InlineData(11)]
    public void EachFinishedGlassStandsOnTheStage(int level)
    {
        Open(level);
        PlayToTheEnd(1);
        Assert.Equal(Game.CupsController.ColorsToSortCount, Session.Find<EndScreen>()!.Works.Children.Count);
    }
}
