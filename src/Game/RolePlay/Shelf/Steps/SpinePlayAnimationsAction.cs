/*
 * Looks up each clip by name and starts it with its own settings, in list order, then completes
 * without waiting for any clip to end.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Starts clips of a figure, each on its track, and goes on at once.</summary>
public sealed class SpinePlayAnimationsAction : ActionBase
{
    public readonly record struct AnimationSettings(string AnimationName, SpineStartAnimationSettings? AnimationStartSettings = null);

    public required SpineAnimationsPlayer SpineAnimationsPlayer { get; init; }

    public required IReadOnlyList<AnimationSettings> AnimationsSettings { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        foreach (var (name, settings) in AnimationsSettings)
        {
            // A name without a clip is passed over, and the rest of the list still plays.
            if (SpineAnimationsPlayer.FindAnimation(name) is { } clip)
                SpineAnimationsPlayer.PlayAnimation(clip, settings);
        }
        ActionCompleted();
    }
}
