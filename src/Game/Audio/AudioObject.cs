namespace Audio;

/// <summary>
/// A sound that is playing, to be stopped, faded or bent by whoever started it. Once it has ended it serves for other
/// sounds, so let go of it then.
/// </summary>
public sealed class AudioObject : Component
{
    private readonly SoundSource source = new();
    private bool returnsToPool;
    private bool isRunning;
    private double startedAt;
    private double? returnsAt; // it was stopped and kept, but only lent
    private Tween fadeTween;
    private Tween pitchTween;

    /// <summary>Set by the controller: takes the object back.</summary>
    public event Action<AudioObject>? OnSoundEndedReturnToPool;

    /// <summary>For whoever plays the sound. Called once; forgotten when the object goes back.</summary>
    public event Action<AudioObject>? OnSoundEndedCustom;

    public AudioMixerGroupName AssignedMixerGroup { get; set; } = AudioMixerGroupName.None;

    public SoundClip? Clip => source.Clip;

    public float ClipDuration => source.Clip?.Length ?? 0;

    public float CurrentVolume => source.Volume;

    /// <summary>1 is as recorded, 2 an octave higher.</summary>
    public float Pitch { get => source.Pitch; set => source.Pitch = value; }

    public bool IsPlaying => source.IsPlaying;

    public bool IsLooping => source is { IsPlaying: true, Loop: true };

    /// <summary>It fades out.</summary>
    public bool IsStopping { get; private set; }

    /// <summary>A place to play has begun it, so it ends with that place.</summary>
    public bool IsOfPlace { get; internal set; }

    public bool IsInPool { get; internal set; }

    public bool IsMuted
    {
        get => source.IsMuted;
        set => source.IsMuted = value;
    }

    /// <summary>The scene that was running when the sound began.</summary>
    internal Node? StartedIn { get; private set; }

    protected override void OnStep()
    {
        // While the game's time stands still nothing may end in it, even if the sound did.
        if (isRunning && !source.IsPlaying && Time.Scale > 0)
            NotifySoundEnded(returnsToPool);
        else if (returnsAt <= Time.Now)
            HandOver();
    }

    protected override void OnDestroyed() => Silence();

    public void PlaySound(SoundClip clip, bool spatial, bool loop, SoundGroup? group = null, float fadeInTime = 0, float volume = 1, bool returnToPoolAfter = true, float pitch = 1)
    {
        Silence();
        source.Clip = clip;
        source.Group = group;
        source.Place = spatial ? Node : null;
        source.Loop = loop;
        source.Volume = volume;
        source.Pitch = pitch;
        source.Play();
        if (fadeInTime > 0)
            FadeInVolume(fadeInTime, 0, volume);
        returnsToPool = returnToPoolAfter;
        isRunning = true;
        startedAt = Time.Now;
        StartedIn = Session.Scene;
    }

    public void StopSound(float fadeOutTime = 0, bool returnToPool = true)
    {
        if (returnToPool && !isRunning)
        {
            HandOver(); // whoever kept it after its end lets go of it now
            return;
        }
        if (!returnToPool && returnsToPool && !source.Loop)
            returnsAt = startedAt + ClipDuration;
        if (fadeOutTime <= 0 || !source.IsPlaying)
        {
            NotifySoundEnded(returnToPool);
            return;
        }
        // One that fades already must not begin anew, or a burst of taps would keep it alive.
        if (IsStopping)
            return;
        FadeOutVolume(fadeOutTime, () => NotifySoundEnded(returnToPool));
        IsStopping = true;
    }

    public void FadeInVolume(float time, float startVolume, float targetVolume = 1)
    {
        if (IsStopping)
            return;
        fadeTween.Stop();
        UpdateVolume(startVolume);
        fadeTween = Motion.Value(startVolume, targetVolume, time, Ease.InSine, UpdateVolume, this).Play();
    }

    public void FadeOutVolume(float time, Action? onFadeOutCompleted = null)
    {
        fadeTween.Stop();
        fadeTween = Motion.Value(source.Volume, 0, time, Ease.InSine, UpdateVolume, this).Play(onFadeOutCompleted);
    }

    public void UpdateVolume(float volume) => source.Volume = volume;

    /// <summary>Lets a looping sound rise while something fills, and ends it there.</summary>
    /// <param name="progress">0 leaves the pitch, 1 ends an octave higher.</param>
    public void UpdateSoundPitch(float progress, float time)
    {
        pitchTween.Stop();
        pitchTween = Motion.Value(source.Pitch, 1 + progress, time, Ease.OutSine, pitch => source.Pitch = pitch, this).Play(() => StopSound());
    }

    /// <summary>Goes on with another layer of the same length, in step with the rest.</summary>
    public void ChangeClip(SoundClip newClip)
    {
        if (source.Clip == newClip || source.Clip?.Frames != newClip.Frames)
            return;
        fadeTween.Stop();
        pitchTween.Stop();
        source.Exchange(newClip);
    }

    public void SetOnSoundEndedReturnToPoolAction(Action<AudioObject> action) => OnSoundEndedReturnToPool = action;

    public void ClearOnSoundEndedReturnToPoolAction() => OnSoundEndedReturnToPool = null;

    public void SetOnSoundEndedCustomAction(Action<AudioObject> action) => OnSoundEndedCustom = action;

    public void ClearOnSoundEndedCustomAction() => OnSoundEndedCustom = null;

    /// <summary>Stops without telling anyone.</summary>
    internal void Silence()
    {
        isRunning = IsStopping = IsOfPlace = false;
        returnsAt = null;
        StartedIn = null; // the pool would keep a scene that is gone
        fadeTween.Stop();
        pitchTween.Stop();
        source.Stop();
    }

    /// <summary>Its object was hidden, so it can't notice its end by itself.</summary>
    internal void EndUnseen() => NotifySoundEnded(returnsToPool);

    private void HandOver()
    {
        returnsAt = null;
        if (!IsInPool)
            OnSoundEndedReturnToPool?.Invoke(this);
    }

    private void NotifySoundEnded(bool returnToPool)
    {
        if (IsInPool || !isRunning)
            return;
        var lent = returnsAt;
        Silence();
        returnsAt = lent;
        if (OnSoundEndedCustom is { } custom)
            Session.Guard(() => custom(this), $"end of {source.Clip?.Name}");
        // The callback may have started this very object again.
        if (returnToPool && !isRunning)
            HandOver();
    }
}
