using Activities;
using Activities.CountAndFly;
using Wumbles.Engine.Testing;

namespace Wumbles.Game.Tests.Games.CountAndFly;

public sealed class CountAndFlyTests() : ActivityTest<CountAndFlyActivityManager>(ActivityName.CountAndFly_BalloonLand)
{
    /// <summary>Thousands of flights: each sum goes on from the one before, and the last ends at the target.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void EveryFlightArrives(int step)
    {
        var data = ((CountAndFlyDifficultyData)CountAndFlyActivityData.CreateAll().First().DifficultyDataset!.DifficultyData[step]).EquationData;
        var random = new Random(step);
        for (var flight = 0; flight < 3000; flight++)
        {
            var path = CountAndFlyMapGenerator.GetEquationPath(data, random);
            Assert.InRange(path.Count, 4, 6);
            Assert.Equal(1, path[0].Left);
            Assert.All(path, sum => Assert.Equal(sum.Result, sum.Left + sum.Right));
            for (var i = 1; i < path.Count; i++)
                Assert.Equal(path[i - 1].Result, path[i].Right);
            Assert.Contains(path[^1].Result, data.TargetValues);
        }
    }

    /// <summary>A wrong number is gone when the vehicle comes back, and nobody is lost on the way.</summary>
    [Fact]
    public void AWrongNumberDoesNotComeBack()
    {
        Open(3);
        var rows = Game.EquationController.Rows;
        Choose(rows[0], right: true);
        Choose(rows[1], right: false);
        Choose(rows[1], right: false);
        Assert.Equal([rows[1].Equation.Result], rows[1].Result.Board!.Equations.Select(choice => choice.CurrentNumber));
        Assert.Equal(1, Game.EquationController.CurrentRowIndex);
        foreach (var row in rows.Skip(1))
        {
            Choose(row, right: true);
            Assert.True(Session.StepUntil(() => row.Result.CarriedWumbles.Count == row.Equation.Result, 5));
        }
        Assert.True(Session.StepUntil(() => Game.HasEnded, 20));
        Assert.Empty(Errors);
    }

    private void Choose(CountAndFlyRowInstance row, bool right)
    {
        Assert.True(Session.StepUntil(() => row.Result.Board is { IsOpen: true }, 20));
        Session.StepFor(0.6f);
        var board = row.Result.Board!;
        Tap(RobotTouch.OnScreen(board.Equations.First(choice => choice.CurrentNumber == row.Equation.Result == right).Node));
        Assert.True(Session.StepUntil(() => row.Result.Board != board || right, 10));
    }
}
