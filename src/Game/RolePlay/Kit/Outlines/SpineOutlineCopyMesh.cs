namespace Zudadezadar;

/// <summary>A soft edge around a figure as it now stands, drawn behind it.</summary>
public sealed class SpineOutlineCopyMesh : Renderer
{
    private const float Width = 9; // virtual pixels

    private static readonly int[] triangles = [0, 1, 2, 0, 2, 3];

    private readonly Vertex[] frame = new Vertex[4];
    private SkeletonRenderer source = null!;
    private Material line = null!;

    public override Rect Bounds => Rect.Everywhere;

    public static SpineOutlineCopyMesh Add(SkeletonRenderer source)
    {
        var node = source.Node.Parent!.Add($"Outline of {source.Node.Name}");
        node.Index = source.Node.Index;
        var outline = node.Add(new SpineOutlineCopyMesh { source = source, Order = source.Order, Alpha = 0 });
        outline.line = outline.OwnMaterial("Outline");
        outline.line.Set("_OutlineWidth", Width);
        return outline;
    }

    // All its pieces become one picture first, or each of them would have an edge of its own.
    protected override void Draw(DrawList list)
    {
        if (Alpha <= 0 || !source.IsActiveAndEnabled)
            return;
        line.Set("_OutlineReferenceTexWidth", list.Size.X);
        list.BeginLayer();
        MakeRoom(list);
        source.Skeleton.Draw(list, source.DrawingToLocal * source.Node.WorldMatrix, source.Color);
        list.EndLayer(Alpha, material: line);
    }

    /// <summary>A layer reaches as far as it is drawn on, and the line runs beyond the figure.</summary>
    private void MakeRoom(DrawList list)
    {
        var area = source.WorldBounds;
        (frame[0], frame[1], frame[2], frame[3]) = (new(area.Min, default, 0), new(new(area.Right, area.Y), default, 0), new(area.Max, default, 0), new(new(area.X, area.Top), default, 0));
        list.Mesh(null, frame, triangles, Matrix3x2.Identity, Color.White);
    }
}
