namespace Utility;

public enum DraggableObjectState
{
    Idle = 0,
    Holding = 1,
    Dragging = 2,
    Returning = 3,
}

/// <summary>A button of the world that comes along when it is pulled. Every step of a drag can be overridden.</summary>
public class DraggableWorldObject : AnimatableButton, ICarried
{
    private const float ReturnDistanceErr = 0.01f;
    private const float DragConfirmTimeThresh = 0.01f;

    private Vector2 offset;
    private float holdTime;
    private float returnTime;
    private Vector2 finger;
    private bool isCaughtInFlight;
    private bool isPulled; // further than a tap slides
    private bool isTapped; // by a finger that slid: it counts once it is home
    private (DropTarget? Target, bool IsAccepted) goal;

    /// <summary>The depth while dragged, or what is added to the home depth when not <see cref="StrictZOffset"/>.</summary>
    public float ZDragOffset { get; init; } = -1;

    public bool StrictZOffset { get; init; } = true;

    public GenericSoundName DragStartSound { get; init; } = GenericSoundName.None;

    public GenericSoundName DragEndSound { get; init; } = GenericSoundName.None;

    /// <summary>Glides home when it is let go.</summary>
    public bool ReturnOnRelease { get; set; }

    public float ReturnDuration { get; set; } = 0.65f;

    /// <summary>Small fingers slide: what they have pulled a little only, and over no goal, was tapped.</summary>
    public bool TapsMaySlide { get; init; }

    public event Action<Node>? OnDragStart;

    public event Action<Node>? OnDragEnd;

    public DraggableObjectState CurrentState
    {
        get;
        private set
        {
            var wasDragging = IsDragging;
            field = value;
            if (IsDragging == wasDragging)
                return;
            // Here, as games and hidden objects end a drag in their own ways.
            var drags = Session.Get<ActiveDraggablesHolder>();
            if (IsDragging)
                drags.OnDragStarted(Node);
            else
                drags.OnDragEnded(Node);
        }
    }

    public bool CanDrag { get; set; } = true;

    /// <summary>The point with which it works, such as a bottle's neck. It is its own place if left out.</summary>
    public Node? Tip { get; init; }

    public Aim Aim => new((Tip ?? Node).WorldPosition.XY(), Get<Collider>()?.WorldBounds.Center ?? Node.WorldPosition.XY(), finger);

    /// <summary>The game has taken it out of the hand: it was meant for nothing.</summary>
    protected bool IsTakenAway { get; private set; }

    public bool IsIdle => CurrentState == DraggableObjectState.Idle;

    public bool IsDragging => CurrentState == DraggableObjectState.Dragging;

    public bool IsReturning => CurrentState == DraggableObjectState.Returning;

    /// <summary>Home: where it returns to.</summary>
    protected Vector3 InitPosition { get; set; }

    /// <summary>Makes the place where it is now its home.</summary>
    public void CacheInitPosition() => InitPosition = Node.WorldPosition;

    protected override void OnCreated()
    {
        base.OnCreated();
        CacheInitPosition();
        CurrentState = DraggableObjectState.Idle;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        HoldOver(null, false);
        if (!IsDragging)
            return;
        // Shown again, it must not jump to whatever finger is down by then.
        returnTime = 0;
        CurrentState = ReturnOnRelease ? DraggableObjectState.Returning : DraggableObjectState.Idle;
    }

    public override void OnPressed(PointerEvent pointer)
    {
        base.OnPressed(pointer);
        if (CanDrag && IsInteractive)
            BeginHolding(pointer.Position);
    }

    protected override void OnStep()
    {
        switch (CurrentState)
        {
            case DraggableObjectState.Holding: UpdateHoldingState(); break;
            case DraggableObjectState.Dragging: UpdateDraggingState(); break;
            case DraggableObjectState.Returning: UpdateReturningState(); break;
            default: UpdateIdleState(); break;
        }
        base.OnStep();
        var isAccepted = false;
        HoldOver(IsDragging ? DropTarget.For(this, out isAccepted) : null, isAccepted);
    }

    /// <summary>Ends the drag as if the finger had left, but over no goal.</summary>
    public void LetGo()
    {
        if (CurrentState == DraggableObjectState.Holding)
            EndHolding();
        if (!IsDragging)
            return;
        IsTakenAway = true;
        EndDragging();
        IsTakenAway = false;
    }

