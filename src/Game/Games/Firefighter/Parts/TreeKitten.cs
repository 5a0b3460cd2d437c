namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>
/// Holds on to its branch until that bends, and comes along. Let go anywhere above its target it falls there. Tapped it only meows at
/// first, and then it jumps.
/// </summary>
public sealed class TreeKitten : DraggableToTargetObject
{
    private const float Reach = 0.3f;
    private const float Bend = 7; // degrees for each unit

    private Vector3 home;
    private Tween springing;

    /// <summary>Turns about its roots.</summary>
    public required Node Tree { get; init; }

    /// <summary>This drag has taken it off its branch.</summary>
    public bool IsFree { get; private set; }

    public event Action? Pulled;

    protected override Ease AttachEase => Ease.InQuad;

    protected override void OnCreated()
    {
        base.OnCreated();
        home = Node.WorldPosition;
        Get<InteractionDetector>()!.OnDetectorClick += _ => ComesByTap = true; // the next time
    }

    protected override void DraggingStarted()
    {
        IsFree = Vector3.Distance(Node.WorldPosition, home) > Reach; // caught on its way back
        base.DraggingStarted();
    }

    protected override void TouchDragDetected(int touchId, Vector2 position)
    {
        base.TouchDragDetected(touchId, position);
        if (IsFree || touchId != CurrentTouchId)
            return;
        var way = Node.WorldPosition - home;
        springing.Stop();
        Tree.Angle = Math.Clamp(-way.Y, -Reach, Reach) * Bend;
        if (way.Length() <= Reach)
            return;
        IsFree = true;
        LetTreeSpring();
        Pulled?.Invoke();
    }

    protected override void DraggingEnded()
    {
        base.DraggingEnded();
        if (!IsFree)
            LetTreeSpring();
    }

    protected override bool TryDetectDraggedToTarget() => IsFree && (IsAboveTarget() || base.TryDetectDraggedToTarget());

    private bool IsAboveTarget()
    {
        var (own, target) = (ObjectCollider!.WorldBounds, Target.Collider.WorldBounds);
        return Vector3.Distance(Node.WorldPosition, home) > Reach && own.Y > target.Y && own.Right > target.X && own.X < target.Right;
    }

    private void LetTreeSpring() => Tree.TurnTo(0, 0.6f, Ease.OutElastic).Play(ref springing);
}
