/*
 * Passes the sound that comes with the event to the AudioController; a missing one is only logged.
 */
namespace Utility;

/// <summary>Lets animation clips play a sound.</summary>
public sealed class SfxEventPlayer : Component
{
    public void PlaySound(SoundClip? sound)
    {
        if (sound == null)
            Log.Info("Provided sound is none. Skipping playing");
        else
            AudioController.TryPlaySound(sound);
    }
}
