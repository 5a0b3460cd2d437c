/*
 * Builds a clip's path under sounds/CountAndFly from a bare name and plays it, bound to a node if
 * one is given, otherwise without one.
 */
namespace Activities.CountAndFly;

/// <summary>The sounds that the three worlds share.</summary>
internal static class FlightSounds
{
    public static void Play(string name, Node? on = null, bool loop = false, float pitch = 1)
    {
        var clip = SoundClip.Find($"sounds/CountAndFly/{name}");
        if (on == null)
            AudioController.TryPlaySound(clip, loop: loop, pitch: pitch);
        else
            AudioController.TryPlaySoundOnObject(clip, on, loop: loop, pitch: pitch);
    }
}
