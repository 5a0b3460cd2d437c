using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>The triangles' corners on the graphics card, three for each.</summary>
internal sealed unsafe class CornerBuffer : IDisposable
{
    private const int GlFloat = 0x1406;
    private const int GlUnsignedByte = 0x1401;

    private Vertex[] corners = [];
    private uint array;
    private uint buffer;
    private int capacity;

    /// <summary>Where the six corners of a layer's rectangle stand.</summary>
    public int Last { get; private set; }

    public void Fill(DrawList list)
    {
        var indices = list.Indices;
        var vertices = list.Vertices;
        Last = indices.Length;
        if (corners.Length < indices.Length + 6)
            corners = new Vertex[Math.Max(4096, indices.Length * 2)];
        for (var i = 0; i < indices.Length; i++)
            corners[i] = vertices[indices[i]];
        if (capacity < corners.Length)
            Grow();
        fixed (Vertex* data = corners)
            Rlgl.UpdateVertexBuffer(buffer, data, indices.Length * sizeof(Vertex), 0);
    }

    /// <summary>A rectangle that shows the same part of a layer.</summary>
    public void SetLast(Rect area, Vector2 screen, uint color)
    {
        var a = Corner(area.Min);
        var b = Corner(new(area.Right, area.Y));
        var c = Corner(area.Max);
        var d = Corner(new(area.X, area.Top));
        var quad = stackalloc Vertex[] { a, b, c, a, c, d };
        Rlgl.UpdateVertexBuffer(buffer, quad, 6 * sizeof(Vertex), Last * sizeof(Vertex));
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
