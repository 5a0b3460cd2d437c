/*
 * Plays the laundry game's recordings, once or in a loop, by putting the enum member's own name
 * into the resource path: SortingCompleted becomes sounds/VuzaDadaraz/SortingCompleted.
 */
namespace Activities.VuzaDadaraz;

public static class SoundData_VuzaDadaraz
{
    public static AudioObject? PlayClip(this SoundType_VuzaDadaraz soundType) => AudioController.TryPlaySound(soundType.GetAudioClip());

    public static AudioObject? PlayLoopingClip(this SoundType_VuzaDadaraz soundType) => AudioController.TryPlaySound(soundType.GetAudioClip(), loop: true);

    public static SoundClip? GetAudioClip(this SoundType_VuzaDadaraz soundType) => SoundClip.Find($"sounds/VuzaDadaraz/{soundType}");
}
