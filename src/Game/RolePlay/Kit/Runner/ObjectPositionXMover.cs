/*
 * Calls the functionality's UpdateMovement in each step while isMoving is set; speed and direction
 * are reckoned there. Without a functionality a started mover stays where it is until one is
 * given.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets something drive along by itself.</summary>
public sealed class ObjectPositionXMover : Component
{
    private bool isMoving;

    public bool AutoStart { get; init; }

    /// <summary>May also come with <see cref="StartMovement(ObjectPositionXMoverFunctionality)"/>.</summary>
    public ObjectPositionXMoverFunctionality? MovementFunctionality { get; set; }

    /// <summary>From standstill.</summary>
    public void StartMovement()
    {
        if (isMoving)
        {
            ConsoleLogger.LogWarning("Movement is already started.", this);
            return;
        }
        isMoving = true;
        // Reached only from standstill, so a second start midway doesn't throw the object back to
        // the beginning of its run-up.
        MovementFunctionality?.ResetMovement();
    }

    public void StartMovement(ObjectPositionXMoverFunctionality functionality)
    {
        // Set before the start, which resets the functionality that it finds. If the mover is
        // already moving, the new one takes over in the next step without a reset.
        MovementFunctionality = functionality;
        StartMovement();
    }

    public void StopMovement()
    {
        if (!isMoving)
            ConsoleLogger.LogWarning("Movement is not started yet.", this);
        isMoving = false;
    }

    protected override void OnStarted()
    {
        if (AutoStart)
            StartMovement();
    }

    protected override void OnStep()
    {
        if (isMoving)
            MovementFunctionality?.UpdateMovement();
    }
}
