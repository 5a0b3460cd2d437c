namespace Wumbles.Engine;

/// <summary>
/// Draws some parts of a figure once more, with an order of their own: what lies between the figure and these seems to
/// be held in its arms.
/// </summary>
public sealed class SlotsInFront(params string[] slots) : Renderer
{
    public required SkeletonRenderer Figure { get; init; }

    public override Rect Bounds => Rect.Everywhere;

    protected internal override void Draw(DrawList list)
    {
        foreach (var slot in slots)
            Figure.Skeleton.DrawSlot(Figure.Figure.SlotIndex(slot), list, Figure.DrawingToLocal * Figure.Node.WorldMatrix, Figure.Color, Figure.Material);
    }
}
