using Wumbles.Shell;

namespace Audio;

/// <summary>
/// The app's one sound service: short sounds on objects that are used again and again, two layers of music, and the
/// family's switches for both. Its static side does nothing while there is no controller.
/// </summary>
public sealed partial class AudioController : Singleton<AudioController>
{
    private const string GENERIC_SOUNDS_PATH = "GenericSoundsDataset";
    private const string VFX_ENABLED_KEY = "vfx_enabled";
    private const float SOUND_FADE_DURATION = 0.3f;

    private readonly List<AudioObject> audioObjects = [];
    private readonly Stack<AudioObject> audioObjectsPool = new();
    private readonly HashSet<SoundClip> startedNow = [];
    private GenericSoundsDataset? genericSoundsDataset;
    private SoundMixer mixer = null!;
    private bool isPrepared;
    private bool areVoicesAllowed = true;

    /// <summary>Puts the service among the things that outlive scenes. A second one removes itself.</summary>
    public static AudioController Add(Node kept)
    {
        var controller = new AudioController();
        var node = kept.Add("Audio");
        node.Add(controller);
        node.Wake();
        return controller;
    }

    public static bool IsVFXEnabled
    {
        get => SavedData.GetIntOrDefault(VFX_ENABLED_KEY, 1) == 1;
        set
        {
            SavedData.SetInt(VFX_ENABLED_KEY, value ? 1 : 0);
            if (!value)
                TryFadeSoundEffects(0);
            else
                Instance?.audioObjects.ForEach(static sound => sound.IsMuted = false);
        }
    }

    /// <summary>All that play now, the oldest first.</summary>
    public static IReadOnlyList<AudioObject> Sounds => Instance?.audioObjects ?? [];

    public static void TrySetSoundsEnabled(bool enabled) => Instance?.SetVFXEnabled(enabled);

    /// <summary>The button then turns both switches over, each by itself.</summary>
    public static void TryRegisterSoundToggleButton(AnimatableButton button) => Instance?.RegisterSoundToggleButton(button);

    /// <summary>At the start of a scene: lets go of what the last one left behind.</summary>
    public static void TryInitialize() => Instance?.ForgetOldSounds();

    public static AudioObject? TryPlaySound(
        SoundClip? clip,
        AudioMixerGroupName mixerGroupName = AudioMixerGroupName.SFX,
        bool loop = false,
        float fadeInTime = 0,
        float volume = 1,
        float pitch = 1) =>
        clip == null ? null : Instance?.Play(clip, node: null, mixerGroupName, spatial: false, loop, fadeInTime, volume, returnToPoolAfter: true, pitch);

    public static AudioObject? TryPlayRandomSound(
        IReadOnlyList<SoundClip>? clips,
        AudioMixerGroupName mixerGroupName = AudioMixerGroupName.SFX,
        bool loop = false,
        float fadeInTime = 0,
        float volume = 1) =>
        TryPlaySound(Pick(clips), mixerGroupName, loop, fadeInTime, volume);

    /// <summary>The sound moves with the object and ends with it; a hidden object makes none.</summary>
    public static AudioObject? TryPlaySoundOnObject(
        SoundClip? clip,
        Node? node,
        AudioMixerGroupName mixerGroupName = AudioMixerGroupName.SFX,
        bool spatial = true,
        bool loop = false,
        float fadeInTime = 0,
        float volume = 1,
        bool returnToPoolAfter = true,
        float pitch = 1) =>
        clip == null || node is not { ActiveInTree: true } ? null : Instance?.Play(clip, node, mixerGroupName, spatial, loop, fadeInTime, volume, returnToPoolAfter, pitch);

    public static AudioObject? TryPlayRandomSoundOnObject(
        IReadOnlyList<SoundClip>? clips,
        Node? node,
        AudioMixerGroupName mixerGroupName = AudioMixerGroupName.SFX,
        bool spatial = true,
        bool loop = false,
        float fadeInTime = 0,
        float volume = 1,
        bool returnToPoolAfter = true) =>
        TryPlaySoundOnObject(Pick(clips), node, mixerGroupName, spatial, loop, fadeInTime, volume, returnToPoolAfter);

