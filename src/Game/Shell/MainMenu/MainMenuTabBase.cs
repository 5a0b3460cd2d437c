namespace Wumbles.Shell;

/// <summary>A page of the menu: rows of cards that scroll up and down.</summary>
public class MainMenuTabBase : Component
{
    private const float SCROLL_DURATION_FROM_BOTTOM = 1.2f;
    private const float NORMALIZED_OFFSET = 0.1f;
    private const float Bottom = 0.01f;
    private const int FramesForLayout = 3;

    private Routine? scrollCoroutine;
    private Action? onArrived;

    public required ExtendedScrollRect ScrollRect { get; init; }

    public required BranchName BranchName { get; init; }

    public Color TopPanelColor { get; init; } = Color.White;

    /// <summary>The sky's colour while it is open.</summary>
    public Color TabColor { get; init; } = Color.White;

    /// <summary>Whether the top bar makes room while this tab scrolls down.</summary>
    public bool TopPanelHiderEnabled { get; init; } = true;

    public List<MainMenuRow> MenuRows { get; set; } = [];

    public virtual void Initialize(Action<ActivityCard> onCardClicked)
    {
        MenuRows = [.. Node.AllBelow<MainMenuRow>()];
        foreach (var row in MenuRows)
            row.Initialize(TabColor, onCardClicked);
        ResetSelfToInitPos();
        DisableInteractivityInTab();
        Node.Active = false;
    }

    /// <param name="highlightedRow">The row to show; the tab's top if left out.</param>
    public virtual void EnterTab(MainMenuRow? highlightedRow)
    {
        ResetRowsToInitPos();
        if (!ScrollRect.IsEnabled)
            EnableInteractivityInTab();
        else if (highlightedRow != null)
            DelayedActionsManager.DelayedCall(() => ScrollToRow(highlightedRow), FramesForLayout);
        else
            ScrollTo(1, EnableInteractivityInTab);
    }

    private void ScrollToRow(MainMenuRow row)
    {
        var position = GetVerticalNormalizedPositionForRow(row);
        ScrollTo(position > Bottom ? MathF.Min(position + NORMALIZED_OFFSET, 1) : position, EnableInteractivityInTab);
    }

    /// <summary>From 0, the bottom, to 1, the top, where content that fits always is.</summary>
    public float GetVerticalNormalizedPositionForRow(MainMenuRow row)
    {
        var spare = (ScrollRect.Content?.Rect?.Size.Y ?? 0) - (ScrollRect.Viewport?.Size.Y ?? 0);
        return spare > 0 ? Math.Clamp(1 - MathF.Abs(row.Node.Rect!.OffsetMax.Y) / spare, 0, 1) : 1;
    }

    /// <summary>A newer scroll takes over what was to happen after the running one: it makes the cards touchable.</summary>
    public void ScrollTo(float normalizedPosition, Action? onComplete = null)
    {
        onArrived += onComplete;
        scrollCoroutine?.Stop();
        scrollCoroutine = Run(Scroll(normalizedPosition));
    }

    private IEnumerator<Wait?> Scroll(float position)
    {
        yield return Wait.Seconds(0.04f);
        var duration = MathF.Abs(ScrollRect.VerticalNormalizedPosition - position) * SCROLL_DURATION_FROM_BOTTOM;
        ScrollRect.ScrollToFracAnimated(position, duration, null);
        yield return Wait.Seconds(duration);
        var arrived = onArrived;
        onArrived = null;
        arrived?.Invoke();
    }

    public void EnableInteractivityInTab()
    {
        foreach (var row in MenuRows)
            row.EnableInteractivity();
    }

    public void DisableInteractivityInTab()
    {
        foreach (var row in MenuRows)
            row.DisableInteractivity();
    }

    public void ResetRowsToInitPos()
    {
        foreach (var row in MenuRows)
            row.ResetToInitPos();
    }

    public void ResetSelfToInitPos() => Node.X = 0;

    protected override void OnDisabled() => onArrived = null;
}
