namespace Wumbles.Desktop;

/// <summary>
/// Finds places for rectangles on a square sheet, side by side in rows of about their height, and takes them back.
/// </summary>
internal sealed class SheetRows(int side, int top)
{
    /// <summary>Rows come in steps of this height, so that freed places fit others.</summary>
    private const int RowStep = 16;

    /// <summary>From the top down; together they fill the sheet.</summary>
    private readonly List<Row> rows = [new(top, side - top, side)];

    public int Height => rows[^1].Y + rows[^1].Height;

    public bool IsEmpty => rows is [{ IsEmpty: true }];

    public readonly record struct Place(Row Row, int X, int Width)
    {
        public int Y => Row.Y;
    }

    /// <param name="spare">A row in use takes what is lower by this share at most: something that fits better may follow.</param>
    /// <returns>Null if there is no room.</returns>
    public Place? Take(int width, int height, float spare = 0.2f)
    {
        height = (height + RowStep - 1) / RowStep * RowStep;
        Row? best = null;
        foreach (var row in rows)
        {
            // An empty row is cut to size.
            if (row.Height >= height && (row.IsEmpty || row.Height * (1 - spare) <= height) && row.HasRoom(width) && !(best?.Height <= row.Height))
                best = row;
        }
        if (best == null)
            return null;
        if (best.IsEmpty && best.Height > height)
            best = Cut(best, height);
        return new(best, best.Take(width), width);
    }

    /// <summary>Gives up the room below what is in use.</summary>
    public void Shorten()
    {
        if (!IsEmpty && rows[^1].IsEmpty)
            rows.RemoveAt(rows.Count - 1);
    }

    public void Free(Place place)
    {
        place.Row.Free(place.X, place.Width);
        if (!place.Row.IsEmpty)
            return;
        var index = rows.IndexOf(place.Row);
        Join(index);
        Join(index - 1);
    }

    private Row Cut(Row row, int height)
    {
        var index = rows.IndexOf(row);
        rows[index] = new(row.Y, height, side);
        rows.Insert(index + 1, new(row.Y + height, row.Height - height, side));
        return rows[index];
    }

    private void Join(int index)
    {
        if (index < 0 || index + 1 >= rows.Count || !rows[index].IsEmpty || !rows[index + 1].IsEmpty)
            return;
        rows[index] = new(rows[index].Y, rows[index].Height + rows[index + 1].Height, side);
        rows.RemoveAt(index + 1);
    }

    public sealed class Row(int y, int height, int side)
    {
        private readonly List<(int X, int Width)> free = [(0, side)];

        public int Y => y;

        public int Height => height;

        public bool IsEmpty => free.Count == 1 && free[0].Width == side;

        public bool HasRoom(int width) => free.Exists(gap => gap.Width >= width);

        public int Take(int width)
        {
            var i = free.FindIndex(gap => gap.Width >= width);
            var (x, room) = free[i];
            if (room == width)
                free.RemoveAt(i);
            else
                free[i] = (x + width, room - width);
            return x;
        }

        public void Free(int x, int width)
        {
            var i = free.FindIndex(gap => gap.X > x);
            i = i < 0 ? free.Count : i;
            free.Insert(i, (x, width));
            Join(i);
            Join(i - 1);
        }

        private void Join(int i)
        {
            if (i < 0 || i + 1 >= free.Count || free[i].X + free[i].Width != free[i + 1].X)
                return;
            free[i] = (free[i].X, free[i].Width + free[i + 1].Width);
            free.RemoveAt(i + 1);
        }
    }
}
