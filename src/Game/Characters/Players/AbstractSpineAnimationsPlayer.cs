using System.Diagnostics.CodeAnalysis;

namespace Wumbles.Characters;

/// <param name="Key">Such as "sounds/characters/Step".</param>
public sealed record EventSound(string Key, float Volume);

/// <summary>
/// Plays a character's animations by name or at random from a mix, with their sounds, and tells when they are over.
/// </summary>
public abstract class AbstractSpineAnimationsPlayer<TAnimationsMixType, TAnimationName> : Component
    where TAnimationsMixType : struct, Enum
    where TAnimationName : struct, Enum
{
    /// <summary>For those who fade an upper track back to nothing.</summary>
    public const float MIX_DURATION = 0.2f;

    private Dictionary<TAnimationName, SpineAnimationData<TAnimationName>> separateAnimations = [];
    private TAnimationsMixType currentLoopingAnimations;
    private AudioObject? currentSound;
    private TrackEntry? sounding; // the looping animation whose cry comes anew with each pass
    private bool isInitialized;
    private bool isMuted;

    public required SpineAnimationsDataset<TAnimationsMixType, TAnimationName> AnimationsDataset { get; init; }

    public abstract Skeleton Skeleton { get; }

    public AnimationTracks AnimationState => Skeleton.Tracks;

    /// <summary>Whether sounds come from where the character stands.</summary>
    protected abstract bool SpatialSound { get; }

    /// <param name="callback">Runs after the animations have moved the bones and before their places are worked out.</param>
    public void AddAnimationUpdateLocalDelegate(Action<Skeleton> callback) => Skeleton.Posed += callback;

    public void RemoveAnimationUpdateLocalDelegate(Action<Skeleton> callback) => Skeleton.Posed -= callback;

    /// <summary>Needed before animations are played by name.</summary>
    public virtual void Initialize()
    {
        separateAnimations = AnimationsDataset.GetSeparateAnimationsData();
        isInitialized = true;
    }

    /// <returns>The animation's length in seconds, 0 if nothing plays.</returns>
    public float PlayAnimation(TAnimationName name, bool loop, Action? onComplete = null) =>
        TryFind(name, out var entry) ? Play(entry, loop, onComplete) : 0;

    /// <inheritdoc cref="PlayAnimation"/>
    public float PlayRandomAnimation(TAnimationsMixType mix, bool loop, Action? onComplete = null)
    {
        if (loop)
            currentLoopingAnimations = mix;
        return Play(AnimationsDataset.GetRandomAnimationFromMix(mix, Session.Random), loop, onComplete);
    }

    /// <param name="returnToPrevious">Afterwards goes back to the mix that was looped last.</param>
    public float PlayRandomAnimationOneShot(TAnimationsMixType mix, bool returnToPrevious) =>
        PlayRandomAnimation(mix, loop: false, returnToPrevious ? () => PlayRandomAnimation(currentLoopingAnimations, loop: true) : null);

    /// <summary>Faster (above 1) or slower, and without a sound.</summary>
    public float PlayAnimationWithModifiedTimeScale(TAnimationName name, bool loop, float timeScale, Action? onComplete = null)
    {
        if (isInitialized)
            StopRoutines();
        if (!TryFind(name, out var entry) || string.IsNullOrEmpty(entry.AnimationReference))
            return 0;
        var playing = AnimationState.Set((int)entry.AnimationTrack, entry.AnimationReference, loop);
        playing.Speed = timeScale;
        var seconds = playing.Clip!.Seconds / timeScale;
        Run(WaitForAnimationEnd(seconds, onComplete));
        return seconds;
    }

    /// <summary>Sets one animation. Whoever still waited for an earlier one is not called any more.</summary>
    public float TryPlayAnimation(int trackIndex, string? animationReference, bool loop, Action? onComplete = null)
    {
        if (string.IsNullOrEmpty(animationReference) || !Node.ActiveInTree)
            return 0;
        StopRoutines();
        var seconds = AnimationState.Set(trackIndex, animationReference, loop).Clip!.Seconds;
        Run(WaitForAnimationEnd(seconds, onComplete));
        return seconds;
    }

    public void SetEmptyAnimation(int trackIndex, float mixDuration) => AnimationState.SetEmpty(trackIndex, mixDuration);

    public void ClearTrack(int trackIndex) => AnimationState.Clear(trackIndex);

    public void ClearAllTracks() => AnimationState.Clear();

    public void TryStopAnimationSound()
    {
        var sound = currentSound;
        currentSound = null;
        sounding = null;
        sound?.StopSound();
    }

    public void Mute()
    {
        isMuted = true;
        TryStopAnimationSound();
    }

    /// <summary>The next animation is heard again; the one that was silenced stays silent.</summary>
    public void Unmute() => isMuted = false;

    /// <summary>Takes the place of the sound before, also when there is none to play.</summary>
    public void PlayAnimationSound(string? clip, bool loop)
    {
        TryStopAnimationSound();
        // A hidden character that makes noise would be a riddle.
        if (!string.IsNullOrEmpty(clip) && Node.ActiveInTree)
            currentSound = AudioController.TryPlaySoundOnObject(SoundClip.Find(clip), Node, AudioMixerGroupName.Animations, SpatialSound, loop);
        if (currentSound != null)
            currentSound.OnSoundEndedCustom += Forget;
    }

    // Once it has ended, the sound's object serves others, and this character must not silence them.
    private void Forget(AudioObject sound)
    {
        if (currentSound == sound)
            currentSound = null;
    }

    /// <summary>For a moment within a clip, such as a step.</summary>
    protected virtual EventSound? SoundOfEvent(string eventName) => null;

    protected override void OnEnabled() => AnimationState.EventReached += PlayEventSound;

    protected override void OnDisabled()
    {
        AnimationState.EventReached -= PlayEventSound;
        TryStopAnimationSound();
    }

    /// <summary>For parts that a scene may leave out.</summary>
    protected static bool IsAssigned([NotNullWhen(true)] Component? part, string warning)
    {
        if (part == null)
            Log.Warning(warning);
        return part != null;
    }

    private void PlayEventSound(TrackEntry entry, string eventName)
    {
        if (!isMuted && SoundOfEvent(eventName) is { } sound)
            AudioController.TryPlaySoundOnObject(SoundClip.Find(sound.Key), Node, AudioMixerGroupName.Animations, SpatialSound, volume: sound.Volume);
    }

    private bool TryFind(TAnimationName name, out SpineAnimationData<TAnimationName> entry)
    {
        entry = default;
        if (!isInitialized)
            Log.Error("Animations player hasn't been initialized");
        else if (!separateAnimations.TryGetValue(name, out entry))
            Log.Info($"{name} animation wasn't found");
        else
            return true;
        return false;
    }

    private float Play(in SpineAnimationData<TAnimationName> entry, bool loop, Action? onComplete)
    {
        var seconds = TryPlayAnimation((int)entry.AnimationTrack, entry.AnimationReference, loop, onComplete);
        var sound = entry.AnimationSound;
        if (isMuted)
            return seconds;
        // A short cry that loops by itself would be a siren, so it comes anew with each pass of the animation.
        var isShort = seconds > 0 && sound != null && SoundClip.Find(sound) is { } clip && clip.Length < seconds;
        PlayAnimationSound(sound, loop && !isShort);
        if (!loop || !isShort || AnimationState[(int)entry.AnimationTrack] is not { } playing)
            return seconds;
        sounding = playing;
        playing.Completed += _ => Repeat(playing, sound!);
        return seconds;
    }

    private void Repeat(TrackEntry playing, string sound)
    {
        if (sounding != playing)
            return; // silenced since
        PlayAnimationSound(sound, loop: false);
        sounding = playing;
    }

    private static IEnumerator<Wait?> WaitForAnimationEnd(float seconds, Action? onComplete)
    {
        yield return Wait.Seconds(seconds);
        onComplete?.Invoke();
    }
}
