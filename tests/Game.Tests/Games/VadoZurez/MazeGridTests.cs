using Activities.VadoZurez;

namespace Wumbles.Game.Tests.Games.VadoZurez;

public sealed class MazeGridTests
{
    private const int Parts = 6;

    /// <summary>Over thousands of mazes: a way leads to the finish and to every part, and nowhere do paths melt into a place.</summary>
    [Theory]
    [InlineData(14, 2)]
    [InlineData(16, 4)]
    [InlineData(18, 6)]
    [InlineData(20, 8)]
    public void EveryMazeCanBeFinished(int width, int branches)
    {
        var random = new Random(width);
        for (var i = 0; i < 1000; i++)
        {
            var maze = MazeGrid.Create(width, branches, Parts, random);

            Assert.NotEmpty(maze.FindWay(maze.Start, maze.Finish));
            Assert.True(maze.PlacesForParts.Count >= Parts);
            Assert.All(maze.PlacesForParts, place => Assert.NotEmpty(maze.FindWay(maze.Start, place)));
            Assert.All(maze.Path, cell => Assert.InRange(cell.Y, 0, MazeGrid.Rows - 1));
            Assert.DoesNotContain(maze.Path, MazeGrid.IsUnderButtons);
            Assert.DoesNotContain(maze.Path, cell => maze.IsPath(cell + Cell.Right) && maze.IsPath(cell + Cell.Up) && maze.IsPath(cell + new Cell(1, 1)));
        }
    }
}
