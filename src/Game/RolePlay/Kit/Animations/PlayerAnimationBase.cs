namespace Zudadezadar.Gameplay.Shared;

/// <summary>An animation that lies on its object, so that whoever finds the object can play it.</summary>
public abstract class PlayerAnimationBase : Component, IPlayerAnimation
{
    private PlayerAnimationFunctionality? functionality;

    public event Action<IPlayerAnimation>? OnAnimationCompleted;

    public bool IsPlaying => functionality is { IsPlaying: true };

    public void PlayAnimation()
    {
        if (functionality == null)
        {
            functionality = MakeFunctionality();
            functionality.OnAnimationCompleted += _ => OnAnimationCompleted?.Invoke(this);
        }
        functionality.PlayAnimation();
    }

    public void StopAnimation() => functionality?.StopAnimation();

    protected abstract PlayerAnimationFunctionality MakeFunctionality();
}
