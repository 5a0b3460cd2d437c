/*
 * Checks the rules of the cups game without a scene: CupsDealer deals, CupsSolver finds a way, and
 * Cups tells which pours are allowed and carries them out. TryPour only answers what a pour would
 * do, or null; Apply changes the glasses.
 */
using Activities.ColorCups;

namespace Wumbles.Game.Tests.Games.ColorCups;

public sealed class ColorCupsTests : GameTest
{
    /// <summary>Every deal can be sorted by a way that the rules allow, and none begins with a finished glass.</summary>
    [Theory]
    [InlineData(1, 300)]
    [InlineData(3, 300)]
    [InlineData(6, 200)]
    [InlineData(8, 100)]
    [InlineData(11, 40)]
    public void EveryDealCanBeSorted(int levelNumber, int deals)
    {
        // The level is the seed, so a deal that fails will fail again on the next run.
        var random = new Random(levelNumber);
        var level = StepFrom(levelNumber);
        for (var i = 0; i < deals; i++)
        {
            var cups = CupsDealer.Deal(level, random);
            var way = CupsSolver.Solve(cups)!;
            Assert.DoesNotContain(Enumerable.Range(0, cups.Glasses.Count), cups.IsFinished);
            foreach (var pour in way)
            {
                // Equality covers the whole pour, so the solver's steps must match what the rules
                // make of them, not merely be allowed.
                Assert.Equal(pour, cups.TryPour(pour.From, pour.To));
                cups.Apply(pour);
            }
            Assert.True(cups.IsSolved);
        }
    }

    /// <summary>However a child pours about, the hand still knows a way.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(6)]
    [InlineData(8)]
    public void NobodyPoursIntoADeadEnd(int levelNumber)
    {
        var random = new Random(5);
        for (var game = 0; game < 40; game++)
        {
            var cups = CupsDealer.Deal(StepFrom(levelNumber), random);
            for (var i = 0; i < 60 && !cups.IsSolved; i++)
            {
                // Both glasses are picked blindly; pours the rules forbid give null and are passed
                // over, so fewer than 60 may happen.
                if (cups.TryPour(random.Next(cups.Glasses.Count), random.Next(cups.Glasses.Count)) is { } pour)
                    cups.Apply(pour);
            }
            Assert.NotNull(CupsSolver.Solve(cups));
        }
    }

    [Fact]
    public void APourTakesTheTopRunAsFarAsThereIsRoom()
    {
        // The last number is the top. Three 2s lie on top of glass 0, but glass 1 has room for 4 -
        // 2 = 2, so two of them move. The 3 beneath them doesn't forbid it.
        var cups = new Cups(4, [[1, 2, 2, 2], [3, 3], [1, 1, 1, 1]]);
        Assert.Equal(new Pour(0, 1, 2), cups.TryPour(0, 1));
        Assert.Null(cups.TryPour(2, 1)); // it has its lid
        Assert.Null(cups.TryPour(1, 0)); // full
    }

    private static ColorCupsDifficultyData StepFrom(int level) =>
        (ColorCupsDifficultyData)ColorCupsData.Steps.GetDifficulty(level)!;
}
