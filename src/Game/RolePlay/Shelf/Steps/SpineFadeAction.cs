/*
 * Fades all figures to one alpha through a shared fader and completes when the fade time is over.
 * Stopping the step stops the fades too.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets figures come or go.</summary>
public sealed class SpineFadeAction : ActionBase
{
    private readonly SpineFader spineFader = new();

    public required IReadOnlyList<SkeletonRenderer> SkeletonAnimations { get; init; }

    public float FadeDuration { get; init; } = 1;

    public FadeType FadeType { get; init; }

    /// <summary>Half seen, for the custom type.</summary>
    public float CustomAlpha { get; init; } = 0.5f;

    public override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        // The custom value is held between 0 and 1, so 1.5 becomes 1. Any type not named here
        // fades in fully.
        var alpha = FadeType switch
        {
            FadeType.FadeOut => 0,
            FadeType.Custom => Math.Clamp(CustomAlpha, 0, 1),
            _ => 1,
        };
        foreach (var figure in SkeletonAnimations)
            spineFader.Fade(figure, FadeDuration, alpha);
        // Counts the time by itself, so even an empty list of figures waits for the full duration.
        CompleteAfter(FadeDuration);
    }

    public override void StopAction()
    {
        base.StopAction();
        spineFader.StopAllFades();
    }
}
