namespace Activities.DozoViZeza;

/// <summary>The view goes along with the first guest, until it is where it stays.</summary>
public sealed class SequenceElementCameraMovement : IntroSequenceElementBase
{
    private Vector3 targetPosition;

    public required Node CameraTransform { get; init; }

    /// <summary>From its usual place.</summary>
    public required Vector3 StartOffset { get; init; }

    public override void Initialize()
    {
        targetPosition = CameraTransform.Position;
        StepAction(0);
    }

    protected override void StepAction(float value) => CameraTransform.Position = targetPosition + (1 - Math.Clamp(value, 0, 1)) * StartOffset;
}
