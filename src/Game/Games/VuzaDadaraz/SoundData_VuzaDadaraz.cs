namespace Activities.VuzaDadaraz;

public static class SoundData_VuzaDadaraz
{
    public static AudioObject? Play(string name, bool loop = false) => AudioController.TryPlaySound(SoundClip.Find($"sounds/VuzaDadaraz/{name}"), loop: loop);
}
