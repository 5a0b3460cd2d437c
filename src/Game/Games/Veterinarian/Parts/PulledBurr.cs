namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Once it is out of the fur it has nowhere to stick: let go anywhere, it flies into the bowl.</summary>
public sealed class PulledBurr : DraggableToTargetObject
{
    private const float OutOfFur = 1.8f;

    private Vector3 stuck;

    protected override void DraggingStarted()
    {
        stuck = Node.WorldPosition;
        base.DraggingStarted();
    }

    protected override bool TryDetectDraggedToTarget() => Vector3.Distance(Node.WorldPosition, stuck) > OutOfFur || base.TryDetectDraggedToTarget();
}
