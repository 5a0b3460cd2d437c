using Utility;

namespace Activities.RozivedArad;

/// <summary>A row of scenery that knows the details of its pieces.</summary>
public sealed class RozivedAradInfiniteScrollLayer : InfiniteScrollLayer
{
    private IReadOnlyList<RozivedAradBackgroundDetailHandler> detailHandlers = [];

    public override void RebuildAndCover()
    {
        base.RebuildAndCover();
        detailHandlers = [.. Segments.SelectMany(segment => segment.Node.AllBelow<RozivedAradBackgroundDetailHandler>())];
    }

    public void SetMode(RozivedAradGameMode mode)
    {
        foreach (var handler in detailHandlers)
            handler.UpdateCurrentMode(mode);
    }
}
