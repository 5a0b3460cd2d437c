/*
 * Notes the world Y of its node in OnStarted and writes it back in DraggableMoved, leaving X and Z
 * alone.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Only to and fro.</summary>
public sealed class DraggableMovementYBlocker : DraggableMovementBlockerBase
{
    private float initialPositionY;

    protected override void OnStarted() => initialPositionY = Node.WorldPosition.Y;

    protected override void DraggableMoved(float movementDelta) => Node.WorldPosition = Node.WorldPosition with { Y = initialPositionY };
}
