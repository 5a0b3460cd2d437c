namespace Activities.VadoZurez;

/// <summary>Columns count from the left, rows from below.</summary>
public readonly record struct Cell(int X, int Y)
{
    public static readonly Cell Up = new(0, 1);
    public static readonly Cell Down = new(0, -1);
    public static readonly Cell Left = new(-1, 0);
    public static readonly Cell Right = new(1, 0);

    /// <summary>The side to which this leads most.</summary>
    public static Cell Towards(Vector2 way) => MathF.Abs(way.X) > MathF.Abs(way.Y) ? new(MathF.Sign(way.X), 0) : new(0, MathF.Sign(way.Y));

    public static Cell operator +(Cell a, Cell b) => new(a.X + b.X, a.Y + b.Y);

    public static Cell operator -(Cell a, Cell b) => new(a.X - b.X, a.Y - b.Y);
}
