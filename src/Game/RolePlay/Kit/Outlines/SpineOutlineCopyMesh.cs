namespace Zudadezadar;

/// <summary>A soft edge around a figure as it now stands, drawn behind it. Its material says how wide it is; at first it has no width.</summary>
public sealed class SpineOutlineCopyMesh : Renderer
{
    private static readonly int[] triangles = [0, 1, 2, 0, 2, 3];

    private readonly Vertex[] frame = new Vertex[4];
    private SkeletonRenderer source = null!;

    public override Rect Bounds => Rect.Everywhere;

    public Material Line { get; private set; } = null!;

    public static SpineOutlineCopyMesh Add(SkeletonRenderer source)
    {
        var node = source.Node.Parent!.Add($"Outline of {source.Node.Name}");
        node.Index = source.Node.Index;
        var outline = node.Add(new SpineOutlineCopyMesh { source = source, Order = source.Order });
        outline.Line = outline.OwnMaterial("Outline");
        outline.Line.Set(nameof(SpineOutlineSettingsType._OutlineWidth), SpineOutlineCreator.DisabledOutlineWidth);
        outline.Line.Set(nameof(SpineOutlineSettingsType._ThresholdEnd), SpineOutlineCreator.DisabledOutlineThreshold);
        return outline;
    }

    // All its pieces become one picture first, or each of them would have an edge of its own.
    protected override void Draw(DrawList list)
    {
        if (!source.IsActiveAndEnabled || Line.GetFloat(nameof(SpineOutlineSettingsType._OutlineWidth)) <= 0)
            return;
        Line.Set("_OutlineReferenceTexWidth", list.Size.X);
        list.BeginLayer();
        MakeRoom(list);
        source.Skeleton.Draw(list, source.DrawingToLocal * source.Node.WorldMatrix, source.Color);
        list.EndLayer(1, material: Line);
    }

    /// <summary>A layer reaches as far as it is drawn on, and the line runs beyond the figure.</summary>
    private void MakeRoom(DrawList list)
    {
        var area = source.WorldBounds;
        (frame[0], frame[1], frame[2], frame[3]) = (new(area.Min, default, 0), new(new(area.Right, area.Y), default, 0), new(area.Max, default, 0), new(new(area.X, area.Top), default, 0));
        list.Mesh(null, frame, triangles, Matrix3x2.Identity, Color.White);
    }
}
