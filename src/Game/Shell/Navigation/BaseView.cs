/*
 * Moves one card in and out of its parent's rectangle and reports what became of it. Initialize
 * must run first, since it finds the viewport and the group behind Opacity. Moves go through
 * MoveViewInstantly or MoveViewAnimated, both of which cancel the running one; neither changes
 * CurrentViewState by itself. That is left to CheckIfFocused, which measures the place on screen
 * and calls a Handle method when the state differs, and to HideView, which ends in
 * HandleViewBecameInvisible directly. The Handle methods set the state before they tell anyone, so
 * a listener that checks again doesn't set them off twice.
 */
namespace MVC_PortraitNavigation.Base;

public enum ViewState
{
    Hidden = 0,
    PartiallyVisible = 1,
    Focused = 2,
}

public enum VisibilityStatus
{
    Invisible = 0,
    PartiallyVisible = 1,
    FullyVisible = 2,
}

/// <summary>
/// One card of a screen for grown-ups. It slides and fades in the frame of the object above it, and knows from its place
/// there whether it is hidden, on its way or in the middle.
/// </summary>
public class BaseView : Component
{
    public const float MOVE_DURATION_SECONDS = 0.35f;

    /// <summary>
    /// How far the centres may lie apart on the screen, on each axis, for a card to count as in the
    /// middle. FOCUS_ERROR is in the parent's units instead: a move shorter than that isn't
    /// animated.
    /// </summary>
    private const float FOCUS_THRESHOLD = 0.05f;
    private const float FOCUS_ERROR = 0.1f;
    /// <summary>
    /// Keeps a hidden card clear of the edge, because touching edges still count as overlapping.
    /// </summary>
    public const float HideMargin = 100;

    private Tween transitionSequence;
    private UiGroup canvasGroupComponent = null!;
    private UiRect? viewportRect;

    /// <summary>Forgets what was chosen whenever it comes to the middle.</summary>
    public bool ShouldClearOnFocus { get; init; }

    public BackButton? BackButton { get; init; }

    public AnimatableButton? ForwardButton { get; init; }

    public Direction HiddenSide { get; init; } = Direction.Left;

    public Action? OnForwardAction { get; set; }

    public Action? OnBackAction { get; set; }

    public Action? OnViewFocused { get; set; }

    public event Action? OnViewLostFocus;

    public event Action? OnViewBecameInvisible;

    public ViewState CurrentViewState { get; private set; }

    public static float MoveDuration => MOVE_DURATION_SECONDS;

    public float Width => Node.Rect!.Size.X;

    public float Height => Node.Rect!.Size.Y;

    public float XLocalPosition
    {
        get => Node.X;
        set => Node.X = value;
    }

    public float YLocalPosition
    {
        get => Node.Y;
        set => Node.Y = value;
    }

    public float Opacity
    {
        // The group exists only once Initialize has run; X and Y can be set before that.
        get => canvasGroupComponent.Alpha;
        set => canvasGroupComponent.Alpha = value;
    }

    public bool IsCenteredInViewport
    {
        get
        {
            var way = Vector2.Abs(Node.Rect!.OnScreen.Center - viewportRect!.OnScreen.Center);
            return way.X < FOCUS_THRESHOLD && way.Y < FOCUS_THRESHOLD;
        }
    }

    /// <summary>Called once, by the controller.</summary>
    public virtual void Initialize(Action onForwardActionTrigger, Action onBackAction, Action onViewCentered)
    {
        OnForwardAction = onForwardActionTrigger;
        OnBackAction = onBackAction;
        OnViewFocused = onViewCentered;
        ForwardButton?.PressedBy(Key.Enter);
        viewportRect = Node.Parent?.Rect;
        if (viewportRect == null || Node.Rect == null)
        {
            // Without both rectangles nothing can be measured, so the card is switched off and
            // stays without its group. It must not be moved after that.
            Log.Error($"{Node.Path} must be the child of an object with a UI rectangle.");
            Node.Active = false;
            return;
        }
        canvasGroupComponent = Node.Get<UiGroup>() ?? Node.Add(new UiGroup { FadesAsOne = true });
        // Just outside, without HideMargin. A card as wide as its viewport, say 1080, starts at
        // -1080 on the left, where the edges touch: CheckIfFocused then finds it partially
        // visible, not hidden.
        var (x, y) = HiddenSide switch
        {
            Direction.Left => (-Width, 0f),
            Direction.Right => (Width, 0f),
            Direction.Up => (0f, Height),
            Direction.Down => (0f, -Height),
            _ => (0f, 0f),
        };
        MoveViewInstantly(x, y, 0);
        CheckIfFocused();
    }

    protected override void OnEnabled()
    {
        BackButton?.AddTriggerAction(TriggerActionBack);
        ForwardButton?.AddTriggerAction(TriggerActionForward);
    }

    protected override void OnDisabled()
    {
        BackButton?.RemoveTriggerAction(TriggerActionBack);
        ForwardButton?.RemoveTriggerAction(TriggerActionForward);
    }

    public virtual void EnableInteractivity() => SetButtonsInteractive(true);

    public virtual void DisableInteractivity() => SetButtonsInteractive(false);

    public virtual void ResetViewData()
    {
    }

    public virtual void TriggerActionForward() => OnForwardAction?.Invoke();

    public virtual void TriggerActionBack() => OnBackAction?.Invoke();

