using System.Globalization;

namespace Wumbles.Workshop.Sound.Music;

/// <summary>
/// Plays scores with the free General MIDI sound set. Its instruments differ a lot in loudness, so each part is
/// played alone, measured, and then mixed at the level that the score asks for.
/// </summary>
public static class Orchestra
{
    private const string SoundSet = "/usr/share/sounds/sf2/FluidR3_GM.sf2";
    private const double Loudness = -24;
    private const double RingSeconds = 2.5;
    private const int Blend = Wave.Rate / 100;

    private static readonly string[] room =
    [
        "-o", "synth.chorus.active=0", "-o", "synth.reverb.room-size=0.5", "-o", "synth.reverb.damp=0.3",
        "-o", "synth.reverb.width=0.8", "-o", "synth.reverb.level=0.4", "-o", "synth.polyphony=512",
    ];

    /// <summary>A piece that goes round and round: all but its first round start with the last notes of the one before still ringing, and one of those is taken.</summary>
    public static Wave PlayLoop(Score score)
    {
        var length = (int)Math.Round(score.Seconds * Wave.Rate);
        var played = Play(score, times: 2, ring: 1);
        // The synthesiser starts notes in steps of 64 samples, so no round is quite like the last. It is the first one's end that leads into this start.
        return played.Slice(length, length).EndingLike(played.Slice(length - Blend, Blend));
    }

    /// <summary>A short piece with its last notes ringing out.</summary>
    public static Wave PlayOnce(Score score) => Play(score, times: 1, ring: RingSeconds * score.Tempo / 60);

    private static Wave Play(Score score, int times, double ring)
    {
        var mix = Wave.Silence((times * score.Beats + ring) * 60 / score.Tempo, channels: 2);
        foreach (var part in score.Parts)
        {
            var played = Play(MidiFile.Write(part, score.Tempo, score.Beats, times, ring));
            mix.Mix(played, 0, played.GainTo(Loudness + part.Level));
        }
        return mix;
    }

    private static Wave Play(byte[] midi)
    {
        var folder = Directory.CreateTempSubdirectory("wumbles-music-").FullName;
        try
        {
            var (score, sound) = (Path.Combine(folder, "score.mid"), Path.Combine(folder, "score.wav"));
            File.WriteAllBytes(score, midi);
            ExternalProgram.Run("fluidsynth", ["-n", "-i", "-q", "-F", sound, "-T", "wav", "-O", "float", "-r", Wave.Rate.ToString(CultureInfo.InvariantCulture), "-g", "0.4", .. room, SoundSet, score]);
            return Sox.Read(sound, "highpass", "30"); // some instruments of the set waver far below what is heard
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
