namespace Activities.VadoZurez;

/// <summary>A path from left to right with side branches, new each time.</summary>
public sealed class MazeGrid
{
    public const int Rows = 6;
    public const float CellSize = 1.5f;

    private const float MainPathRightBias = 0.35f;
    private const float SqrMinDistanceBetweenCandidates = 16;
    private const float SqrMinDistanceFromStart = 6.25f; // or the Wumble stands before it

    private static readonly Cell[] mainPathDirections = [Cell.Up, Cell.Down, Cell.Right];
    private static readonly Cell[] horizontalDirections = [Cell.Left, Cell.Right];
    private static readonly Cell[] verticalDirections = [Cell.Up, Cell.Down];
    private static readonly Cell[] allDirections = [Cell.Up, Cell.Down, Cell.Left, Cell.Right];
    private static readonly Cell[] diagonals = [new(1, 1), new(-1, 1), new(1, -1), new(-1, -1)];

    private readonly Random random;
    private readonly VadoZurezDifficultyData level;
    private readonly HashSet<Cell> allPathCells = [];
    private readonly List<Cell> inOrder = [];
    private readonly Dictionary<(Cell From, Cell To), IReadOnlyList<Cell>> ways = [];

    private MazeGrid(VadoZurezDifficultyData level, Random random)
    {
        (this.level, this.random) = (level, random);
        Start = GetStartCell();
        Finish = GenerateFullMazePath();
    }

    public Cell Start { get; }

    public Cell Finish { get; }

    public IReadOnlyList<Cell> Path => inOrder;

    /// <summary>Dead ends and corners, far enough from each other.</summary>
    public IReadOnlyList<Cell> PlacesForParts
    {
        get
        {
            List<Cell> places = [];
            var free = inOrder.Where(cell => cell != Finish && SqrDistance(cell, Start) >= SqrMinDistanceFromStart && (IsDeadEnd(cell) || IsCornerCell(cell)));
            foreach (var cell in free)
            {
                if (places.TrueForAll(place => SqrDistance(cell, place) >= SqrMinDistanceBetweenCandidates))
                    places.Add(cell);
            }
            return places;

            static float SqrDistance(Cell a, Cell b) => new Vector2(a.X - b.X, a.Y - b.Y).LengthSquared() * CellSize * CellSize;
        }
    }

    /// <summary>One with room for all parts, whose finish doesn't lie below the list of them.</summary>
    public static MazeGrid Create(VadoZurezDifficultyData level, int parts, Random random)
    {
        while (true)
        {
            var maze = new MazeGrid(level, random);
            if (maze.Finish.Y < Rows - 1 && maze.PlacesForParts.Count >= parts)
                return maze;
        }
    }

    public bool IsPath(Cell cell) => allPathCells.Contains(cell);

    public bool IsDeadEnd(Cell cell) => GetCellNeighborsCount(cell) == 1;

    /// <summary>A finger that takes the Wumble there would leave the game instead; and it would hide the level.</summary>
    public static bool IsUnderButtons(Cell cell) => cell is { X: < 3, Y: Rows - 1 };

    /// <summary>One for each part.</summary>
    public IEnumerable<Cell> ChoosePlaces(int parts) => PlacesForParts.Shuffled().Take(parts);

    public IEnumerable<Cell> Neighbors(Cell cell) => allDirections.Select(direction => cell + direction).Where(allPathCells.Contains);

    /// <summary>1 at a dead end, 2 along a way, more at a fork.</summary>
    public int GetCellNeighborsCount(Cell cell) => Neighbors(cell).Count();

    /// <summary>The shortest way, without the first cell; none where no path leads.</summary>
    public IReadOnlyList<Cell> FindWay(Cell from, Cell to)
    {
        if (!ways.TryGetValue((from, to), out var way))
            ways[(from, to)] = way = SearchWay(from, to); // a finger asks for the same one in each step
        return way;
    }

