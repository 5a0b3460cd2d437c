namespace Utility;

/// <summary>A row or column without an end.</summary>
public partial class ExtendedScrollRect
{
    /// <summary>Children that leave at one end come back at the other.</summary>
    public bool IsInfiniteScroll { get; init; }

    /// <summary>How near to an end, as a share of the way, a child changes over.</summary>
    public float InfiniteScrollThreshold { get; init; } = 0.1f;

    private void TurnAround(Vector2 position)
    {
        if (Horizontal)
            TurnAround(0, position.X < InfiniteScrollThreshold, position.X > 1 - InfiniteScrollThreshold);
        if (Vertical)
            TurnAround(1, position.Y > 1 - InfiniteScrollThreshold, position.Y < InfiniteScrollThreshold);
    }

    private void TurnAround(int axis, bool isAtFirst, bool isAtLast)
    {
        if (!isAtFirst && !isAtLast || Content is not { Children.Count: > 1, Rect: { } content } || Viewport is not { } view)
            return;
        var children = Content.Children;
        var (child, neighbour) = isAtFirst ? (children[^1], children[^2]) : (children[0], children[1]);
        var spare = content.Size[axis] - view.Size[axis];
        var room = RoomOf(child, neighbour, axis);
        child.Index = isAtFirst ? 0 : children.Count - 1;
        if (spare <= 0)
            return;
        // All others stay where they are seen.
        var position = NormalizedPosition;
        position[axis] += room / spare * (isAtFirst == (axis == 0) ? 1 : -1);
        NormalizedPosition = position;
    }

    /// <summary>A child's length with the gap to the next one.</summary>
    private static float RoomOf(Node child, Node neighbour, int axis)
    {
        if (child.Rect is not { } rect || neighbour.Rect is not { } other)
            return 0;
        var (own, next) = (child.Position[axis] + rect.Local.Min[axis], neighbour.Position[axis] + other.Local.Min[axis]);
        return own < next ? next - own : own + rect.Size[axis] - next - other.Size[axis];
    }
}
