namespace Zudadezadar;

/// <summary>A sound that something makes, in one voice or several. Its loop is its own, also where others have the same.</summary>
public sealed class AudioPlayerFunctionality(params IReadOnlyList<AudioSettings> settings) : AudioPlayerFunctionalityBase(settings)
{
    private const float FadeSeconds = 0.15f;
    private const float LoopFadeSeconds = 0.3f;

    private readonly List<AudioObject> playing = [];
    private readonly AudioFader audioFader = new();
    private bool isStopped;

    public AudioPlayerFunctionality(IReadOnlyList<SoundClip> clips, float volume = AudioStartSettings.DefaultVolume, bool loop = AudioStartSettings.DefaultLoop)
        : this(new AudioSettings(clips, new(loop, volume)))
    {
    }

    /// <param name="key">Below content/sounds. Where "-2", "-3" and so on follow it, they are other recordings of the same.</param>
    public static implicit operator AudioPlayerFunctionality(string key) => new(SoundClip.Recordings($"sounds/{key}") is { Count: > 0 } clips ? clips : [SoundClip.Get($"sounds/{key}")]);

    public override void Play() => Play(isLoop: false);

    /// <summary>One that fades out just now goes on: what stops and begins again all the time isn't heard from its beginning each time.</summary>
    public void PlayLooped() => Play(isLoop: true);

    public void PlayIfNotPlaying()
    {
        var isSilent = isStopped; // also while it still fades out
        foreach (var setting in Settings)
            PlayIfNotPlayingLibraryAudioClip(setting, isSilent);
    }

    /// <summary>Ends what was begun here, and nobody else's sound.</summary>
    public void Stop()
    {
        isStopped = true;
        foreach (var sound in playing.ToArray())
        {
            if (sound.IsLooping)
                audioFader.FadeAudio(sound, 0, LoopFadeSeconds, () => sound.StopSound());
            else
                sound.StopSound(FadeSeconds);
        }
    }

    private void Play(bool isLoop)
    {
        foreach (var setting in Settings)
            Play(setting, isLoop);
    }

    private void PlayIfNotPlayingLibraryAudioClip(AudioSettings setting, bool isSilent)
    {
        if (isSilent || !playing.Exists(sound => setting.Clips.Contains(sound.Clip)))
            Play(setting, isLoop: false);
    }

    private void Play(AudioSettings setting, bool isLoop)
    {
        isStopped = false;
        var (loop, volume) = (isLoop || setting.AudioStartSettings.Loop, setting.AudioStartSettings.Volume);
        if (loop && FindLoop(setting) is { } going)
            audioFader.FadeAudio(going, volume, FadeSeconds);
        else if (TryGetSelectedAudioClip(setting, out var audioClip))
            PlayLibraryAudioClip(audioClip, loop, volume);
    }

    private void PlayLibraryAudioClip(SoundClip audioClip, bool loop, float volume)
    {
        if (SoundsController.Begin(audioClip, loop, volume) is not { } sound)
            return;
        playing.Add(sound);
        sound.SetOnSoundEndedCustomAction(AudioSourceFinishedPlaying);
    }

    private AudioObject? FindLoop(AudioSettings setting) => playing.Find(sound => sound is { IsLooping: true, IsStopping: false } && setting.Clips.Contains(sound.Clip));

    // From then on it plays for others.
    private void AudioSourceFinishedPlaying(AudioObject ended)
    {
        audioFader.TryStopAudioFade(ended);
        playing.Remove(ended);
    }
}
