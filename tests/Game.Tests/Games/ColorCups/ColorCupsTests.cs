using Activities.ColorCups;

namespace Wumbles.Game.Tests.Games.ColorCups;

public sealed class ColorCupsTests
{
    /// <summary>Every deal can be sorted within the pours that its level names, by a way that the rules allow.</summary>
    [Theory]
    [InlineData(3, 1, 2, 3, 1000)]
    [InlineData(4, 1, 5, 7, 500)]
    [InlineData(5, 2, 9, 12, 200)]
    [InlineData(6, 1, 14, 20, 60)]
    public void EveryDealCanBeSorted(int glasses, int empty, int fewest, int most, int deals)
    {
        var random = new Random(glasses);
        var level = new ColorCupsDifficultyData(glasses, empty, fewest..most);
        for (var i = 0; i < deals; i++)
        {
            var cups = CupsDealer.Deal(level, random);
            var way = CupsSolver.Solve(cups)!;
            Assert.InRange(way.Count, fewest, most);
            foreach (var pour in way)
            {
                Assert.Equal(pour, cups.TryPour(pour.From, pour.To));
                cups.Apply(pour);
            }
            Assert.True(cups.IsSolved);
        }
    }

    /// <summary>However a child pours about, the hand still knows a way.</summary>
    [Fact]
    public void NobodyPoursIntoADeadEnd()
    {
        var random = new Random(5);
        for (var game = 0; game < 40; game++)
        {
            var cups = CupsDealer.Deal(new(4, 1, 5..7), random);
            for (var i = 0; i < 60 && !cups.IsSolved; i++)
            {
                if (cups.TryPour(random.Next(5), random.Next(5)) is { } pour)
                    cups.Apply(pour);
            }
            Assert.NotNull(CupsSolver.Solve(cups));
        }
    }

    [Fact]
    public void APourTakesTheTopRunAsFarAsThereIsRoom()
    {
        var cups = new Cups(4, [[1, 2, 2, 2], [3, 3], [1, 1, 1, 1]]);
        Assert.Equal(new Pour(0, 1, 2), cups.TryPour(0, 1));
        Assert.Null(cups.TryPour(2, 1)); // it has its lid
        Assert.Null(cups.TryPour(1, 0)); // full
    }
}
