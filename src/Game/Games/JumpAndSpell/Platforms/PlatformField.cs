
namespace Activities.JumpAndSpell;

/// <summary>One layer of platforms, by their columns.</summary>
public sealed record PlatformLayer(int Row, IReadOnlyList<int> Columns);

/// <summary>Where platforms float: each has at least one above it, a column to the left or to the right.</summary>
public sealed class PlatformField(int columnCount, Random random)
{
    private const double PlatformBranchingChance = 0.2;

    private readonly List<PlatformLayer> layers = [new(0, [random.Next(columnCount)])];

    public PlatformLayer this[int row] => layers[row];

    public int Count => layers.Count;

    public PlatformLayer AddLayer()
    {
        var below = layers[^1];
        List<int> columns = [];
        foreach (var column in below.Columns)
        {
            int[] beside = [.. new[] { column - 1, column + 1 }.Where(next => next >= 0 && next < columnCount)];
            random.Shuffle(beside);
            foreach (var next in beside.Take(random.NextDouble() < PlatformBranchingChance ? 2 : 1))
            {
                if (!columns.Contains(next))
                    columns.Add(next);
            }
        }
        layers.Add(new(below.Row + 1, columns));
        return layers[^1];
    }

    /// <summary>The platform that a jump to this side reaches.</summary>
    public int? Target(int row, int column, Direction side)
    {
        var next = side == Direction.Left ? column - 1 : column + 1;
        return row + 1 < layers.Count && layers[row + 1].Columns.Contains(next) ? next : null;
    }

    /// <summary>The first jump of a way up to a platform, if there is one.</summary>
    public Direction? WayTo(int row, int column, int goalRow, int goalColumn)
    {
        foreach (var side in (Direction[])[Direction.Left, Direction.Right])
        {
            if (Target(row, column, side) is { } next && Leads(row + 1, next, goalRow, goalColumn))
                return side;
        }
        return null;
    }

    private bool Leads(int row, int column, int goalRow, int goalColumn) => row == goalRow ? column == goalColumn
        : row < goalRow && WayTo(row, column, goalRow, goalColumn) != null;
}
