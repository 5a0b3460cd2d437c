namespace Utility;

/// <summary>The view widens, or comes nearer, until it is the scene's own.</summary>
public sealed class IntroElementCameraZoom : IntroSequenceElementBase
{
    private float targetSize;

    public required Camera Camera { get; init; }

    /// <summary>Half the height that is seen at first.</summary>
    public required float InitSize { get; init; }

    public override void Initialize()
    {
        targetSize = Camera.Size;
        Camera.Size = InitSize;
    }

    protected override void StepAction(float value) => Camera.Size = Maths.Lerp(InitSize, targetSize, Math.Clamp(value, 0, 1));
}
