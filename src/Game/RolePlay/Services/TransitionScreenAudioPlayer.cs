namespace Zudadezadar.Gameplay.Shared;

/// <summary>What is heard when the cover beside it closes and opens.</summary>
public sealed class TransitionScreenAudioPlayer : Component
{
    public AudioPlayerFunctionality? FadeInAudioPlayer { get; init; }

    public AudioPlayerFunctionality? FadeOutAudioPlayer { get; init; }

    /// <summary>In seconds.</summary>
    public float FadeInDelay { get; init; }

    public float FadeOutDelay { get; init; }

    private TransitionScreenController TransitionScreenController => field ??= Get<TransitionScreenController>()!;

    // The cover is first switched on when it begins to close: by its first frame that would have been missed.
    protected override void OnCreated() => SetTransitionScreenFadeStartListeners(true);

    protected override void OnDestroyed() => SetTransitionScreenFadeStartListeners(false);

    private void SetTransitionScreenFadeStartListeners(bool set)
    {
        TransitionScreenController.OnFadeInStarted -= PlayFadeInAudio;
        TransitionScreenController.OnFadeOutStarted -= PlayFadeOutAudio;
        if (!set)
            return;
        TransitionScreenController.OnFadeInStarted += PlayFadeInAudio;
        TransitionScreenController.OnFadeOutStarted += PlayFadeOutAudio;
    }

    private void PlayFadeInAudio() => Play(FadeInAudioPlayer, FadeInDelay);

    private void PlayFadeOutAudio() => Play(FadeOutAudioPlayer, FadeOutDelay);

    private static void Play(AudioPlayerFunctionality? player, float delay)
    {
        if (delay > 0)
            WaitAndDo.Wait(delay, () => player?.Play());
        else
            player?.Play();
    }
}
