/*
 * Optionally gives an object a new parent, then starts up to three independent animations for its
 * place, size and angle. Each has its own duration and easing, and the step completes when none of
 * them is playing. Stopping the step stops all three, but the object keeps its new parent.
 */
namespace Zudadezadar.Gameplay.Shared;

public enum MovementType
{
    AllAxis = 0,

    /// <summary>It keeps its height.</summary>
    OnlyX = 1,
}

/// <summary>Moves, sizes and turns an object, all at the same time. What is left out stays as it is.</summary>
public sealed class ObjectsManipulationsAction : ActionBase
{
    private readonly ObjectMovementFunctionality movementFunctionality = new();
    private readonly ObjectScaleFunctionality scaleFunctionality = new();
    private readonly ObjectRotationFunctionality rotationFunctionality = new();
    /// <summary>
    /// Held in fields because the init properties are closed after construction, while the two
    /// setter methods must still be able to change them during the game.
    /// </summary>
    private Node? movementTarget;
    private Node? parent;

    public required Node ObjectToManipulate { get; init; }

    public Node? MovementTargetTransform
    {
        get => movementTarget;
        init => movementTarget = value;
    }

    public MovementType MovementType { get; init; }

    public float MovementDuration { get; init; } = 0.5f;

    public Ease MovementEaseType { get; init; } = Ease.OutQuad;

    public Vector3? TargetScale { get; init; }

    public float ScaleDuration { get; init; } = 0.5f;

    public Ease ScaleEaseType { get; init; } = Ease.OutQuad;

    /// <summary>In the world.</summary>
    public float? RotationTarget { get; init; }

    public float RotationDuration { get; init; } = 0.5f;

    public Ease RotationEaseType { get; init; } = Ease.OutQuad;

    /// <summary>It belongs to this from now on, before all that is there already.</summary>
    public Node? ParentTransform
    {
        get => parent;
        init => parent = value;
    }

    public override bool IsActionCompleteOnStartAllowed => true;

    /// <summary>For one that is known only while the game runs.</summary>
    public void SetMovementTarget(Node target) => movementTarget = target;

    /// <summary>
    /// Read only when the step starts, so it has to be called before that. Null leaves the object
    /// with the parent it has.
    /// </summary>
    public void SetParentTransformSettings(Node? newParent) => parent = newParent;

    public override void StartAction()
    {
        base.StartAction();
        // A missing object is only logged. Nothing is played then, so the condition below holds
        // and the chain isn't held up.
        if (ObjectToManipulate.Exists())
            Manipulate(ObjectToManipulate);
        else
            ConsoleLogger.Log($"ObjectsManipulationsAction on {Node.Name} has no object to manipulate assigned.");
        // The longest animation decides: with 0.5 seconds for moving and 2 for turning, the step
        // takes about 2. Parts left out don't play and so don't delay it.
        CompleteWhen(() => !movementFunctionality.IsPlaying && !scaleFunctionality.IsPlaying && !rotationFunctionality.IsPlaying);
    }

    public override void StopAction()
    {
        base.StopAction();
        movementFunctionality.StopMovement();
        scaleFunctionality.StopScaling();
        rotationFunctionality.StopRotation();
    }

    private void Manipulate(Node thing)
    {
        // The parent is changed before the animations start, so they begin with the object already
        // in its new place in the tree.
        if (parent != null)
        {
            thing.SetParent(parent);
            thing.Index = int.MaxValue;
        }
        // Only the target's position at this moment is handed over, so the object doesn't follow a
        // target that moves later. With OnlyX, an object at (1, 7) and a target at (5, 2) give (5,
        // 7).
        if (movementTarget is { WorldPosition: var place })
            movementFunctionality.MoveToPosition(thing, MovementType == MovementType.OnlyX ? thing.WorldPosition with { X = place.X } : place, MovementDuration, MovementEaseType);
        // A size of zero is a target like any other; only null means leaving the size alone. The
        // same goes for the angle.
        if (TargetScale is { } scale)
            scaleFunctionality.ScaleToSize(thing, scale, ScaleDuration, ScaleEaseType);
        if (RotationTarget is { } angle)
            rotationFunctionality.RotateToAngle(thing, angle, RotationDuration, RotationEaseType);
    }
}
