/*
 * Sets up ObjectDisappearAnimationFunctionality for its own node. As SquashScale is not 1, the
 * time is halved: by default 0.2 seconds swelling to 1.1, then 0.2 shrinking to nothing.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Swells a little and shrinks to nothing.</summary>
public sealed class ObjectDisappearAnimation : PlayerAnimationBase
{
    private const float SquashScale = 1.1f;

    public float DisappearTime { get; init; } = 0.4f;

    public bool HideObjectOnComplete { get; init; } = true;

    protected override PlayerAnimationFunctionality MakeFunctionality() =>
        new ObjectDisappearAnimationFunctionality { TargetObject = Node, DisappearTime = DisappearTime, DisappearOnComplete = HideObjectOnComplete, DisappearEaseType = Ease.InBack, SquashScale = SquashScale };
}
