/*
 * Starts and stops a list of animations together and reports once the last has ended. Each one
 * that completes takes its handler off and asks whether others still play; the one that finds none
 * raises OnAnimationsCompleted.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Plays several animations at once.</summary>
public sealed class AnimationsPlayer(IReadOnlyList<IPlayerAnimation> animations)
{
    /// <summary>All have ended by themselves.</summary>
    public event Action? OnAnimationsCompleted;

    public void PlayAnimations()
    {
        foreach (var animation in animations)
        {
            // Taken off first, so that playing again before the end does not leave two handlers on
            // one animation.
            animation.OnAnimationCompleted -= AnimationCompleted;
            animation.OnAnimationCompleted += AnimationCompleted;
            animation.PlayAnimation();
        }
    }

    public void StopAnimations()
    {
        foreach (var animation in animations)
            animation.StopAnimation();
    }

    /// <summary>Or their objects are gone.</summary>
    public bool IsAllAnimationsCompleted()
    {
        // An empty list counts as completed here, though no event is raised for it.
        foreach (var animation in animations)
        {
            if (animation.IsPlaying)
                return false;
        }
        return true;
    }

    private void AnimationCompleted(IPlayerAnimation animation)
    {
        animation.OnAnimationCompleted -= AnimationCompleted;
        if (IsAllAnimationsCompleted())
            OnAnimationsCompleted?.Invoke();
    }
}
