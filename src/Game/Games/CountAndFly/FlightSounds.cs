using Audio;

namespace Activities.CountAndFly;

/// <summary>The sounds that the three worlds share.</summary>
internal static class FlightSounds
{
    public static AudioObject? Play(string name, Node? on = null, bool loop = false, float volume = 1, float pitch = 1)
    {
        var clip = SoundClip.Find($"sounds/CountAndFly/{name}");
        return on == null
            ? AudioController.TryPlaySound(clip, loop: loop, volume: volume, pitch: pitch)
            : AudioController.TryPlaySoundOnObject(clip, on, loop: loop, volume: volume, pitch: pitch);
    }
}
