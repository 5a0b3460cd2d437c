namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Something that a child picks up and moves about. It comes along at the first touch, lies over its siblings meanwhile, and as a
/// rule flies home when it is let go.
/// </summary>
public class DraggableObject : Component, ICarried
{
    private const int NoTouch = -1;
    private const float ReturnDuration = 0.5f;

    private sealed class Listeners
    {
        public Action<DraggableObject>? Started;
        public Action<DraggableObject>? Ended;

        // What a scene has left behind must not hear the next one.
        public Listeners() => Session.Current.SceneUnloaded += _ => (Started, Ended) = (null, null);
    }

    private Vector3? home;
    private Vector2 offset;
    private Vector2 lastTouch;
    private Tween returning;
    private BoxCollider? emptyPlace;
    private int liftedFrom = -1;

    /// <summary>Set before the scene begins; from then on <see cref="SetIsDraggingAllowed"/> changes it.</summary>
    public bool IsDraggingAllowed { get; set; } = true;

    public bool ReturnToStartPosition { get; set; } = true;

    /// <summary>Where it flies, in place of where it was taken from.</summary>
    public Node? CustomReturnPosition { get; init; }

    /// <summary>Also untouchable while it can't be dragged, so that fingers reach what lies behind.</summary>
    public bool DisableColliderWhenDraggingNotAllowed { get; init; } = true;

    /// <summary>The point with which it works, such as a brush's end. It is its own place if left out.</summary>
    public Node? Tip { get; init; }

    public bool IsHeldByTip => Get<HeldByTip>() != null;

    public bool IsDragging => CurrentTouchId != NoTouch;

    public bool IsReturning => returning.IsRunning;

    public Aim Aim => new((Tip ?? Node).WorldPosition.XY(), ObjectCollider?.WorldBounds.Center ?? Node.WorldPosition.XY(), lastTouch);

    public int CurrentTouchId { get; private set; } = NoTouch;

    public Collider? ObjectCollider => Get<Collider>();

    public event Action<bool>? OnDragAllowed;

    public event Action? OnDragStarted;

    public event Action? OnDragEnded;

    /// <summary>After each move, with the length of the finger's way: here its place can still be put right.</summary>
    public event Action<float>? OnDragMoved;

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

    public virtual void SetIsDraggingAllowed(bool allowed)
    {
        IsDraggingAllowed = allowed;
        if (ObjectCollider is { } collider && (allowed || DisableColliderWhenDraggingNotAllowed))
            collider.IsEnabled = allowed;
        if (!allowed)
            RemoveTouch();
        OnDragAllowed?.Invoke(allowed);
    }

    /// <summary>The next drag takes the place where it lies then for its home.</summary>
    public void ResetReturnToStartPosition() => home = null;

    /// <summary>Ends a drag as if the finger had left.</summary>
    public void RemoveTouch()
    {
        if (IsDragging)
            TouchUpDetected(CurrentTouchId, lastTouch);
    }

    void ICarried.LetGo() => RemoveTouch();

    public virtual void TouchDownDetected(int touchId, Vector2 position)
    {
        if (!IsActiveAndEnabled || !IsDraggingAllowed || IsDragging)
            return;
        CurrentTouchId = touchId;
        if (returning.IsRunning && home is { } place && !ObjectCollider!.IsUnder(position))
            Node.WorldPosition = place; // the finger is where it will be in a moment
        offset = Node.WorldPosition.XY() - position;
        lastTouch = position;
        DraggingStarted();
    }

    public virtual void TouchDragDetected(int touchId, Vector2 position)
    {
        if (touchId != CurrentTouchId)
            return;
        Node.WorldPosition = (position + offset).WithZ(Node.WorldPosition.Z);
        var way = Vector2.Distance(position, lastTouch);
        lastTouch = position;
        OnDragMoved?.Invoke(way);
    }

    public virtual void TouchUpDetected(int touchId, Vector2 position)
    {
        if (!IsDragging || touchId != CurrentTouchId)
            return;
        CurrentTouchId = NoTouch;
        DraggingEnded();
    }

    protected virtual void DraggingStarted()
    {
        returning.Stop();
        ForgetPlace();
        if (ReturnToStartPosition)
            home ??= CustomReturnPosition?.WorldPosition ?? Node.WorldPosition;
        if (liftedFrom < 0)
            liftedFrom = Node.Index;
        Node.Index = int.MaxValue;
        foreach (var shadow in Node.AllBelow<GroundShadow>())
            shadow.Leave();
        OnDragStarted?.Invoke();
        Session.Get<Listeners>().Started?.Invoke(this);
        Session.Get<ActiveDraggablesHolder>().OnDragStarted(Tip ?? Node);
    }

    protected virtual void DraggingEnded()
    {
        if (!TryReturnToStartPosition())
            PutBackInOrder();
        foreach (var shadow in Node.AllBelow<GroundShadow>())
            shadow.Return();
        OnDragEnded?.Invoke();
        Session.Get<Listeners>().Ended?.Invoke(this);
        Session.Get<ActiveDraggablesHolder>().OnDragEnded(Tip ?? Node);
    }

    /// <returns>False when it stays where it is.</returns>
    protected virtual bool TryReturnToStartPosition()
    {
        if (!ReturnToStartPosition || home is not { } place)
            return false;
        emptyPlace ??= Node.Add(new BoxCollider { IsTrigger = true });
        emptyPlace.IsEnabled = IsDraggingAllowed;
        Motion.Together(Node.MoveWorldTo(place, ReturnDuration, Ease.OutSine), Motion.Of(ReturnDuration, Ease.Linear, _ => KeepPlace(place), Node)).Play(ref returning, () =>
        {
            ForgetPlace();
            PutBackInOrder();
        });
        return true;
    }

    /// <summary>Fingers find it where it belongs while it is still on its way there.</summary>
    private void KeepPlace(Vector3 place)
    {
        var area = ObjectCollider!.WorldBounds;
        emptyPlace!.Size = area.Size / Vector2.Abs(Node.WorldScale.XY());
        emptyPlace.Offset = Node.ToLocal(place + area.Center.WithZ(0) - Node.WorldPosition.XY().WithZ(0)).XY();
    }

    private void ForgetPlace()
    {
        if (emptyPlace != null)
            (emptyPlace.IsEnabled, emptyPlace.Size) = (false, default);
    }

    protected void PutBackInOrder()
    {
        if (liftedFrom >= 0)
            Node.Index = liftedFrom;
        liftedFrom = -1;
    }

    protected override void OnCreated()
    {
        if (ObjectCollider == null)
            Node.Add(new CircleCollider { IsTrigger = true });
        var detector = Node.GetOrAdd<InteractionDetector>();
        detector.OnTouchDown += TouchDownDetected;
        detector.OnTouchMove += TouchDragDetected;
        detector.OnTouchUp += TouchUpDetected;
        if (!IsDraggingAllowed && DisableColliderWhenDraggingNotAllowed)
            ObjectCollider!.IsEnabled = false;
    }

    protected override void OnDisabled()
    {
        RemoveTouch();
        if (!returning.IsRunning)
            home = null;
    }
}
