namespace Zudadezadar.Gameplay.Shared;

/// <summary>Whoever is where it belongs has none any more.</summary>
public sealed class DraggableToTargetObjectSpineOutlineInteractions : DraggableObjectSpineOutlineInteractions
{
    protected override DraggablesSpineOutlineInteractionTypes InteractionType =>
        DraggableObject is DraggableToTargetObject { IsDraggedToTarget: true } ? DraggablesSpineOutlineInteractionTypes.Moving : base.InteractionType;
}
