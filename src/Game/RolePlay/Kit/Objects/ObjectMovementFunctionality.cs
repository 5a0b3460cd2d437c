/*
 * Checks the object and the duration of a movement before handing it to the base class's Start.
 * Move takes its values from the properties, MoveToPosition from its arguments.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Moves an object to a place in the world.</summary>
public sealed class ObjectMovementFunctionality : ObjectTweenFunctionality
{
    public ObjectMovementFunctionality() => EaseType = Ease.Linear;

    public Node? ObjectToMove { get; set; }

    public Node? TargetPosition { get; set; }

    /// <summary>That of the latest movement.</summary>
    public float MovementDuration { get; set; } = 0.5f;

    public void Move()
    {
        // A missing target is passed on as a null object, so MoveToPosition still stops the
        // current movement and logs the warning for both cases.
        if (TargetPosition.Exists())
            MoveToPosition(ObjectToMove, TargetPosition.WorldPosition, MovementDuration, EaseType);
        else
            MoveToPosition(null, default, MovementDuration, EaseType);
    }

    public void MoveToPosition(Node? objectToMove, Vector3 target, float duration, Ease ease)
    {
        // This comes before the checks, so even a refused call ends the movement that is under
        // way.
        Stop();
        if (!objectToMove.Exists())
        {
            ConsoleLogger.LogWarning("Object to move or target position is not assigned in ObjectMovementFunctionality");
            return;
        }
        if (duration <= 0)
        {
            ConsoleLogger.LogWarning("Movement duration must be greater than zero in ObjectMovementFunctionality");
            return;
        }
        // Only an accepted duration is kept, and the next Move uses it.
        MovementDuration = duration;
        Start(objectToMove.MoveWorldTo(target, duration, ease));
    }

    public void StopMovement() => Stop();
}
