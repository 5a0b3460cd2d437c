/*
 * Plays up to three sounds around a step: one when it starts, one looped from then on until
 * StopLoops, one when it completes. A sound left out is skipped.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>The sounds of a step.</summary>
public sealed class ActionAudioPlayersHolder : ActionFunctionalityHolderBase
{
    public AudioPlayerFunctionality? OnActionStarted { get; init; }

    /// <summary>Again and again while the step works.</summary>
    public AudioPlayerFunctionality? DuringAction { get; init; }

    public AudioPlayerFunctionality? OnActionCompleted { get; init; }

    public override void PlayOnActionStarted()
    {
        OnActionStarted?.Play();
        DuringAction?.PlayLooped();
    }

    public override void StopLoops() => DuringAction?.Stop();

    /// <summary>
    /// Leaves the loop running; only StopLoops ends it.
    /// </summary>
    public override void PlayOnActionCompleted() => OnActionCompleted?.Play();
}
