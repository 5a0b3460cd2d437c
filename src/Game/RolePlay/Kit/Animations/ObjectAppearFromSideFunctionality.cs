namespace Zudadezadar.Gameplay.Shared;

public sealed class ObjectAppearFromSideFunctionality : ObjectSideTransitionFunctionality
{
    private Vector3 goal;

    /// <summary>Left out, it flies to where it stands.</summary>
    public Node? TargetObject { get; init; }

    /// <summary>It is there at once.</summary>
    public override void StopAnimation()
    {
        if (IsPlaying)
            CurrentObject.WorldPosition = goal;
        base.StopAnimation();
    }

    protected override Vector3 GetStartPosition() => GetOutsideCameraPosition();

    protected override Vector3 GetTargetPosition() => goal = (TargetObject ?? CurrentObject).WorldPosition;
}
