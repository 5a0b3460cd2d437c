using Activities.VuzaDadaraz;

namespace Wumbles.Game.Tests.Games.VuzaDadaraz;

public sealed class SockDesignsTests : GameTest
{
    [Fact]
    public void NoDesignComesTwice()
    {
        int[] pairs = [3, 4];
        var rounds = SockDesigns.Deal(ActivityData_VuzaDadaraz.Create().NormalAndFoldedSockSpritePairs, pairs);

        Assert.Equal(pairs, rounds.Select(round => round.Length));
        Assert.Distinct(rounds.SelectMany(round => round));
    }

    [Theory]
    [InlineData("dots", "stars-tomato", "OtherPattern")]
    [InlineData("dots", "dots-plum", "OtherColour")]
    [InlineData("dots", "stars", null)]
    [InlineData("bee", "stripes", null)]
    public void NarratorNamesWhatDiffers(string one, string other, string? line) => Assert.Equal(line, SockDesigns.Difference(new(one), new(other)));
}