    protected virtual void BeginHolding(Vector2 screenPos)
    {
        isCaughtInFlight = IsDragging || IsReturning || (isCaughtInFlight && CurrentState == DraggableObjectState.Holding);
        CurrentState = DraggableObjectState.Holding;
        holdTime = 0;
        isPulled = isTapped = false;
        offset = screenPos - (Session.MainCamera?.WorldToScreen(Node.WorldPosition) ?? screenPos);
        finger = Session.MainCamera?.ScreenToWorld(screenPos).XY() ?? default; // or the last drag's would count for a step
    }

    protected virtual void BeginIdle() => CurrentState = DraggableObjectState.Idle;

    protected virtual void BeginReturning()
    {
        returnTime = 0;
        CurrentState = DraggableObjectState.Returning;
    }

    protected virtual void BeginDragging()
    {
        PlayDragSound(DragStartSound);
        CurrentState = DraggableObjectState.Dragging;
        OnDragStart?.Invoke(Node);
    }

    protected virtual void EndDragging()
    {
        var isAccepted = false;
        var target = IsTakenAway ? null : DropTarget.For(this, out isAccepted);
        if (ReturnOnRelease && !isAccepted)
            BeginReturning();
        else
            BeginIdle();
        PlayDragSound(DragEndSound);
        OnDragEnd?.Invoke(Node);
        (isAccepted ? target?.Dropped : target?.Refused)?.Invoke(this);
    }

    protected virtual void UpdateIdleState()
    {
    }

    protected virtual void UpdateHoldingState()
    {
        if (!IsPointerDown)
        {
            EndHolding();
            return;
        }
        holdTime += Time.Delta;
        if (holdTime >= DragConfirmTimeThresh && IsPointerOutOfBounds)
            BeginDragging();
    }

    protected virtual void UpdateDraggingState()
    {
        if (!TryGetFinger(out var touch))
        {
            isTapped = TapsMaySlide && !isPulled && IsSliding(LastPointerUpScreenPos) && goal.Target == null;
            EndDragging();
            if (IsIdle)
                TakeTap();
            return;
        }
        isPulled |= !IsSliding(touch);
        var depth = StrictZOffset ? ZDragOffset : InitPosition.Z + ZDragOffset;
        if (CanClick && IsPointerOutOfBounds)
        {
            Log.Info($"Click cancelled. Reason: CanClick = {CanClick} || IsPointerInBounds = {IsPointerOutOfBounds}");
            CanClick = false;
        }
        if (Session.MainCamera is not { } camera)
            return;
        finger = camera.ScreenToWorld(touch).XY();
        ApplyDragPosition(camera.ScreenToWorld(touch - offset, depth));
    }

    protected virtual void ApplyDragPosition(Vector3 targetPos) => Node.WorldPosition = targetPos;

    protected virtual void UpdateReturningState()
    {
        var place = Node.WorldPosition;
        if (Vector3.DistanceSquared(place, InitPosition) > ReturnDistanceErr)
        {
            returnTime += Time.Delta;
            // From where it is now, not from where it was let go: so it slows down towards home.
            Node.WorldPosition = Vector3.Lerp(place, InitPosition, Math.Clamp(returnTime / ReturnDuration, 0, 1));
        }
        else
        {
            Node.WorldPosition = InitPosition;
            BeginIdle();
            TakeTap();
        }
    }

    private bool IsSliding(Vector2 finger) => Vector2.Distance(finger, LastPointerDownScreenPos) < SlidingTap;

    private void TakeTap()
    {
        if (isTapped && IsInteractive)
            Click();
        isTapped = false;
    }

    private void HoldOver(DropTarget? target, bool isAccepted)
    {
        if (goal == (target, isAccepted))
            return;
        if (goal.Target.Exists())
            goal.Target.Left?.Invoke(this);
        goal = (target, isAccepted);
        target?.Entered?.Invoke(this, isAccepted);
    }

    // What was only touched on its way home still has to get there, unless the game has taken it over meanwhile.
    private void EndHolding()
    {
        if (isCaughtInFlight && ReturnOnRelease && CanDrag)
            BeginReturning();
        else
            BeginIdle();
    }

    private static void PlayDragSound(GenericSoundName sound)
    {
        if (sound != GenericSoundName.None)
            AudioController.TryPlayGenericSoundByName(sound);
    }
}