    /// <summary>Plays on an object that the caller keeps for itself.</summary>
    public static void TryPlaySoundOnAudioObject(
        SoundClip? clip,
        AudioObject? audioObject,
        AudioMixerGroupName mixerGroupName = AudioMixerGroupName.SFX,
        bool spatial = false,
        bool loop = false,
        float fadeInTime = 0,
        float volume = 1)
    {
        if (clip == null || !audioObject.Exists() || Instance is not { } controller)
            return;
        audioObject.AssignedMixerGroup = mixerGroupName;
        audioObject.IsMuted = !IsVFXEnabled;
        audioObject.PlaySound(clip, spatial, loop, controller.GetMixerGroup(mixerGroupName), fadeInTime, volume, returnToPoolAfter: false);
    }

    public static void TryPlayGenericSoundByName(
        GenericSoundName soundName,
        AudioMixerGroupName mixerGroupName = AudioMixerGroupName.SFX,
        bool loop = false,
        float fadeInTime = 0,
        float volume = 1)
    {
        if (Instance is not { } controller)
            return;
        if (controller.genericSoundsDataset is { } sounds)
            TryPlaySound(sounds.GetGenericSoundClip(soundName), mixerGroupName, loop, fadeInTime, volume);
        else
            Log.Warning("GenericSoundsDataset wasn't loaded. No generic sound can be played");
    }

    public static bool TryPlayNarratorSound(SoundClip? clip, out float clipLength, float volume = 1)
    {
        var sound = TryPlaySound(clip, AudioMixerGroupName.Narrator, volume: volume);
        clipLength = sound == null ? 0 : clip!.Length;
        return sound != null;
    }

    public static bool TryPlayRandomNarratorSound(IReadOnlyList<SoundClip>? clips, out float clipLength, float volume = 1) =>
        TryPlayNarratorSound(Pick(clips), out clipLength, volume);

    /// <summary>A new word takes the place of the last one.</summary>
    public static bool TryPlayVoiceOverSound(SoundClip? clip, out float clipLength, float volume = 1, float pitch = 1)
    {
        if (clip != null)
            TryFadeVoiceOverSound();
        var sound = TryPlaySound(clip, AudioMixerGroupName.VoiceOvers, volume: volume, pitch: pitch);
        clipLength = sound == null ? 0 : clip!.Length;
        return sound != null;
    }

    public static void TryFadeAllAudioSources(float targetVolume = 0)
    {
        TryFadeBackgroundMusic(targetVolume);
        TryFadeSoundEffects(targetVolume);
    }

    /// <summary>Off: nobody begins to speak in this scene any more. The next one begins with voices.</summary>
    public static void TryAllowVoices(bool allowed) => Instance?.areVoicesAllowed = allowed;

    public static void TryFadeNarratorSound() => Instance?.FadeAudioSourcesOfMixerGroup(AudioMixerGroupName.Narrator);

    public static void TryFadeVoiceOverSound() => Instance?.FadeAudioSourcesOfMixerGroup(AudioMixerGroupName.VoiceOvers);

    /// <summary>All sounds that play, of whatever group. At 0 they end.</summary>
    public static void TryFadeSoundEffects(float targetVolume) => Instance?.FadeSoundEffects(targetVolume);

    /// <summary>The same switch as <see cref="IsVFXEnabled"/>, but what plays falls silent at once.</summary>
    public void SetVFXEnabled(bool enabled)
    {
        IsVFXEnabled = enabled;
        audioObjects.ForEach(sound => sound.IsMuted = !enabled);
    }

    public void RegisterSoundToggleButton(AnimatableButton button) => button.AddTriggerAction(ChangeAudioState);

    public void ChangeAudioState()
    {
        SetVFXEnabled(!IsVFXEnabled);
        SetMusicEnabled(!IsMusicEnabled);
    }

    /// <inheritdoc cref="TryFadeSoundEffects"/>
    public void FadeSoundEffects(float targetVolume)
    {
        foreach (var sound in audioObjects.ToArray())
        {
            if (targetVolume == 0)
                sound.StopSound(SOUND_FADE_DURATION);
            else
                sound.FadeInVolume(SOUND_FADE_DURATION, sound.CurrentVolume, targetVolume);
        }
    }

    public SoundGroup? GetMixerGroup(AudioMixerGroupName name) => name == AudioMixerGroupName.None ? null : mixer.Group(name.ToString());

