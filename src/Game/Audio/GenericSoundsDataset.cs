using Wumbles.Shell;

namespace Audio;

/// <summary>The clip of each sound that the whole app shares.</summary>
public sealed class GenericSoundsDataset : ILoadableData
{
    private readonly Dictionary<GenericSoundName, SoundClip> mappedSounds = [];

    /// <summary>Null for <see cref="GenericSoundName.None"/>.</summary>
    public SoundClip? GetGenericSoundClip(GenericSoundName soundName)
    {
        if (!Enum.IsDefined(soundName) || soundName == GenericSoundName.None)
            return null;
        if (!mappedSounds.TryGetValue(soundName, out var clip))
            mappedSounds[soundName] = clip = SoundClip.Get($"sounds/{soundName}");
        return clip;
    }

    /// <summary>A tap must be heard at once, also the first.</summary>
    public void Prepare()
    {
        foreach (var soundName in Enum.GetValues<GenericSoundName>())
        {
            if (GetGenericSoundClip(soundName) is { } clip)
                Session.Current.Get<SoundMixer>().Prepare(clip);
        }
    }
}
