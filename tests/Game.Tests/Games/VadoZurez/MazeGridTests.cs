using Activities.VadoZurez;

namespace Wumbles.Game.Tests.Games.VadoZurez;

public sealed class MazeGridTests : GameTest
{
    private const int Parts = 6;

    /// <summary>Over thousands of mazes: a way leads to the finish and to every part, and nowhere do paths melt into a place.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(5)]
    [InlineData(8)]
    public void EveryMazeCanBeFinished(int level)
    {
        var random = new Random(level);
        var step = (VadoZurezDifficultyData)VadoZurezActivityData.CreateAll().First().DifficultyDataset!.GetDifficulty(level)!;
        for (var i = 0; i < 1000; i++)
        {
            var maze = MazeGrid.Create(step, Parts, random);

            Assert.NotEmpty(maze.FindWay(maze.Start, maze.Finish));
            Assert.True(maze.IsPath(maze.Finish + Cell.Left), "The Wumble stands left of the plate.");
            var places = maze.ChoosePlaces(Parts);
            Assert.Equal(Parts, places.Distinct().Count());
            Assert.All(places, place => Assert.NotEmpty(maze.FindWay(maze.Start, place)));
            Assert.All(maze.Path, cell => Assert.InRange(cell.Y, 0, MazeGrid.Rows - 1));
            Assert.DoesNotContain(maze.Path, MazeGrid.IsUnderButtons);
            Assert.DoesNotContain(maze.Path, cell => maze.IsPath(cell + Cell.Right) && maze.IsPath(cell + Cell.Up) && maze.IsPath(cell + new Cell(1, 1)));
        }
    }
}
