namespace Activities.TeethCleaning;

public static class TeethSounds
{
    public static AudioObject? Play(string name, bool loop = false) => AudioController.TryPlaySound(SoundClip.Find($"sounds/TeethCleaning/{name}"), loop: loop);
}
