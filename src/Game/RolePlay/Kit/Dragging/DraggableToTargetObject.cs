namespace Zudadezadar.Gameplay.Shared;

/// <summary>Something with a place where it belongs. Let go there it stays, anywhere else it flies home.</summary>
public class DraggableToTargetObject : DraggableObject
{
    private const float AttachDuration = 0.5f;

    private readonly ObjectMovementFunctionality movementFunctionality = new();
    private readonly ObjectRotationFunctionality rotationFunctionality = new();
    private readonly ObjectScaleFunctionality scaleFunctionality = new();
    private PhysicsTargetDetectionFunctionality? targetDetectionFunctionality;
    private bool isAwaited;

    public required DraggableTarget Target { get; set; }

    /// <summary>The target shows itself only while something may be brought there.</summary>
    public bool DisableTargetOnStart { get; init; } = true;

    public bool DisableTargetAfterDragged { get; init; } = true;

    /// <summary>Told once it lies there, not when it is let go.</summary>
    public bool InvokeCompletionAfterAttachedToTarget { get; init; } = true;

    public bool RotateToTarget { get; init; }

    public bool ScaleToTarget { get; init; }

    /// <summary>Stays as soon as it touches its place.</summary>
    public bool AutoSnap { get; init; }

    /// <summary>A tap is enough, and it flies there.</summary>
    public bool ComesByTap { get; set; }

    /// <summary>Applied while it is carried.</summary>
    public ObjectsEnableStateSwitcher? DraggedStateSwitcher { get; init; }

    /// <summary>Applied when it has found its place.</summary>
    public ObjectsEnableStateSwitcher? ObjectsEnableStateSwitcher { get; init; }

    public bool IsDraggedToTarget { get; private set; }

    /// <summary>Of its flight from the finger to the target.</summary>
    protected virtual Ease AttachEase => Ease.Linear;

    public event Action<DraggableToTargetObject>? OnDraggedToTarget;

    public event Action<DraggableToTargetObject>? OnReturningToStart;

    /// <summary>It can be placed once more.</summary>
    public void ResetDraggedToTarget() => IsDraggedToTarget = false;

    /// <summary>It goes there by itself, without a finger.</summary>
    public void Come(float seconds)
    {
        IsDraggedToTarget = true;
        Settle(seconds);
    }

    /// <summary>Where a hand has to bring it.</summary>
    public Vector3 GetTargetPosition() => Target.Node.WorldPosition with { Z = Node.WorldPosition.Z };

    public override void SetIsDraggingAllowed(bool allowed)
    {
        base.SetIsDraggingAllowed(allowed);
        isAwaited = allowed;
        if (allowed)
            Target.Node.Active = true;
    }

    protected override void TouchDragDetected(int touchId, Vector2 position)
    {
        base.TouchDragDetected(touchId, position);
        if (AutoSnap && touchId == CurrentTouchId && TryDetectDraggedToTarget())
            TouchUpDetected(touchId, position);
    }

    protected override void TouchUpDetected(int touchId, Vector2 position)
    {
        if (IsDragging && touchId == CurrentTouchId)
            IsDraggedToTarget |= TryDetectDraggedToTarget();
        base.TouchUpDetected(touchId, position);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        movementFunctionality.OnCompleted += () =>
        {
            TrySetSiblingIndexForDragging(false);
            if (InvokeCompletionAfterAttachedToTarget)
                OnDraggedToTarget?.Invoke(this);
        };
        TryDisableTargetOnStart();
        // Told of just before the finger leaves it, so that what follows is a drop like any other.
        Get<InteractionDetector>()?.OnDetectorClick += _ => IsDraggedToTarget |= ComesByTap && IsDragging && Target.Node.ActiveInTree;
    }

    protected override void DraggingStarted()
    {
        DraggedStateSwitcher?.Apply();
        base.DraggingStarted();
        Target.ObjectDraggingStarted();
    }

    protected override void DraggingEnded()
    {
        DraggedStateSwitcher?.Apply(reverse: true);
        base.DraggingEnded();
        if (!IsDraggedToTarget)
        {
            Target.ObjectDraggingEnded();
            return;
        }
        Settle(AttachDuration);
    }

    protected override bool TryReturnToStartPosition()
    {
        if (IsDraggedToTarget)
            return true; // it flies there, and no less over the others
        if (ReturnToStartPosition)
            OnReturningToStart?.Invoke(this);
        return base.TryReturnToStartPosition();
    }

    protected virtual bool TryDetectDraggedToTarget() => Target.Exists() && (targetDetectionFunctionality ??= new(this)).IsTouching(Target.Collider);

    private void TryDisableTargetOnStart()
    {
        if (DisableTargetOnStart && !isAwaited) // it may be first seen when its step already waits for it
            Target.Node.Active = false;
    }

    private void Settle(float seconds)
    {
        Attach(seconds);
        if (DisableTargetAfterDragged)
            Target.Node.Active = false;
        Target.ObjectDraggedToTarget();
    }

    private void Attach(float seconds)
    {
        SetIsDraggingAllowed(false);
        ObjectsEnableStateSwitcher?.Apply();
        if (RotateToTarget)
            rotationFunctionality.RotateToAngle(Node, Target.Node.WorldAngle, seconds);
        if (ScaleToTarget)
            scaleFunctionality.ScaleToSize(Node, Target.OriginalScale.WithZ(1), seconds, Ease.Linear);
        movementFunctionality.MoveToPosition(Node, Target.Node.WorldPosition, seconds, AttachEase);
        if (!InvokeCompletionAfterAttachedToTarget)
            OnDraggedToTarget?.Invoke(this);
    }
}
