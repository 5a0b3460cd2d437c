namespace Zudadezadar.Gameplay.Shared;

/// <summary>What a thing does while it waits for a hand.</summary>
public interface IDraggableIdleAnimation
{
    bool IsPlaying { get; }

    void PlayAnimation();

    void StopAnimation();
}
