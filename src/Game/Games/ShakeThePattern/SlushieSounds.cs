namespace Activities.ShakeThePattern;

public static class SlushieSounds
{
    public static AudioObject? Play(this SoundType sound, Node on, bool loop = false, float volume = 1) =>
        AudioController.TryPlaySoundOnObject(SoundClip.Find($"sounds/ShakeThePattern/{sound}"), on, loop: loop, volume: volume);
}
