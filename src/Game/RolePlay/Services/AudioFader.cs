namespace Zudadezadar;

/// <summary>Makes sounds louder or softer over some time. Each has one fade at a time.</summary>
public sealed class AudioFader
{
    private readonly Dictionary<AudioObject, TweenHolder> fades = [];

    public void FadeAudio(AudioObject audioSource, float targetVolume, float fadeDuration, Action? onComplete = null)
    {
        TryStopAudioFade(audioSource);
        fades[audioSource] = new(Motion.Value(audioSource.CurrentVolume, targetVolume, fadeDuration, Ease.Linear, audioSource.UpdateVolume, audioSource).Play(() =>
        {
            fades.Remove(audioSource);
            onComplete?.Invoke();
        }));
    }

    public void TryStopAudioFade(AudioObject audioSource)
    {
        if (fades.Remove(audioSource, out var fade))
            fade.StopTween();
    }
}
