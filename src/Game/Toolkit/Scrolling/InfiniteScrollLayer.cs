namespace Utility;

/// <summary>
/// A row of pieces that covers the view. One that has left it at the back is put in front again, so nothing is built
/// while it moves.
/// </summary>
public class InfiniteScrollLayer : Component
{
    private readonly List<Segment> segments = [];
    private InfiniteScrollController? controller;

    /// <summary>A piece with its length along the row.</summary>
    protected readonly record struct Segment(Node Node, float Size);

    /// <summary>Times the common speed: far things move less.</summary>
    public float Parallax { get; init; } = 1;

    /// <summary>Each builds one piece below the given object, with its middle at its own place. They repeat in this order.</summary>
    public IReadOnlyList<Func<Node, Node>> SegmentPrefabsOrdered { get; init; } = [];

    public float BaseSpeed { get; set; }

    protected IReadOnlyList<Segment> Segments => segments;

    private bool IsHorizontal => controller!.Axis == InfiniteScrollAxis.Horizontal;

    public void AttachToController(InfiniteScrollController controller) => this.controller = controller;

    public virtual void RebuildAndCover()
    {
        if (controller == null)
        {
            Log.Warning("InfiniteScrollLayer: No controller attached.");
            return;
        }
        Node.DestroyChildren();
        segments.Clear();
        if (controller.WorldCamera is not { } camera || SegmentPrefabsOrdered.Count == 0)
        {
            Log.Error($"{Node.Path}: no camera or no segment templates are assigned");
            return;
        }
        var start = AxisMin(camera) - controller.ExtraBuffer;
        var length = AxisSpan(camera) + 2 * controller.ExtraBuffer;
        var (covered, longest) = (0f, 0f);
        // One piece more than the view needs: the first one only comes round when it has left the view completely.
        for (var i = 0; covered - longest < length || i < SegmentPrefabsOrdered.Count; i++)
        {
            var piece = SegmentPrefabsOrdered[i % SegmentPrefabsOrdered.Count](Node);
            piece.Wake();
            var size = MeasureSize(piece);
            if (size <= 0)
            {
                // The row would never be long enough.
                Log.Error($"{piece.Path} has no length: a row of it covers nothing");
                piece.DestroyNow();
                return;
            }
            SetAxisPos(piece, start + covered + size / 2);
            segments.Add(new(piece, size));
            covered += size;
            longest = MathF.Max(longest, size);
        }
    }

    public void TickScroll(float deltaTime)
    {
        if (segments.Count == 0 || controller?.WorldCamera is not { } camera)
            return;
        var step = GetMovementStep(deltaTime);
        foreach (var segment in segments)
            SetAxisPos(segment.Node, GetAxisPos(segment.Node) + step);
        if (controller.ScrollNegative)
            MoveToEnd(AxisMin(camera) - controller.ExtraBuffer);
        else
            MoveToStart(AxisMax(camera) + controller.ExtraBuffer);
    }

    /// <summary>For things that shall move along with this layer.</summary>
    public Vector2 GetVelocityVector(float deltaTime)
    {
        if (controller is not { Paused: false })
            return default;
        var step = GetMovementStep(deltaTime);
        return IsHorizontal ? new(step, 0) : new(0, step);
    }

    public float GetMovementStep(float deltaTime) => BaseSpeed * Parallax * deltaTime * (controller is { ScrollNegative: true } ? -1 : 1);

    public float AxisMin(Camera camera) => IsHorizontal ? camera.View.X : camera.View.Y;

    public float AxisMax(Camera camera) => IsHorizontal ? camera.View.Right : camera.View.Top;

    public float AxisSpan(Camera camera) => AxisMax(camera) - AxisMin(camera);

    /// <summary>By its frame, if it has one, otherwise by its picture.</summary>
    protected virtual float MeasureSize(Node piece)
    {
        var size = piece.Rect is { } rect ? rect.Size * Vector2.Abs(piece.WorldScale.XY()) : piece.GetBelow<Renderer>()?.WorldBounds.Size ?? default;
        return IsHorizontal ? size.X : size.Y;
    }

    /// <summary>The lower one in a row that stands upright.</summary>
    protected float LeftEdge(Segment segment) => GetAxisPos(segment.Node) - segment.Size / 2;

    protected float RightEdge(Segment segment) => GetAxisPos(segment.Node) + segment.Size / 2;

    private float GetAxisPos(Node piece) => IsHorizontal ? piece.WorldPosition.X : piece.WorldPosition.Y;

    private void SetAxisPos(Node piece, float value)
    {
        var place = piece.WorldPosition;
        piece.WorldPosition = IsHorizontal ? place with { X = value } : place with { Y = value };
    }

    private void MoveToEnd(float edge)
    {
        // No more than once around, however fast it goes.
        for (var left = segments.Count; left > 0 && RightEdge(segments[0]) < edge; left--)
        {
            var (first, last) = (segments[0], segments[^1]);
            SetAxisPos(first.Node, RightEdge(last) + first.Size / 2);
            segments.RemoveAt(0);
            segments.Add(first);
        }
    }

    private void MoveToStart(float edge)
    {
        for (var left = segments.Count; left > 0 && LeftEdge(segments[^1]) > edge; left--)
        {
            var (first, last) = (segments[0], segments[^1]);
            SetAxisPos(last.Node, LeftEdge(first) - last.Size / 2);
            segments.RemoveAt(segments.Count - 1);
            segments.Insert(0, last);
        }
    }
}
