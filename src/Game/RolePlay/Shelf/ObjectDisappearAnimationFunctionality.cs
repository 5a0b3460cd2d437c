namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shrinks to nothing.</summary>
public sealed class ObjectDisappearAnimationFunctionality : PlayerAnimationFunctionality, IAppearPlayableAnimation
{
    private Vector3? size;

    public required Node TargetObject { get; init; }

    public float DisappearTime { get; init; } = 0.4f;

    public Node ObjectToAppear => TargetObject;

    protected override Motion MakeMotion()
    {
        size ??= TargetObject.Scale; // played again midway, it is still the one that it had at first
        return TargetObject.ScaleTo(0, DisappearTime, Ease.InBack);
    }

    protected override void Completed()
    {
        TargetObject.Active = false;
        TargetObject.Scale = size!.Value; // for the next time
        size = null;
        base.Completed();
    }
}
