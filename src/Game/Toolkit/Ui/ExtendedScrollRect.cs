namespace Utility;

/// <summary>
/// A scroll view that can be switched off and on, tells of its drags, scrolls itself to places and can run in a circle.
/// </summary>
public class ExtendedScrollRect : ScrollView
{
    private const float SelfTravelDuration = 0.4f;
    private const float ViewTolerance = 0.01f;

    private bool scrollingEnabled = true;
    private Routine? moveCoroutine;

    /// <summary>A glide slower than this, in virtual pixels a second, ends at once.</summary>
    public float StopMagnitude { get; init; }

    /// <summary>Children that leave at one end come back at the other.</summary>
    public bool IsInfiniteScroll { get; init; }

    /// <summary>How near to an end, as a share of the way, a child changes over.</summary>
    public float InfiniteScrollThreshold { get; init; } = 0.1f;

    public event Action? OnVerticalDragBegin;

    public event Action? OnHorizontalDragBegin;

    public event Action? OnDragEnd;

    /// <summary>Called once, when the running move arrives.</summary>
    public event Action? OnMoveComplete;

    /// <summary>The axes that <see cref="EnableScrolling"/> switches on again.</summary>
    public bool IsInitVertical { get; set; }

    public bool IsInitHorizontal { get; set; }

    public bool IsDragging { get; private set; }

    public float VerticalNormalizedPosition => VerticalPosition;

    public float HorizontalNormalizedPosition => HorizontalPosition;

    protected override void OnCreated()
    {
        base.OnCreated();
        IsInitVertical = Vertical;
        IsInitHorizontal = Horizontal;
        if (IsInfiniteScroll)
            Changed += TurnAround;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        IsDragging = false;
        // A move ends with its component: without this, the next one to look at the view could not scroll it.
        if (moveCoroutine != null)
            scrollingEnabled = true;
        moveCoroutine = null;
    }

    public void EnableScrolling()
    {
        scrollingEnabled = true;
        Horizontal = IsInitHorizontal;
        Vertical = IsInitVertical;
    }

    public void DisableScrolling(bool stopMovement)
    {
        scrollingEnabled = false;
        Horizontal = Vertical = false;
        if (stopMovement)
            StopMovement();
    }

    public void StopMovement()
    {
        IsDragging = false;
        StopGliding();
    }

    public void ResetScroll()
    {
        StopMovement();
        NormalizedPosition = default;
    }

    // ---- Fingers

    public override void OnDragBegan(PointerEvent pointer)
    {
        if (!scrollingEnabled)
            return;
        base.OnDragBegan(pointer);
        NotifyDraggingStarted();
    }

    public override void OnDragEnded(PointerEvent pointer)
    {
        if (!scrollingEnabled)
        {
            Release();
            return;
        }
        base.OnDragEnded(pointer);
        NotifyDraggingEnded();
    }

    public void NotifyDraggingStarted()
    {
        if (IsDragging)
            return;
        IsDragging = true;
        if (Vertical)
            OnVerticalDragBegin?.Invoke();
        if (Horizontal)
            OnHorizontalDragBegin?.Invoke();
    }

    public void NotifyDraggingEnded()
    {
        if (!IsDragging)
            return;
        IsDragging = false;
        OnDragEnd?.Invoke();
    }

    protected override void OnLateStep()
    {
        base.OnLateStep();
        var speed = Velocity.Length();
        if (speed > 0 && (!IsDragging && speed < StopMagnitude || InputProvider.IsScreenTouchedThisFrame() || !scrollingEnabled))
            StopGliding();
    }

    // ---- Scrolling by itself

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

    // ---- In a circle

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
