namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Something that a child picks up and moves about. It comes along at the first touch, lies over its siblings meanwhile, and as a
/// rule flies home when it is let go.
/// </summary>
public class DraggableObject : Component, ICarried
{
    private sealed class Listeners
    {
        public Action<DraggableObject>? Started;
        public Action<DraggableObject>? Ended;

        // What a scene has left behind must not hear the next one.
        public Listeners() => Session.Current.SceneUnloaded += _ => (Started, Ended) = (null, null);
    }

    private const float TapSeconds = 0.3f;

    private double takenAt;
    private bool isReturnPositionSet;
    private bool isSiblingIndexSetForDragging;

    /// <summary>Set before the scene begins; from then on <see cref="SetIsDraggingAllowed"/> changes it.</summary>
    public bool IsDraggingAllowed { get; set; } = true;

    /// <summary>Off: only what hands on its fingers moves it (see <see cref="InteractionDetectorFunctionality"/>).</summary>
    public bool IsAutoInteractionDetectionEnabled { get; init; } = true;

    /// <summary>The part that does something to what it touches, for those who ask for it.</summary>
    public Collider? ActiveArea { get; init; }

    public bool ReturnToStartPosition { get; set; } = true;

    /// <summary>Where it flies, in place of where it was taken from.</summary>
    public Node? CustomReturnPosition { get; set; }

    /// <summary>Also untouchable while it can't be dragged, so that fingers reach what lies behind.</summary>
    public bool DisableColliderWhenDraggingNotAllowed { get; init; } = true;

    /// <summary>The point with which it works, such as a brush's end. It is its own place if left out.</summary>
    public Node? Tip { get; init; }

    public bool IsHeldByTip => Get<HeldByTip>() != null;

    public bool IsDragging => draggingFunctionality.IsDragging;

    public bool IsReturning => draggableToStartPositionReturner.IsReturning;

    public Aim Aim => new((Tip ?? Node).WorldPosition.XY(), ObjectCollider?.WorldBounds.Center ?? Node.WorldPosition.XY(), draggingFunctionality.LastTouchPosition);

    public int CurrentTouchId => draggingFunctionality.ActiveTouchId;

    public Collider? ObjectCollider => Get<Collider>();

    /// <summary>For another object that hands on the fingers on it.</summary>
    public InteractionDetectorFunctionality InteractionDetectorFunctionality { get; } = new();

    private DraggingFunctionality draggingFunctionality => field ??= new(Node);

    private DraggableToStartPositionReturner draggableToStartPositionReturner => field ??= new(Node);

    private DraggableShadowAlphaChanger shadowAlphaChanger => field ??= new(Node);

    private SiblingIndexChangeFunctionality siblingIndexChangeFunctionality => field ??= new(Node, SiblingIndexChangeType.SetAsLastSibling);

    public event Action<bool>? OnDragAllowed;

    public event Action? OnDragStarted;

    public event Action? OnDragEnded;

    /// <summary>The finger has left at once, and was there. Small children tap, and a tool may do as much then as in a moment of rubbing.</summary>
    public event Action<Vector2>? OnTapped;

    /// <summary>After each move, with the length of the finger's way: here its place can still be put right.</summary>
    public event Action<float>? OnDragMoved
    {
        add => draggingFunctionality.OnDragMoved += value;
        remove => draggingFunctionality.OnDragMoved -= value;
    }

    /// <summary>Something is taken, whatever it is; until the scene is left.</summary>
    public static event Action<DraggableObject>? OnDraggableDragStartedGlobal
    {
        add => Session.Current.Get<Listeners>().Started += value;
        remove => Session.Current.Get<Listeners>().Started -= value;
    }

    public static event Action<DraggableObject>? OnDraggableDragEndedGlobal
    {
        add => Session.Current.Get<Listeners>().Ended += value;
        remove => Session.Current.Get<Listeners>().Ended -= value;
    }

    public bool IsDraggableEnabled() => IsActiveAndEnabled && IsDraggingAllowed;

    public virtual void SetIsDraggingAllowed(bool allowed)
    {
        var isNew = allowed && !IsDraggingAllowed;
        IsDraggingAllowed = allowed;
        if (ObjectCollider is { } collider && (allowed || DisableColliderWhenDraggingNotAllowed))
            collider.IsEnabled = allowed;
        draggableToStartPositionReturner.SetCanBeTaken(allowed);
        if (!allowed)
            RemoveTouch();
        OnDragAllowed?.Invoke(allowed);
        if (isNew)
            InteractionDetectorFunctionality.TakeFingersThatAreThere();
    }

