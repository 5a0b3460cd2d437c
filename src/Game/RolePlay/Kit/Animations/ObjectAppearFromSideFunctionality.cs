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

    protected override Motion MakeMotion()
    {
        goal = TargetObject?.WorldPosition ?? CurrentObject.WorldPosition;
        CurrentObject.WorldPosition = GetOutsideCameraPosition();
        CurrentObject.Active = true;
        return FlyTo(goal);
    }
}
