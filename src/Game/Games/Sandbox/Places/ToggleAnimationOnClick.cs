/*
 * Answer flips the animation by asking it whether it plays; no flag is kept here, so calls to Play
 * or Stop can't put it out of step.
 */
namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Moves from one tap until the next.</summary>
public sealed class ToggleAnimationOnClick : ClickFeedback
{
    public required IPlayerAnimation Animation { get; init; }

    public void Toggle()
    {
        if (Animation.IsPlaying)
            Stop();
        else
            Play();
    }

    public void Play() => Animation.PlayAnimation();

    public void Stop() => Animation.StopAnimation();

    protected override void Answer() => Toggle();
}
