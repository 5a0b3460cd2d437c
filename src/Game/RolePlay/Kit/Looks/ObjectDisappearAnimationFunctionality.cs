/*
 * Shrinks its target, then switches it off and gives it back the scale that it had when the motion
 * was made.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shrinks to nothing.</summary>
public sealed class ObjectDisappearAnimationFunctionality : PlayerAnimationFunctionality, IAppearPlayableAnimation
{
    private Vector3 size;

    public required Node TargetObject { get; init; }

    public float DisappearTime { get; init; } = 0.4f;

    public Node ObjectToAppear => TargetObject;

    protected override Motion MakeMotion()
    {
        size = TargetObject.Scale;
        return TargetObject.ScaleTo(0, DisappearTime, Ease.InBack);
    }

    protected override void Completed()
    {
        // Goes before the scale is restored, so the target isn't seen at full size again.
        TargetObject.Active = false;
        TargetObject.Scale = size; // for the next time
        base.Completed();
    }
}
