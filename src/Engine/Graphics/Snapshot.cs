using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// A picture of an object with all below it, as it is at this moment. It stays when the object changes or goes; for one that changes
/// with it there is <see cref="TreeCopy"/>.
/// </summary>
public sealed class Snapshot
{
    private readonly record struct Part(DrawCommand Command, Vertex[] Corners, int[] Triangles);

    private readonly List<Part> parts = [];

    public Snapshot(Node node)
        : this(AreaOf(node), node)
    {
    }

    /// <summary>A photo of a part of the world.</summary>
    /// <param name="nodes">What is on it, from behind to before.</param>
    public Snapshot(Rect area, params IReadOnlyList<Node> nodes)
        : this(area.Size * Sprite.PixelsPerUnit, area.Min, list =>
        {
            list.View = Matrix3x2.CreateTranslation(-area.Min) * Matrix3x2.CreateScale(Sprite.PixelsPerUnit);
            foreach (var node in nodes)
                TreeRenderer.DrawTree(node, list);
        })
    {
    }

    private Snapshot(Vector2 size, Vector2 corner, Action<DrawList> draw)
    {
        (Size, Corner) = (size, corner);
        var list = new DrawList();
        list.Clear(Size);
        draw(list);
        foreach (var command in list.Commands)
        {
            var triangles = list.Indices.Slice(command.FirstIndex, command.IndexCount).ToArray();
            if (triangles.Length == 0)
            {
                parts.Add(new(command, [], []));
                continue;
            }
            var first = triangles.Min();
            parts.Add(new(command, list.Vertices[first..(triangles.Max() + 1)].ToArray(), [.. triangles.Select(index => index - first)]));
        }
    }

    /// <summary>All that the main camera sees now, without the user interface. As large as the virtual screen.</summary>
    public static Snapshot OfWorld(Session session) => new(session.Screen.Size, session.MainCamera?.View.Min ?? default, session.DrawWorld);

    /// <summary>In virtual pixels.</summary>
    public Vector2 Size { get; }

    /// <summary>The lower left one, where it was in the world.</summary>
    public Vector2 Corner { get; }

    /// <param name="matrix">From the picture's pixels, y up, to the units of the view.</param>
    public void Draw(DrawList list, in Matrix3x2 matrix, Color color)
    {
        foreach (var (command, corners, triangles) in parts)
        {
            switch (command.Kind)
            {
                case DrawKind.BeginLayer:
                    list.BeginLayer();
                    break;
                case DrawKind.EndLayer:
                    list.EndLayer(command.Alpha, command.Blend, command.Material);
                    break;
                default:
                    // What hid all behind it there doesn't do so here.
                    list.Mesh(command.Picture, corners, triangles, matrix, color, command.Blend == Blend.Opaque ? Blend.Normal : command.Blend, command.Material);
                    break;
            }
        }
    }

    private static Rect AreaOf(Node node) =>
        node.AllBelow<Renderer>().Select(static renderer => renderer.WorldBounds).Where(static bounds => bounds.Width < Rect.Everywhere.Width)
            .Aggregate(default(Rect?), static (all, bounds) => all?.Union(bounds) ?? bounds) ?? default;
}
