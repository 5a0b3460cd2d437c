namespace Zudadezadar.Gameplay.Shared;

/// <summary>A movement that can be played again and again, and tells when it has ended by itself.</summary>
public interface IPlayerAnimation
{
    event Action<IPlayerAnimation>? OnAnimationCompleted;

    bool IsPlaying { get; }

    void PlayAnimation();

    void StopAnimation();
}