    protected virtual void HandleViewFocused()
    {
        // The buttons work and old choices are cleared before OnViewFocused is called, so the
        // listener meets a card that is ready.
        CurrentViewState = ViewState.Focused;
        EnableInteractivity();
        if (ShouldClearOnFocus)
            ResetViewData();
        OnViewFocused?.Invoke();
    }

    protected virtual void HandleViewLostFocus()
    {
        CurrentViewState = ViewState.PartiallyVisible;
        BackButton?.ResetRotation();
        OnViewLostFocus?.Invoke();
    }

    protected virtual void HandleViewBecameInvisible()
    {
        CurrentViewState = ViewState.Hidden;
        // Listeners are told while the card is still active; it is switched off last.
        OnViewBecameInvisible?.Invoke();
        Node.Active = false;
    }

    // ---- Moving

    public void HideView() => HideView(HiddenSide);

    public void HideView(Direction direction)
    {
        // Only the axis of the direction changes, so a card 1080 wide that leaves to the left goes
        // to -1180 and keeps its Y.
        var (x, y) = direction switch
        {
            Direction.Up => (XLocalPosition, Height + HideMargin),
            Direction.Down => (XLocalPosition, -(Height + HideMargin)),
            Direction.Left => (-(Width + HideMargin), YLocalPosition),
            Direction.Right => (Width + HideMargin, YLocalPosition),
            _ => (0f, 0f),
        };
        // The buttons are dead from the first moment of the slide, but CurrentViewState keeps its
        // value until the slide is over.
        DisableInteractivity();
        MoveViewAnimated(x, y, 0, HandleViewBecameInvisible); // wherever that is: the window may have turned on the way
        BackButton?.RotateArrow(direction); // after the move has begun, which resets the arrow
    }

    public void CenterViewInstantly()
    {
        MoveViewInstantly(0, 0, 1);
        // Needed although HandleViewFocused does it too: a card called back while it slides out is
        // still Focused, so CheckIfFocused passes over it and its buttons would stay dead.
        EnableInteractivity();
        CheckIfFocused();
    }

    public void CenterViewAnimated()
    {
        if (IsCenteredInViewport)
            CenterViewInstantly();
        else
            MoveViewAnimated(0, 0, 1, CheckIfFocused);
    }

    public void MoveViewAnimated(float x, float y, float targetAlpha, Action? onComplete = null)
    {
        CancelMovement();
        // The card is practically there, so onComplete runs at once, before this method returns.
        // Callers can't count on the 0.35 seconds. The opacity jumps to its target as well.
        if (MathF.Abs(XLocalPosition - x) < FOCUS_ERROR && MathF.Abs(YLocalPosition - y) < FOCUS_ERROR)
        {
            MoveViewInstantly(x, y, targetAlpha);
            onComplete?.Invoke();
            return;
        }
        transitionSequence = Motion.Together(
            Node.MoveTo(new(x, y, Node.Z), MOVE_DURATION_SECONDS, Ease.OutCirc),
            NodeMotions.Between(this, MOVE_DURATION_SECONDS, Ease.InQuad, () => Opacity, targetAlpha, alpha => Opacity = alpha)).Play(onComplete);
    }

    public void MoveViewInstantly(float x, float y, float targetAlpha)
    {
        CancelMovement();
        (XLocalPosition, YLocalPosition, Opacity) = (x, y, targetAlpha);
    }

    public void CancelMovement()
    {
        // Each new move passes here, so the arrow is back in its first direction before anything
        // else turns it.
        BackButton?.ResetRotation();
        transitionSequence.Stop();
    }

    public void CheckIfFocused()
    {
        switch (GetVisibilityStatus())
        {
            // A small card can be fully visible and yet off the middle. It then falls through to
            // the default case and counts as partially visible.
            case VisibilityStatus.FullyVisible when IsCenteredInViewport:
                if (CurrentViewState != ViewState.Focused)
                    HandleViewFocused();
                break;
            case VisibilityStatus.Invisible:
                if (CurrentViewState != ViewState.Hidden)
                    HandleViewBecameInvisible();
                break;
            default:
                if (CurrentViewState != ViewState.PartiallyVisible)
                    HandleViewLostFocus();
                break;
        }
    }

    /// <summary>Edges that touch count as overlapping. A card that covers the whole viewport is fully visible too.</summary>
    public VisibilityStatus GetVisibilityStatus()
    {
        var (card, viewport) = (Node.Rect!.OnScreen, viewportRect!.OnScreen);
        // The comparisons are strict: with a viewport from 0 to 1080, a card that begins at 1080
        // is still partially visible and one at 1081 is invisible.
        if (card.X > viewport.Right || card.Right < viewport.X || card.Y > viewport.Top || card.Top < viewport.Y)
            return VisibilityStatus.Invisible;
        return Covers(viewport, card) || Covers(card, viewport) ? VisibilityStatus.FullyVisible : VisibilityStatus.PartiallyVisible;
    }

    private static bool Covers(Rect outer, Rect inner)
    {
        // The slack of 0.05 forgives rounding: a card that juts out by 0.04 is still covered.
        var room = outer.Grow(FOCUS_THRESHOLD);
        return inner.X >= room.X && inner.Right <= room.Right && inner.Y >= room.Y && inner.Top <= room.Top;
    }

    private void SetButtonsInteractive(bool interactive)
    {
        if (BackButton != null)
            BackButton.IsInteractive = interactive;
        if (ForwardButton != null)
            ForwardButton.IsInteractive = interactive;
    }
}
