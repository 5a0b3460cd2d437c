namespace Activities.RozivedArad;

/// <summary>A row of scenery that knows the details of its pieces.</summary>
public sealed class RozivedAradInfiniteScrollLayer : InfiniteScrollLayer
{
    private const float PieceWidth = 19.2f; // each is as wide as the screen

    private IReadOnlyList<RozivedAradBackgroundDetailHandler>? detailHandlers;

    public override void RebuildAndCover()
    {
        base.RebuildAndCover();
        detailHandlers = [.. Segments.SelectMany(segment => segment.Node.AllBelow<RozivedAradBackgroundDetailHandler>())];
    }

    public void SetMode(RozivedAradGameMode mode)
    {
        if (detailHandlers == null)
        {
            Log.Warning("Detail handlers not initialized yet");
            return;
        }
        foreach (var handler in detailHandlers)
            handler.UpdateCurrentMode(mode);
    }

    protected override float MeasureSize(Node piece) => PieceWidth;
}
