/*
 * Slides and fades the top bar according to how the assigned scroll view moves. The view's drag
 * events set isScrolling, and OnStep weighs that, the wheel and the scroll position to call
 * ShowTopPanel or HideTopPanel. Both go through Move, which flips isHidden as the tween starts, so
 * repeated calls in later steps change nothing. Without a scroll view OnStep does nothing, and the
 * bar stays as it is.
 */
namespace Wumbles.Shell;

/// <summary>Takes the top bar out of the way while a child scrolls down, and brings it back at the top or after a pause.</summary>
public sealed class TopPanelHider : Component
{
    private const float SHOW_DELAY = 1.65f;
    private const float HIDE_ANIM_DURATION = 0.24f;
    private const float SHOW_ANIM_DURATION = 0.45f;
    /// <summary>
    /// The position is 1 at the top. Between 0.96 and 0.99 a drag neither shows nor hides the bar,
    /// so it doesn't flicker around a single limit: at 0.97 it keeps its state until the pause is
    /// over.
    /// </summary>
    private const float SHOW_THRESHOLD = 0.99f;
    private const float HIDE_THRESHOLD = 0.96f;

    private bool isHidden;
    private bool isScrolling;
    private float originalYPosition;
    private float hiddenYPos;
    private float cooldown;
    private Tween hideTween;
    private Tween alphaTween;
    private ExtendedScrollRect? scrollRect;

    public required UiRect TopPanelRectTransform { get; init; }

    public required UiGroup TopPanelCanvasGroup { get; init; }

    /// <summary>The scroll view of the open tab.</summary>
    public ExtendedScrollRect? AssignedScrollRect
    {
        set
        {
            // The old view must be let go first, or its drags would go on steering the bar for
            // another tab.
            if (scrollRect != null)
            {
                scrollRect.OnVerticalDragBegin -= SetScrollingStateTrue;
                scrollRect.OnDragEnd -= SetScrollingStateFalse;
            }
            scrollRect = value;
            isScrolling = false; // the old tab's drag would never be heard to end
            if (scrollRect == null)
                return;
            scrollRect.OnVerticalDragBegin += SetScrollingStateTrue;
            scrollRect.OnDragEnd += SetScrollingStateFalse;
        }
    }

    public void SetScrollingStateTrue() => isScrolling = true;

    public void SetScrollingStateFalse() => isScrolling = false;

    protected override void OnCreated()
    {
        originalYPosition = TopPanelRectTransform.Offset.Y;
        hiddenYPos = TopPanelRectTransform.Size.Y;
    }

    protected override void OnStep()
    {
        if (scrollRect == null)
            return;
        var position = scrollRect.VerticalNormalizedPosition;
        var isMoved = isScrolling || scrollRect.IsWheeled;
        // Counts seconds of rest. Any movement sets it back to 0, so a hidden bar returns only
        // after 1.65 seconds without a break.
        cooldown = isMoved ? 0 : cooldown + Time.Delta;
        if (position > SHOW_THRESHOLD)
            ShowTopPanel();
        else if (isMoved && position < HIDE_THRESHOLD)
            HideTopPanel();
        else if (isHidden && cooldown >= SHOW_DELAY)
            ShowTopPanel();
    }

    public void ShowTopPanel()
    {
        if (isHidden)
            Move(hidden: false, originalYPosition, 1, SHOW_ANIM_DURATION);
    }

    public void HideTopPanel()
    {
        if (!isHidden)
            Move(hidden: true, hiddenYPos, 0, HIDE_ANIM_DURATION);
    }

    private void Move(bool hidden, float y, float alpha, float seconds)
    {
        // Set before the tweens end: a change of mind halfway stops both and starts new ones
        // towards the other side.
        isHidden = hidden;
        hideTween.Stop();
        hideTween = NodeMotions.Between(TopPanelRectTransform.Node, seconds, Ease.OutSine,
            () => TopPanelRectTransform.Offset.Y, y, value => TopPanelRectTransform.Offset = TopPanelRectTransform.Offset with { Y = value }).Play();
        alphaTween.Stop();
        TopPanelCanvasGroup.BlocksTouches = false; // who aims at a card still means that card
        alphaTween = NodeMotions.Between(TopPanelCanvasGroup, seconds, Ease.OutSine,
            () => TopPanelCanvasGroup.Alpha, alpha, value => TopPanelCanvasGroup.Alpha = value).Play(() => TopPanelCanvasGroup.BlocksTouches = true);
    }
}