    private List<Cell> SearchWay(Cell from, Cell to)
    {
        Dictionary<Cell, Cell> cameFrom = new() { [from] = from };
        Queue<Cell> open = new([from]);
        while (open.TryDequeue(out var cell) && cell != to)
        {
            foreach (var next in Neighbors(cell).Where(next => cameFrom.TryAdd(next, cell)))
                open.Enqueue(next);
        }
        List<Cell> way = [];
        if (!cameFrom.ContainsKey(to))
            return way;
        for (var cell = to; cell != from; cell = cameFrom[cell])
            way.Add(cell);
        way.Reverse();
        return way;
    }

    private Cell GetStartCell() => new(0, random.Next(Rows - 1));

    /// <returns>Its finish.</returns>
    private Cell GenerateFullMazePath()
    {
        CreateMainPath();
        var mainPathCells = inOrder.Skip(1).ToList();
        var finish = CreateFinishCorridor();
        CreateBranchesInMainPath(mainPathCells);
        return finish;
    }

    private void CreateMainPath()
    {
        var current = Start;
        Take(current);
        while (current.X < level.MazeWidth - 1)
        {
            var moves = GetValidMovesFromCell(current, mainPathDirections);
            if (moves.Count == 0)
            {
                Log.Warning("Maze generation failed: No valid moves available. Forcing move right");
                moves.Add(Cell.Right);
            }
            var goesRight = random.NextSingle() < MainPathRightBias && moves.Contains(Cell.Right);
            current += goesRight ? Cell.Right : moves[random.Next(moves.Count)];
            Take(current);
        }
    }

    /// <returns>Its end.</returns>
    private Cell CreateFinishCorridor()
    {
        var current = inOrder[^1];
        for (var i = random.Next(1, level.LegLength + 1); i > 0; i--)
            Take(current += Cell.Right);
        return current;
    }

    private void CreateBranchesInMainPath(List<Cell> mainPathCells)
    {
        var branches = level.NumberOfBranches;
        while (branches > 0 && mainPathCells.Count > 0)
        {
            var from = mainPathCells[random.Next(mainPathCells.Count)];
            mainPathCells.Remove(from);
            if (GetValidMovesFromCell(from, allDirections) is not { Count: > 0 } moves)
                continue;
            CreateBranch(from, moves[random.Next(moves.Count)]);
            branches--;
        }
    }

    private void CreateBranch(Cell cell, Cell direction)
    {
        for (var leg = 0; leg < level.BranchLegs; leg++)
        {
            for (var i = 0; i < level.LegLength; i++)
            {
                cell += direction;
                if (!IsCellAvailableToOccupy(cell) || WillCreateSquareLoop(cell))
                    return;
                Take(cell);
            }
            direction = TryChangeDirection(cell, direction, leg);
        }
    }

    /// <summary>Side ways lead along the maze, and only their last leg up or down.</summary>
    private Cell TryChangeDirection(Cell cell, Cell direction, int leg)
    {
        if (leg >= level.BranchLegs - 1)
            return direction;
        var turns = GetValidMovesFromCell(cell, leg == level.BranchLegs - 2 ? verticalDirections : horizontalDirections);
        return turns.Count == 0 ? direction : turns[random.Next(turns.Count)];
    }

    private void Take(Cell cell)
    {
        allPathCells.Add(cell);
        inOrder.Add(cell);
    }

    private List<Cell> GetValidMovesFromCell(Cell from, Cell[] directions) => [.. directions.Where(by => IsCellAvailableToOccupy(from + by) && !WillCreateSquareLoop(from + by))];

    private bool IsCellAvailableToOccupy(Cell cell) => cell.X >= 0 && cell.X < level.MazeWidth && cell.Y is >= 0 and < Rows && !IsPath(cell) && !IsUnderButtons(cell);

    // Four cells of path in a square would be a place, not a way.
    private bool WillCreateSquareLoop(Cell cell) => diagonals.Any(by => IsPath(cell + by) && IsPath(cell + new Cell(by.X, 0)) && IsPath(cell + new Cell(0, by.Y)));

    private bool IsCornerCell(Cell cell) => GetCellNeighborsCount(cell) == 2
        && (IsPath(cell + Cell.Left) || IsPath(cell + Cell.Right)) && (IsPath(cell + Cell.Up) || IsPath(cell + Cell.Down));
}
