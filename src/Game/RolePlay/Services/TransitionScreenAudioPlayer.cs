namespace Zudadezadar.Gameplay.Shared;

/// <summary>What is heard when the cover beside it closes and opens.</summary>
public sealed class TransitionScreenAudioPlayer : Component
{
    public AudioPlayerFunctionality? FadeInAudioPlayer { get; init; }

    public AudioPlayerFunctionality? FadeOutAudioPlayer { get; init; }

    /// <summary>In seconds.</summary>
    public float FadeInDelay { get; init; }

    public float FadeOutDelay { get; init; }

    protected override void OnCreated()
    {
        var transitionScreen = Get<TransitionScreenController>()!;
        transitionScreen.OnFadeInStarted += PlayFadeInAudio;
        transitionScreen.OnFadeOutStarted += PlayFadeOutAudio;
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
