namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>
/// Holds on to its branch: the first pulls only bend the tree, and whoever pulls on for a while has pulled twice. Then it comes along,
/// and let go anywhere above its target it falls there. Tapped it only meows at first, and then it jumps.
/// </summary>
public sealed class TreeKitten : DraggableToTargetObject
{
    private const int PullsBefore = 2;
    private const float Reach = 0.3f;
    private const float PullSeconds = 0.9f;
    private const float Bend = 7; // degrees for each unit

    private Vector3 home;
    private Tween springing;
    private float pulled;
    private int pulls;

    /// <summary>Turns about its roots.</summary>
    public required Node Tree { get; init; }

    public bool IsFree => pulls >= PullsBefore;

    public event Action? Pulled;

    protected override Ease AttachEase => Ease.InQuad;

    protected override void OnCreated()
    {
        base.OnCreated();
        home = Node.WorldPosition;
        Get<InteractionDetector>()!.OnDetectorClick += _ => ComesByTap = true; // the next time
    }

    protected override void OnStep()
    {
        if (pulled > 0 && (pulled += Time.Delta) > PullSeconds)
            CountPull();
    }

    protected override void TouchDragDetected(int touchId, Vector2 position)
    {
        base.TouchDragDetected(touchId, position);
        if (IsFree || touchId != CurrentTouchId)
            return;
        var way = Node.WorldPosition - home;
        if (way.Length() > Reach)
        {
            way *= Reach / way.Length();
            pulled = MathF.Max(pulled, Time.Delta);
        }
        Node.WorldPosition = home + way;
        springing.Stop();
        Tree.Angle = -way.Y * Bend;
    }

    protected override void DraggingEnded()
    {
        base.DraggingEnded();
        if (pulled > 0)
            CountPull();
    }

    protected override bool TryDetectDraggedToTarget() => IsFree && (IsAboveTarget() || base.TryDetectDraggedToTarget());

    private bool IsAboveTarget()
    {
        var (own, target) = (ObjectCollider!.WorldBounds, Target.Collider.WorldBounds);
        return Vector3.Distance(Node.WorldPosition, home) > Reach && own.Y > target.Y && own.Right > target.X && own.X < target.Right;
    }

    private void CountPull()
    {
        pulled = 0;
        pulls++;
        Tree.TurnTo(0, 0.6f, Ease.OutElastic).Play(ref springing);
        Pulled?.Invoke();
    }
}
