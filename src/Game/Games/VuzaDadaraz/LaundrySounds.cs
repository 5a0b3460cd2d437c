/*
 * Finds a laundry sound by its short name and plays it.
 */
namespace Activities.VuzaDadaraz;

public static class LaundrySounds
{
    public static AudioObject? Play(string name, bool loop = false) => AudioController.TryPlaySound(SoundClip.Find($"sounds/VuzaDadaraz/{name}"), loop: loop);
}
