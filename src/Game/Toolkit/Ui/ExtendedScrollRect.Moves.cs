namespace Utility;

/// <summary>Moves without a finger.</summary>
public partial class ExtendedScrollRect
{
    private const float SelfTravelDuration = 0.4f;
    private const float ViewTolerance = 0.01f;

    private Routine? moveCoroutine;

    /// <summary>Called once, when the running move arrives.</summary>
    public event Action? OnMoveComplete;

    /// <summary>Brings something inside the content into view.</summary>
    /// <param name="onMoveEnd">Also called when it is in view already.</param>
    public void ScrollToElement(UiRect? target, Action? onMoveEnd = null)
    {
        if (target == null || Content is not { Rect: { } content } || !target.Node.IsBelow(Content) || Viewport is not { } viewport)
            return;
        var (view, element) = (viewport.OnScreen, target.OnScreen);
        var axis = Vertical ? 1 : 0;
        if (element.Min[axis] >= view.Min[axis] - ViewTolerance && element.Max[axis] <= view.Max[axis] + ViewTolerance)
        {
            onMoveEnd?.Invoke();
            return;
        }
        // The shortest way; of something larger than the view, its beginning is shown.
        var whole = content.OnScreen;
        var spare = whole.Size[axis] - view.Size[axis];
        var toMin = element.Min[axis] - whole.Min[axis];
        var toMax = element.Max[axis] - whole.Min[axis] - view.Size[axis];
        var isLarger = element.Size[axis] > view.Size[axis];
        var isBefore = element.Min[axis] < view.Min[axis];
        var place = isLarger ? (axis == 1 ? toMax : toMin) : isBefore ? toMin : toMax;
        ScrollToFracAnimated(spare > 0 ? place / spare : axis == 1 ? 1 : 0, onMoveEnd);
    }

    /// <param name="position">From the content's lower or left end, in its own units.</param>
    public void ScrollToPosition(float position, Action? onMoveEnd = null)
    {
        var size = Content?.Rect?.Size[Vertical ? 1 : 0] ?? 0;
        if (size > 0)
            ScrollToFracAnimated(position / size, onMoveEnd);
    }

    public void ScrollToFracAnimated(float fraction, Action? onMoveEnd = null) => ScrollToFracAnimated(fraction, SelfTravelDuration, onMoveEnd);

    /// <summary>Moves to a place from 0 to 1. A move that is under way ends, and so does its callback.</summary>
    public void ScrollToFracAnimated(float fraction, float duration, Action? onMoveEnd)
    {
        OnMoveComplete = onMoveEnd;
        moveCoroutine?.Stop();
        var move = Run(Move(Math.Clamp(fraction, 0, 1), duration));
        moveCoroutine = move.IsRunning ? move : null;
    }

    private IEnumerator<Wait?> Move(float fraction, float duration)
    {
        var start = DrivenPosition;
        scrollingEnabled = false;
        Release();
        StopGliding();
        for (var elapsed = 0f; elapsed < duration;)
        {
            elapsed += Session.Clock.UnscaledDelta;
            var left = 1 - Math.Clamp(elapsed / duration, 0, 1);
            var value = Maths.Lerp(start, fraction, 1 - left * left * left);
            if (IsNear(value, start) || IsNear(value, fraction))
                break;
            DrivenPosition = value;
            yield return null;
        }
        DrivenPosition = fraction;
        scrollingEnabled = true;
        moveCoroutine = null;
        NotifyMovingCompletedOnce();
    }

    public void NotifyMovingCompletedOnce()
    {
        var completed = OnMoveComplete;
        OnMoveComplete = null; // the callback may start the next move
        completed?.Invoke();
    }

    private float DrivenPosition
    {
        get => Horizontal ? HorizontalPosition : VerticalPosition;
        set
        {
            if (Horizontal)
                HorizontalPosition = value;
            else
                VerticalPosition = value;
        }
    }

    private static bool IsNear(float a, float b) => MathF.Abs(a - b) <= MathF.Max(1e-6f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), float.Epsilon * 8);
}
