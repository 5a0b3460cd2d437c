namespace Zudadezadar.Gameplay.Shared;

/// <summary>Ends animations that an earlier step has left playing.</summary>
public sealed class StopAnimationsAction(params IReadOnlyList<IPlayerAnimation> animations) : ActionBase
{
    public override void StartAction()
    {
        base.StartAction();
        foreach (var animation in animations)
            animation.StopAnimation();
        ActionCompleted();
    }
}
