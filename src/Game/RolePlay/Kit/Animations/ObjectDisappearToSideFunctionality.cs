/*
 * Flies the object from where it stands to beyond the window's edge, and on completion switches it
 * off unless it is to be kept.
 */
namespace Zudadezadar.Gameplay.Shared;

public sealed class ObjectDisappearToSideFunctionality : ObjectSideTransitionFunctionality
{
    public bool KeepObjectActiveAfterAnimation { get; init; }

    protected override Vector3 GetStartPosition() => CurrentObject.WorldPosition;

    protected override Vector3 GetTargetPosition() => GetOutsideCameraPosition();

    protected override void Completed()
    {
        CurrentObject.Active = KeepObjectActiveAfterAnimation;
        base.Completed();
    }
}