    /// <summary>Whoever rubs there has it in the hand, wherever it lay.</summary>
    public void ComeToFingersOn(InteractionDetector place)
    {
        OnDragAllowed += place.SetDetectionAllowed;
        InteractionDetectorFunctionality.Hear(place);
    }

    /// <summary>The next drag takes the place where it lies then for its home.</summary>
    public void ResetReturnToStartPosition() => (isReturnPositionSet, CustomReturnPosition) = (false, null);

    /// <summary>Ends a drag as if the finger had left.</summary>
    public void RemoveTouch()
    {
        if (IsDragging)
            TouchUpDetected(CurrentTouchId, draggingFunctionality.LastTouchPosition);
    }

    void ICarried.LetGo() => RemoveTouch();

    protected virtual void TouchDownDetected(int touchId, Vector2 position)
    {
        if (!IsDraggableEnabled() || IsDragging)
            return;
        TryStopReturnToStartPosition(position);
        draggingFunctionality.TouchDownDetected(touchId, position);
        DraggingStarted();
    }

    protected virtual void TouchDragDetected(int touchId, Vector2 position) => draggingFunctionality.TouchDragDetected(touchId, position);

    protected virtual void TouchUpDetected(int touchId, Vector2 position)
    {
        if (!IsDragging || touchId != CurrentTouchId)
            return;
        draggingFunctionality.TouchUpDetected(touchId);
        DraggingEnded();
    }

    protected virtual void DraggingStarted()
    {
        takenAt = Time.Now;
        TryInitializeReturnToStartPosition();
        TrySetSiblingIndexForDragging(true);
        shadowAlphaChanger.FadeOut();
        OnDragStarted?.Invoke();
        Session.Get<Listeners>().Started?.Invoke(this);
        Session.Get<ActiveDraggablesHolder>().OnDragStarted(Tip ?? Node);
    }

    protected virtual void DraggingEnded()
    {
        if (!TryReturnToStartPosition())
            TrySetSiblingIndexForDragging(false);
        shadowAlphaChanger.FadeIn();
        OnDragEnded?.Invoke();
        if (Time.Now - takenAt < TapSeconds)
            OnTapped?.Invoke(draggingFunctionality.LastTouchPosition);
        Session.Get<Listeners>().Ended?.Invoke(this);
        Session.Get<ActiveDraggablesHolder>().OnDragEnded(Tip ?? Node);
    }

    /// <returns>False when it stays where it is.</returns>
    protected virtual bool TryReturnToStartPosition()
    {
        if (!ReturnToStartPosition || !isReturnPositionSet)
            return false;
        draggableToStartPositionReturner.ReturnToOrigin(canBeTaken: IsDraggingAllowed);
        return true;
    }

    /// <summary>Caught in flight.</summary>
    protected void TryStopReturnToStartPosition(Vector2 finger)
    {
        if (IsReturning)
            draggableToStartPositionReturner.StopFor(finger);
    }

    /// <summary>Its home is where it is first taken from.</summary>
    protected void TryInitializeReturnToStartPosition()
    {
        if (ReturnToStartPosition && !isReturnPositionSet)
            (draggableToStartPositionReturner.OriginalPosition, isReturnPositionSet) = ((CustomReturnPosition ?? Node).WorldPosition, true);
    }

    /// <summary>Over its siblings while it is in the hand or on its way, and then where it was among them.</summary>
    protected void TrySetSiblingIndexForDragging(bool isDragging)
    {
        if (isDragging == isSiblingIndexSetForDragging)
            return;
        isSiblingIndexSetForDragging = isDragging;
        if (isDragging)
            siblingIndexChangeFunctionality.Apply();
        else
            siblingIndexChangeFunctionality.SetToOriginalSiblingIndex();
    }

    protected override void OnCreated()
    {
        PrepareInteractionDetection();
        if (!IsDraggingAllowed && DisableColliderWhenDraggingNotAllowed && ObjectCollider is { } collider)
            collider.IsEnabled = false;
        draggableToStartPositionReturner.OnCompleted += () =>
        {
            TrySetSiblingIndexForDragging(false);
            isReturnPositionSet &= IsActiveAndEnabled; // who is shown again may lie elsewhere
        };
    }

    protected override void OnDisabled()
    {
        RemoveTouch();
        if (!IsReturning)
            isReturnPositionSet = false;
    }

    private void PrepareInteractionDetection()
    {
        InteractionDetectorFunctionality.OnTouchDownDetected += TouchDownDetected;
        InteractionDetectorFunctionality.OnTouchDragDetected += TouchDragDetected;
        InteractionDetectorFunctionality.OnTouchUpDetected += TouchUpDetected;
        if (IsAutoInteractionDetectionEnabled)
            InteractionDetectorFunctionality.StartAutoInteractionDetection(Node);
    }
}
