namespace Zudadezadar.Gameplay.Shared;

/// <summary>The soft landing of an object that lies in the scene.</summary>
public sealed class LandingAnimation : PlayerAnimationBase
{
    protected override PlayerAnimationFunctionality MakeFunctionality() => new LandingAnimationFunctionality { ObjectToAnimate = Node };
}
