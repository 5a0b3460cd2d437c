namespace Activities.CountAndFly;

internal static class CountAndFlyMapSounds
{
    private const float LoopVolume = 0.6f; // the sum is read above them

    private static readonly int[] scale = [0, 2, 4, 5, 7, 9, 11]; // semitones of a major scale

    public static void Play(this CountAndFlyMapSoundType sound, Node? on = null, bool loop = false)
    {
        var clip = SoundClip.Find($"sounds/CountAndFly/{sound}");
        if (on == null)
            AudioController.TryPlaySound(clip, loop: loop);
        else
            AudioController.TryPlaySoundOnObject(clip, on, loop: loop, volume: loop ? LoopVolume : 1);
    }

    /// <param name="step">Up the scale.</param>
    public static void PlayTone(int step) =>
        AudioController.TryPlaySound(SoundClip.Find("sounds/CountAndFly/Head"), pitch: MathF.Pow(2, step / scale.Length + scale[step % scale.Length] / 12f));
}
