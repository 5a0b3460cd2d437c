/*
 * Starts each given clip with its own settings, in list order, and completes without waiting for
 * them to end. As the clips are handed over directly, there is no lookup by name that could come
 * up empty.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>The same for clips that were made while the game runs.</summary>
public sealed class SpinePlayAnimationsReferenceAction : ActionBase
{
    public readonly record struct AnimationSettings(Clip AnimationReference, SpineStartAnimationSettings? AnimationStartSettings = null);

    public required SpineAnimationsPlayer SpineAnimationsPlayer { get; init; }

    public required IReadOnlyList<AnimationSettings> AnimationsSettings { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        foreach (var (clip, settings) in AnimationsSettings)
            SpineAnimationsPlayer.PlayAnimation(clip, settings);
        ActionCompleted();
    }
}
