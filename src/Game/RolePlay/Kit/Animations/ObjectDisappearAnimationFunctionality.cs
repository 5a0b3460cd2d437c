namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shrinks to nothing.</summary>
public sealed class ObjectDisappearAnimationFunctionality : PlayerAnimationFunctionality, IAppearPlayableAnimation
{
    private Vector3? size;

    public required Node TargetObject { get; init; }

    public float DisappearTime { get; init; } = 0.4f;

    /// <summary>It is switched off then, and has its size back for the next time.</summary>
    public bool DisappearOnComplete { get; init; } = true;

    public Ease DisappearEaseType { get; init; } = Ease.InSine;

    /// <summary>Times its size, to which it swells for the first half of the time.</summary>
    public float SquashScale { get; init; } = 1;

    public Node ObjectToAppear => TargetObject;

    protected override Motion MakeMotion()
    {
        size ??= TargetObject.Scale; // played again midway, it is still the one that it had at first
        return SquashScale == 1
            ? TargetObject.ScaleTo(0, DisappearTime, DisappearEaseType)
            : Motion.Sequence(TargetObject.ScaleTo(size.Value * SquashScale, DisappearTime / 2, Ease.OutSine), TargetObject.ScaleTo(0, DisappearTime / 2, DisappearEaseType));
    }

    protected override void Completed()
    {
        if (DisappearOnComplete)
        {
            TargetObject.Active = false;
            TargetObject.Scale = size!.Value;
        }
        size = null;
        base.Completed();
    }
}
