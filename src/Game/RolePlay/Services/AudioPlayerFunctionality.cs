namespace Zudadezadar;

/// <summary>A sound that something makes. Of several recordings each play takes another one.</summary>
public sealed class AudioPlayerFunctionality(params IReadOnlyList<SoundClip> clips)
{
    private AudioObject? playing;

    public IReadOnlyList<SoundClip> Clips { get; } = clips;

    public bool IsLooped { get; init; }

    public float Volume { get; init; } = 1;

    /// <param name="key">Below content/sounds. Where "-2", "-3" and so on follow it, they are other recordings of the same.</param>
    public static implicit operator AudioPlayerFunctionality(string key) => new(SoundClip.Recordings($"sounds/{key}") is { Count: > 0 } clips ? clips : [SoundClip.Get($"sounds/{key}")]);

    public void Play() => Play(IsLooped);

    public void PlayLooped() => Play(true);

    public void PlayIfNotPlaying()
    {
        if (playing == null)
            Play();
    }

    /// <summary>Ends what was begun here, and nobody else's sound.</summary>
    public void Stop()
    {
        if (playing.Exists())
            playing.StopSound(0.15f);
        playing = null;
    }

    private void Play(bool looped)
    {
        if (looped)
            Stop();
        playing = AudioController.TryPlayRandomSound(Clips, loop: looped, volume: Volume);
        playing?.SetOnSoundEndedCustomAction(Forget); // from then on it plays for others
    }

    private void Forget(AudioObject ended)
    {
        if (playing == ended)
            playing = null;
    }
}
