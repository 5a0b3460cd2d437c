namespace Wumbles.Analytics.Performance;

/// <summary>A bar for each of the latest pictures, the newest at the right.</summary>
public sealed class FrameTimeChart : Renderer
{
    /// <summary>One for each picture.</summary>
    public const int Columns = 300;

    // In seconds: a bar of full height.
    private const float maxDeltaTime = 0.1f;

    private readonly float[] times = new float[Columns];
    private long frame;
    private int next;

    public override Rect Bounds => Node.Rect!.Local;

    protected override void OnStep()
    {
        if (frame == Session.Clock.Frames)
            return; // one of several steps for the same picture
        frame = Session.Clock.Frames;
        times[next] = Session.Clock.FrameSeconds;
        next = (next + 1) % Columns;
    }

    protected override void Draw(DrawList list)
    {
        var area = Bounds;
        list.Quad(null, new(0, 0, 1, 1), area, Node.WorldMatrix, Color.Black.WithAlpha(0.2f));
        for (var (from, to) = (0, 1); from < Columns; to++)
        {
            if (to < Columns && HeightOf(to) == HeightOf(from))
                continue; // equal neighbours are one box
            list.Quad(null, new(0, 0, 1, 1), new(area.X + from, area.Y, to - from, HeightOf(from)), Node.WorldMatrix, new(0, 1, 0));
            from = to;
        }

        int HeightOf(int column) => (int)(MathF.Min(times[(next + column) % Columns] / maxDeltaTime, 1) * area.Height);
    }
}
