namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Once a finger has touched it, it has nowhere to stick: let go anywhere, it flies into the bowl.</summary>
public sealed class PulledBurr : DraggableToTargetObject
{
    protected override bool TryDetectDraggedToTarget() => true;
}
