namespace Zudadezadar.Gameplay.Shared;

/// <summary>Turns the thing, or parts of it, into the pose in which it works, and back.</summary>
public sealed class DraggableObjectRotator : DraggableObjectEventsListenerBase
{
    public IReadOnlyList<ObjectRotationFunctionality> OnDragStartedRotations { get; init; } = [];

    public IReadOnlyList<ObjectRotationFunctionality> OnDragEndedRotations { get; init; } = [];

    protected override void OnDragStarted() => Turn(OnDragEndedRotations, OnDragStartedRotations);

    protected override void OnDragEnded() => Turn(OnDragStartedRotations, OnDragEndedRotations);

    // Whoever is quick takes it while it still turns back.
    private static void Turn(IReadOnlyList<ObjectRotationFunctionality> before, IReadOnlyList<ObjectRotationFunctionality> now)
    {
        foreach (var rotation in before)
            rotation.StopRotation();
        foreach (var rotation in now)
            rotation.RotateToAngle();
    }
}
