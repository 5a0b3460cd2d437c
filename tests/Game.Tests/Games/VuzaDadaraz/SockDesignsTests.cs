using Activities.VuzaDadaraz;

namespace Wumbles.Game.Tests.Games.VuzaDadaraz;

public sealed class SockDesignsTests : GameTest
{
    /// <summary>All pairs of a round differ, and from some level on there are two that one could mistake for each other.</summary>
    [Theory]
    [InlineData(SockLikeness.Clear, 2)]
    [InlineData(SockLikeness.Near, 3, 3)]
    [InlineData(SockLikeness.Square, 4, 4)]
    public void EachRoundHasItsPairs(SockLikeness likeness, params int[] pairs)
    {
        var rounds = SockDesigns.Deal(ActivityData_VuzaDadaraz.Create().NormalAndFoldedSockSpritePairs, pairs, likeness);

        Assert.Equal(pairs, rounds.Select(round => round.Length));
        Assert.All(rounds, round => Assert.Distinct(round));
        if (likeness == SockLikeness.Square)
            Assert.All(rounds, round => Assert.All(round, one => Assert.Equal(2, round.Count(other => other != one && SockDesigns.Difference(one, other) != null))));
    }

    [Theory]
    [InlineData("dots", "stars-tomato", "OtherPattern")]
    [InlineData("dots", "dots-plum", "OtherColour")]
    [InlineData("dots", "stars", null)]
    [InlineData("bee", "stripes", null)]
    public void NarratorNamesWhatDiffers(string one, string other, string? line) => Assert.Equal(line, SockDesigns.Difference(new(one), new(other)));
}
