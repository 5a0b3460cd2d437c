using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>The triangles' corners, three for each, and their copy on the graphics card.</summary>
internal sealed unsafe class CornerBuffer : IDisposable
{
    private const int GlFloat = 0x1406;
    private const int GlUnsignedByte = 0x1401;

    /// <summary>Room at the end for the rectangle of a layer.</summary>
    private const int Spare = 6;

    private Vertex[] corners = new Vertex[4096];
    private uint array;
    private uint buffer;
    private int capacity;

    public int Count { get; private set; }

    public void Clear() => Count = 0;

    /// <param name="area">Where the picture lies on its texture.</param>
    public void Add(DrawList list, in DrawCommand command, Rect area)
    {
        if (corners.Length < Count + command.IndexCount + Spare)
            Array.Resize(ref corners, (Count + command.IndexCount + Spare) * 2);
        var vertices = list.Vertices;
        foreach (var index in list.Indices.Slice(command.FirstIndex, command.IndexCount))
        {
            ref readonly var vertex = ref vertices[index];
            corners[Count++] = vertex with { Uv = area.Min + vertex.Uv * area.Size };
        }
    }

    /// <summary>What some of the corners span on the screen.</summary>
    public (Vector2 Min, Vector2 Max) Span(int first, int count)
    {
        var min = new Vector2(float.MaxValue);
        var max = new Vector2(float.MinValue);
        foreach (ref readonly var corner in corners.AsSpan(first, count))
        {
            min = Vector2.Min(min, corner.Position);
            max = Vector2.Max(max, corner.Position);
        }
        return (min, max);
    }

    public void Upload()
    {
        if (capacity < corners.Length)
            Grow();
        fixed (Vertex* data = corners)
            Rlgl.UpdateVertexBuffer(buffer, data, Count * sizeof(Vertex), 0);
    }

    /// <summary>A rectangle that shows the same part of a layer.</summary>
    /// <returns>Its first corner.</returns>
    public int SetLayer(Rect area, Vector2 screen, uint color)
    {
        var a = Corner(area.Min);
        var b = Corner(new(area.Right, area.Y));
        var c = Corner(area.Max);
        var d = Corner(new(area.X, area.Top));
        var quad = stackalloc Vertex[] { a, b, c, a, c, d };
        Rlgl.UpdateVertexBuffer(buffer, quad, Spare * sizeof(Vertex), Count * sizeof(Vertex));
        return Count;
        Vertex Corner(Vector2 place) => new(place, place / screen, color);
    }

    public void Enable() => Rlgl.EnableVertexArray(array);

    private void Grow()
    {
        Dispose();
        capacity = corners.Length;
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        buffer = Rlgl.LoadVertexBuffer(null, capacity * sizeof(Vertex), true);
        Rlgl.SetVertexAttribute(0, 2, GlFloat, false, sizeof(Vertex), 0);
        Rlgl.SetVertexAttribute(1, 2, GlFloat, false, sizeof(Vertex), 8);
        Rlgl.SetVertexAttribute(2, 4, GlUnsignedByte, true, sizeof(Vertex), 16);
        for (var i = 0u; i < 3; i++)
            Rlgl.EnableVertexAttribute(i);
    }

    public void Dispose()
    {
        if (array == 0)
            return;
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(buffer);
    }
}
