/*
 * Lowers the camera from 21.5 to 0 as the intro's value runs from 0 to 1; the clamp keeps an
 * overshooting curve within these.
 */
namespace MainMap;

/// <summary>The camera comes down from the sky.</summary>
public sealed class IntroElementCamera : IntroSequenceElementBase
{
    private const float INIT_Y = 21.5f;
    private const float TARGET_Y = 0;

    public required Node CameraTransform { get; init; }

    public override void Initialize() => CameraTransform.Y = INIT_Y;

    protected override void StepAction(float value) => CameraTransform.Y = Maths.Lerp(INIT_Y, TARGET_Y, Math.Clamp(value, 0, 1));
}
