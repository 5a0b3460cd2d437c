namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Opens its jaws while it is carried, and bites when it has found its pole.</summary>
public sealed class DraggableJumperClamp : DraggableToTargetObject
{
    private const float BiteSeconds = 0.1f;

    private Tween jaws;

    /// <summary>Between its jaws, in degrees, when it lies or bites.</summary>
    public float SqueezeRotation { get; init; }

    /// <summary>While it is carried.</summary>
    public float ExtendRotation { get; init; } = 34;

    /// <summary>Both turn about the hinge.</summary>
    public required (Node Left, Node Right) Jaws { get; init; }

    /// <summary>It never bites the pole of this one.</summary>
    public DraggableJumperClamp? Other { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        OnDraggedToTarget += _ => Open(SqueezeRotation);
    }

    protected override void DraggingStarted()
    {
        base.DraggingStarted();
        Open(ExtendRotation);
    }

    protected override void DraggingEnded()
    {
        base.DraggingEnded();
        if (!IsDraggedToTarget)
            Open(SqueezeRotation);
    }

    protected override bool TryDetectDraggedToTarget() => base.TryDetectDraggedToTarget() && (Other == null || DistanceTo(Target) < DistanceTo(Other.Target));

    private float DistanceTo(DraggableTarget pole) => Vector3.Distance(Node.WorldPosition, pole.Node.WorldPosition);

    private void Open(float angle) => Motion.Together(
        Jaws.Left.TurnTo(-angle / 2, BiteSeconds, Ease.OutQuad),
        Jaws.Right.TurnTo(angle / 2, BiteSeconds, Ease.OutQuad)).Play(ref jaws);
}
