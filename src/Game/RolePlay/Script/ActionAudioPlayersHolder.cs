namespace Zudadezadar.Gameplay.Shared;

/// <summary>The sounds of a step.</summary>
public sealed class ActionAudioPlayersHolder : ActionFunctionalityHolderBase
{
    public AudioPlayerFunctionality? OnActionStartedAudioPlayer { get; init; }

    /// <summary>Again and again while the step works.</summary>
    public AudioPlayerFunctionality? DuringActionAudioPlayer { get; init; }

    public AudioPlayerFunctionality? OnActionCompletedAudioPlayer { get; init; }

    public override void PlayOnActionStarted()
    {
        OnActionStartedAudioPlayer?.Play();
        DuringActionAudioPlayer?.PlayLooped();
    }

    public override void StopLoops() => DuringActionAudioPlayer?.Stop();

    public override void PlayOnActionCompleted() => OnActionCompletedAudioPlayer?.Play();
}
