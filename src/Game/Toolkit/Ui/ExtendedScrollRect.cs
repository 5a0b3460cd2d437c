namespace Utility;

/// <summary>
/// A scroll view that can be switched off and on, tells of its drags, scrolls itself to places and can run in a circle.
/// </summary>
public partial class ExtendedScrollRect : ScrollView
{
    private bool scrollingEnabled = true;

    /// <summary>A glide slower than this, in virtual pixels a second, ends at once.</summary>
    public float StopMagnitude { get; init; }

    public event Action? OnVerticalDragBegin;

    public event Action? OnHorizontalDragBegin;

    public event Action? OnDragEnd;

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
}
