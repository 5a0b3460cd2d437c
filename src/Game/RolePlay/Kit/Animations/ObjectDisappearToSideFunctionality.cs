namespace Zudadezadar.Gameplay.Shared;

public sealed class ObjectDisappearToSideFunctionality : ObjectSideTransitionFunctionality
{
    public bool KeepObjectActiveAfterAnimation { get; init; }

    protected override Motion MakeMotion() => FlyTo(GetOutsideCameraPosition());

    protected override void Completed()
    {
        CurrentObject.Active = KeepObjectActiveAfterAnimation;
        base.Completed();
    }
}
