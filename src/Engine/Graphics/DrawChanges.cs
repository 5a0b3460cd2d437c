using System.Numerics;
using System.Runtime.CompilerServices;

namespace Wumbles.Engine;

/// <summary>
/// Finds where the game's picture differs from the one before. A grid lies over the screen, and each field of it sums up
/// all that is drawn there, in order: so it doesn't matter what came, went, moved or changed places.
/// </summary>
/// <param name="movesByItself">Tells of shaders that look different each time.</param>
public sealed class DrawChanges(Func<Material, bool> movesByItself)
{
    /// <summary>Virtual pixels. Smaller fields cost more to sum up than they save.</summary>
    private const float FieldSize = 60;

    /// <summary>All commands are gone through once for each area.</summary>
    private const int MostAreas = 6;

    private readonly List<Rect> areas = [];
    private readonly Stack<OpenLayer> layers = new();
    private ulong[] before = [];
    private ulong[] now = [];
    private Vector2 size;
    private Color background;
    private float reach;
    private int columns;
    private int rows;
    private ulong time;

    /// <summary>A layer that a shader shows as one picture: whatever changes in it may change all of it.</summary>
    private record struct OpenLayer(bool IsWhole, ulong Sum, Rect Area);

    /// <summary>Everything counts as changed the next time.</summary>
    public void Forget() => size = default;

    /// <returns>The places that have to be painted anew. Good until the next call.</returns>
    public IReadOnlyList<Rect> Find(DrawList list)
    {
        (before, now) = (now, before);
        var isOther = size != list.Size || background != list.Background;
        (size, background) = (list.Size, list.Background);
        reach = 1 / list.PixelScale; // a pixel counts as covered when its middle is
        columns = (int)MathF.Ceiling(size.X / FieldSize);
        rows = (int)MathF.Ceiling(size.Y / FieldSize);
        if (now.Length != columns * rows)
            now = new ulong[columns * rows];
        Array.Clear(now);
        time++;
        SumUp(list);
        areas.Clear();
        if (isOther || before.Length != now.Length)
            areas.Add(list.Whole);
        else
            CollectAreas();
        return areas;
    }

    private void SumUp(DrawList list)
    {
        layers.Clear();
        var commands = list.Commands;
        for (var i = 0; i < commands.Length; i++)
        {
            ref readonly var command = ref commands[i];
            if (command.Kind == DrawKind.BeginLayer)
                layers.Push(new(list.EndOfLayer(i).Material != null || layers.TryPeek(out var around) && around.IsWhole, 0, default));
            else if (command.Kind == DrawKind.EndLayer)
                Close(command);
            else
                SumUp(list, command);
        }
    }

    private void Close(in DrawCommand end)
    {
        var layer = layers.Pop();
        // A mask also takes away what lies beside it.
        var area = end.Blend == Blend.Keep ? end.Clip : layer.Area;
        Add(area, Mix(Describe(end), layer.Sum));
    }

    private void SumUp(DrawList list, in DrawCommand command)
    {
        var look = Describe(command);
        var vertices = list.Vertices;
        var indices = list.Indices.Slice(command.FirstIndex, command.IndexCount);
        for (var i = 0; i + 2 < indices.Length; i += 3)
        {
            ref readonly var a = ref vertices[indices[i]];
            ref readonly var b = ref vertices[indices[i + 1]];
            ref readonly var c = ref vertices[indices[i + 2]];
            var min = Vector2.Min(a.Position, Vector2.Min(b.Position, c.Position));
            var max = Vector2.Max(a.Position, Vector2.Max(b.Position, c.Position));
            Add(Rect.Between(min, max).Intersect(command.Clip), Mix(Mix(Mix(look, a), b), c));
        }
    }

    private ulong Describe(in DrawCommand command)
    {
        var sum = Mix((ulong)command.Kind + 1, (ulong)command.Blend);
        sum = Mix(sum, Pair(command.Clip.X, command.Clip.Y));
        sum = Mix(sum, Pair(command.Clip.Width, command.Clip.Height));
        sum = Mix(sum, BitConverter.SingleToUInt32Bits(command.Alpha));
        if (command.Picture is { } picture)
            sum = Mix(Mix(sum, (ulong)RuntimeHelpers.GetHashCode(picture)), (ulong)command.PictureVersion);
        if (command.Material is not { } material)
            return sum;
        sum = Mix(Mix(sum, (ulong)RuntimeHelpers.GetHashCode(material)), (ulong)command.MaterialVersion);
        return movesByItself(material) ? Mix(sum, time) : sum;
    }

    private void Add(Rect area, ulong sum)
    {
        if (layers.TryPop(out var layer))
        {
            layer.Area = layer.Area.Width > 0 ? layer.Area.Union(area) : area;
            layer.Sum = layer.IsWhole ? Mix(layer.Sum, sum) : 0;
            layers.Push(layer);
            if (layer.IsWhole)
                return;
        }
        if (area.Width <= 0 || area.Height <= 0)
            return;
        area = area.Grow(reach);
        var left = Math.Clamp((int)(area.X / FieldSize), 0, columns - 1);
        var right = Math.Clamp((int)(area.Right / FieldSize), 0, columns - 1);
        var top = Math.Clamp((int)(area.Top / FieldSize), 0, rows - 1);
        for (var row = Math.Clamp((int)(area.Y / FieldSize), 0, rows - 1); row <= top; row++)
        {
            foreach (ref var field in now.AsSpan(row * columns + left, right - left + 1))
                field = Mix(field, sum);
        }
    }

    private void CollectAreas()
    {
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var first = column;
                while (column < columns && now[row * columns + column] != before[row * columns + column])
                    column++;
                if (column > first)
                    Collect(new(first * FieldSize, row * FieldSize, (column - first) * FieldSize, FieldSize));
            }
        }
    }

    /// <summary>Joins an area to one that it hardly enlarges, or to the best one when there are many.</summary>
    private void Collect(Rect area)
    {
        while (true)
        {
            var best = -1;
            var least = areas.Count < MostAreas ? FieldSize * FieldSize * 4 : float.MaxValue;
            for (var i = 0; i < areas.Count; i++)
            {
                var waste = Extent(areas[i].Union(area)) - Extent(areas[i]) - Extent(area);
                if (waste < least)
                    (best, least) = (i, waste);
            }
            if (best < 0)
                break;
            area = areas[best].Union(area);
            areas.RemoveAt(best);
        }
        areas.Add(area);
    }

    private static float Extent(Rect area) => area.Width * area.Height;

    private static ulong Mix(ulong sum, in Vertex vertex) =>
        Mix(Mix(Mix(sum, Pair(vertex.Position.X, vertex.Position.Y)), Pair(vertex.Uv.X, vertex.Uv.Y)), vertex.Color);

    private static ulong Mix(ulong sum, ulong value) => BitOperations.RotateLeft((sum ^ value) * 0x9E3779B97F4A7C15, 29) + 1;

    private static ulong Pair(float a, float b) => (ulong)BitConverter.SingleToUInt32Bits(a) << 32 | BitConverter.SingleToUInt32Bits(b);
}
