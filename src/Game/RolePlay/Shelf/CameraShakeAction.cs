/*
 * Shakes the main camera's node briefly, with the same shake that ObjectShakeAction gives to
 * objects.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class CameraShakeAction : MotionAction
{
    public float Duration { get; init; } = 0.1f;

    public float Magnitude { get; init; } = 0.08f;

    protected override IEnumerable<Motion> MakeMotions() => [ObjectShakeAction.Shake(Session.MainCamera!.Node, Duration, Magnitude)];
}