    protected override void ValidAwake()
    {
        Node.KeepAcrossScenes();
        mixer = Session.Get<SoundMixer>();
        Session.SceneUnloaded += EndSounds;
        AddMusicChannels();
        MixerSnapshot.Default.TransitionTo(0);
        AddressableAssetLoader.Load<GenericSoundsDataset>(GENERIC_SOUNDS_PATH, TryCacheGenericSoundsDataset);
    }

    protected override void OnDestroyed()
    {
        AddressableAssetLoader.Unload(genericSoundsDataset);
        base.OnDestroyed();
    }

    protected override void OnStep()
    {
        startedNow.Clear();
        if (!isPrepared && mixer.IsHeard && genericSoundsDataset != null)
        {
            isPrepared = true;
            genericSoundsDataset.Prepare();
        }
        for (var i = audioObjects.Count - 1; i >= 0; i--)
        {
            var sound = audioObjects[i];
            if (sound.IsDestroyed)
            {
                audioObjects.RemoveAt(i);
            }
            else if (!sound.IsActiveAndEnabled)
            {
                sound.EndUnseen();
                i = Math.Min(i, audioObjects.Count); // its end may have ended others
            }
        }
    }

    private void TryCacheGenericSoundsDataset(bool success, GenericSoundsDataset? dataset) => genericSoundsDataset = dataset;

    private AudioObject? Play(SoundClip clip, Node? node, AudioMixerGroupName group, bool spatial, bool loop, float fadeInTime, float volume, bool returnToPoolAfter, float pitch)
    {
        if (!areVoicesAllowed && group is AudioMixerGroupName.Narrator or AudioMixerGroupName.VoiceOvers)
            return null;
        // Ten characters that hop at the same moment would be ten times as loud as one.
        if (group is AudioMixerGroupName.Animations or AudioMixerGroupName.SFX && !loop && !startedNow.Add(clip))
            return null;
        var sound = TakeFromPool();
        sound.AssignedMixerGroup = group;
        if (node != null)
        {
            sound.Node.SetParent(node, keepWorld: false);
            sound.Node.Position = default;
        }
        sound.IsMuted = !IsVFXEnabled;
        audioObjects.Add(sound);
        sound.PlaySound(clip, spatial, loop, GetMixerGroup(group), fadeInTime, volume, returnToPoolAfter, pitch);
        return sound;
    }

    private AudioObject TakeFromPool()
    {
        var sound = audioObjectsPool.Count > 0 ? audioObjectsPool.Pop() : CreateAudioObject();
        sound.IsInPool = false;
        sound.SetOnSoundEndedReturnToPoolAction(ReturnToPool);
        return sound;
    }

    private AudioObject CreateAudioObject()
    {
        var node = Node.Add("Sound");
        var sound = node.Add(new AudioObject());
        node.Wake();
        return sound;
    }

    private void ReturnToPool(AudioObject sound)
    {
        if (sound.IsInPool || sound.IsDestroyed)
            return;
        sound.Silence();
        sound.Node.SetParent(Node, keepWorld: false);
        audioObjects.Remove(sound);
        audioObjectsPool.Push(sound);
        sound.IsInPool = true;
        sound.ClearOnSoundEndedReturnToPoolAction();
        sound.ClearOnSoundEndedCustomAction();
    }

    private void ForgetOldSounds()
    {
        foreach (var sound in audioObjects.ToArray())
        {
            if (sound.IsLooping && sound.StartedIn != Session.Scene)
                sound.StopSound(SOUND_FADE_DURATION);
        }
    }

    // Behind the closing sheet the game has played on, and what ends there may begin the next loop.
    private void EndSounds(string scene)
    {
        areVoicesAllowed = true;
        foreach (var sound in audioObjects.ToArray())
        {
            sound.ClearOnSoundEndedCustomAction();
            if (sound.IsLooping)
                sound.StopSound(SOUND_FADE_DURATION);
        }
    }

    private void FadeAudioSourcesOfMixerGroup(AudioMixerGroupName group)
    {
        foreach (var sound in audioObjects.ToArray())
        {
            if (sound.AssignedMixerGroup == group)
                sound.StopSound(SOUND_FADE_DURATION);
        }
    }

    private static SoundClip? Pick(IReadOnlyList<SoundClip>? clips) => clips is { Count: > 0 } ? Session.Current.Random.Pick(clips) : null;
}
