using Activities.Toolkit;

namespace MainMap;

/// <summary>
/// Lays the stretches of the landscape in a ring: wherever the camera goes, the next one is there already. The link
/// nearest to the middle of the view stands out. For a background alone there is <see cref="Utility.InfiniteScrollController"/>.
/// </summary>
public sealed class InfiniteScrollController : Component
{
    private InfiniteScrollSegment? currentClosestSegment;
    private int currentClosestSegmentIndex;
    private ActivityLink? currentClosestActivityLink;
    private bool infoCardsRevealed;

    /// <summary>On the camera's own object.</summary>
    public required CameraController CameraController { get; init; }

    /// <summary>In the order of the ring; at least three, so that the next and the previous one differ.</summary>
    public required IReadOnlyList<InfiniteScrollSegment> Segments { get; init; }

    public float InitXPos
    {
        set => CameraController.Node.WorldPosition = CameraController.Node.WorldPosition with { X = value };
    }

    public bool IsScrolling => CameraController.IsScrolling;

    public ActivityLink? CurrentClosestActivityLink => currentClosestActivityLink;

    public void Initialize()
    {
        UpdateClosestSegmentInfo();
        SetAdjacentSegments();
    }

    protected override void OnStep()
    {
        if (!infoCardsRevealed || !IsScrolling)
            return;
        UpdateClosestSegmentInfo();
        SetAdjacentSegments();
        HighlightClosestSegmentActivityLink(false);
    }

    public void UpdateClosestSegmentInfo()
    {
        var place = CameraController.Node.WorldPosition;
        var least = float.MaxValue;
        for (var i = 0; i < Segments.Count; i++)
        {
            var distance = Vector3.DistanceSquared(Segments[i].Node.WorldPosition, place);
            if (distance >= least)
                continue;
            least = distance;
            (currentClosestSegment, currentClosestSegmentIndex) = (Segments[i], i);
        }
    }

    public void SetAdjacentSegments()
    {
        if (currentClosestSegment is not { } closest)
            return;
        var count = Segments.Count;
        PlaceBeside(closest, Segments[(currentClosestSegmentIndex + 1) % count], 1);
        PlaceBeside(closest, Segments[(currentClosestSegmentIndex + count - 1) % count], -1);
    }

    public void HighlightClosestSegmentActivityLink(bool highlightInfoCard)
    {
        var targetX = CameraController.Node.WorldPosition.X;
        var least = float.MaxValue;
        ActivityLink? closest = null;
        for (var i = 0; i < Segments.Count; i++)
        {
            if (Segments[i].TryGetClosestActivityLink(targetX, out var link, out var distance) && distance < least)
                (closest, least) = (link, distance);
        }
        if (closest == currentClosestActivityLink)
            return;
        currentClosestActivityLink?.BlendIn();
        currentClosestActivityLink = closest;
        closest?.StandOut(highlightInfoCard);
    }

    public void RevealAllInfoCards()
    {
        foreach (var segment in Segments)
            segment.RevealAllInfoCards();
        infoCardsRevealed = true;
    }

    private static void PlaceBeside(InfiniteScrollSegment closest, InfiniteScrollSegment other, int side)
    {
        if (other != closest)
            other.Node.WorldPosition = closest.Node.WorldPosition + new Vector3(side * (closest.Width + other.Width) / 2, 0, 0);
    }
}
