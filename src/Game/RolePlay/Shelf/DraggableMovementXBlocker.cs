/*
 * Notes the world X of its node in OnStarted and writes it back in DraggableMoved, leaving Y and Z
 * alone.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Only up and down.</summary>
public sealed class DraggableMovementXBlocker : DraggableMovementBlockerBase
{
    private float initialPositionX;

    protected override void OnStarted() => initialPositionX = Node.WorldPosition.X;

    protected override void DraggableMoved(float movementDelta) => Node.WorldPosition = Node.WorldPosition with { X = initialPositionX };
}
