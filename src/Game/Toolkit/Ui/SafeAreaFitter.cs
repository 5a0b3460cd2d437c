/*
 * Fits frames to the safe area by setting their anchors to the area's edges as shares of the
 * screen. OnCreated asks for the first fit, at once or some steps later, and OnStep fits again
 * after a change if UpdateContinuously is on. Both ways end in ApplySafeArea, which stores the
 * screen state in last, and HasScreenChanged compares against that. If the area is as large as the
 * screen, ResetToInitial stretches the frames over their parents instead.
 */
namespace Utility;

/// <summary>Keeps frames inside the part of the screen that nothing covers.</summary>
public sealed class SafeAreaFitter : Component
{
    /// <summary>
    /// DeviceScreen reports only Portrait or LandscapeLeft, so AutoRotation here makes
    /// HasScreenChanged true until the first fit.
    /// </summary>
    private (Rect SafeArea, Vector2 Size, ScreenOrientation Orientation) last = (default, default, ScreenOrientation.AutoRotation);
    private Routine? safeAreaFitterCoroutine;

    public IReadOnlyList<UiRect> Targets { get; init; } = [];

    /// <summary>The edges that follow the safe area.</summary>
    public IReadOnlyList<Direction> DirectionsToApply { get; init; } = [Direction.Left, Direction.Right, Direction.Up, Direction.Down];

    /// <summary>More distance from these edges, where the screen is covered at all.</summary>
    public float Offset { get; init; }

    /// <summary>Steps until the first fit; 0 fits at once.</summary>
    public int FramesToWait { get; init; } = 2;

    /// <summary>Fits again whenever the screen changes.</summary>
    public bool UpdateContinuously { get; set; }

    /// <summary>Off: frames of hidden objects stay as they are.</summary>
    public bool BypassActiveInHierarchyCheck { get; init; } = true;

    public Rect CurrentSafeArea => DeviceScreen.Current.SafeArea;

    public bool HasScreenChanged => last != Now;

    private (Rect SafeArea, Vector2 Size, ScreenOrientation Orientation) Now =>
        (CurrentSafeArea, Session.Screen.Size, DeviceScreen.Current.Orientation);

    protected override void OnCreated() => ApplySafeAreaAfterFrames(FramesToWait);

    protected override void OnStep()
    {
        if (UpdateContinuously && HasScreenChanged)
            ApplySafeArea();
    }

    /// <summary>The latest call counts.</summary>
    public void ApplySafeAreaAfterFrames(int frames)
    {
        // Drops a fit that is still waiting, so that two calls do not both count down.
        safeAreaFitterCoroutine?.Stop();
        if (FramesToWait == 0)
            ApplySafeArea();
        else
            safeAreaFitterCoroutine = Run(FitLater(frames));
    }

    private IEnumerator<Wait?> FitLater(int frames)
    {
        for (; frames > 0; frames--)
            yield return null;
        ApplySafeArea();
    }

    public void ApplySafeArea()
    {
        // Stored before the early return below, so a screen without covered parts also counts as
        // handled.
        last = Now;
        var (area, size, _) = last;
        // On a screen 2400 wide, an area from 120 to 2400 gives shares of 0.05 and 1.
        var min = area.Min / size;
        var max = area.Max / size;
        // The distance is squared, so sizes less than 0.1 apart count as equal.
        if (Vector2.DistanceSquared(area.Size, size) < 0.01f)
        {
            ResetToInitial();
            return;
        }
        foreach (var target in EligibleTargets())
        {
            // An edge that does not follow stays at the parent's own edge, 0 or 1. The limits keep
            // an area that reaches beyond the screen from pushing a frame out with it.
            target.AnchorMin = new(Follows(Direction.Left) ? MathF.Max(min.X, 0) : 0, Follows(Direction.Down) ? MathF.Max(min.Y, 0) : 0);
            target.AnchorMax = new(Follows(Direction.Right) ? MathF.Min(max.X, 1) : 1, Follows(Direction.Up) ? MathF.Min(max.Y, 1) : 1);
            // A frame whose anchors still span everything, for instance because the covered edge
            // is not one it follows, keeps its offsets.
            if (Offset == 0 || target.AnchorMin == default && target.AnchorMax == Vector2.One)
                continue;
            var (lower, upper) = (target.OffsetMin, target.OffsetMax);
            target.OffsetMin = new(Follows(Direction.Left) ? Offset : lower.X, Follows(Direction.Down) ? Offset : lower.Y);
            // Upper offsets point outwards, so the sign is turned: an Offset of 20 pulls the right
            // and top edges 20 inwards. Edges that do not follow keep the offsets they had.
            target.OffsetMax = new(Follows(Direction.Right) ? -Offset : upper.X, Follows(Direction.Up) ? -Offset : upper.Y);
        }
    }

    /// <summary>Lets the frames fill what lies above them.</summary>
    public void ResetToInitial()
    {
        foreach (var target in EligibleTargets())
        {
            target.AnchorMin = default;
            target.AnchorMax = Vector2.One;
            target.OffsetMin = target.OffsetMax = default;
        }
    }

    private bool Follows(Direction edge) => DirectionsToApply.Contains(edge);

    /// <summary>
    /// Existence is tested first, so a destroyed target is dropped before its place in the tree is
    /// asked for.
    /// </summary>
    private IEnumerable<UiRect> EligibleTargets() =>
        Targets.Where(target => target.Node.Exists() && (BypassActiveInHierarchyCheck || target.Node.ActiveInTree));
}
