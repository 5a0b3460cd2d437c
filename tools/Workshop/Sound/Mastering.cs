namespace Wumbles.Workshop.Sound;

/// <summary>The last touch for every recording: clean ends, one loudness, and peaks that never clip.</summary>
public static class Mastering
{
    /// <summary>Vorbis may overshoot a little, so this leaves room below full scale.</summary>
    private const double Ceiling = 0.84;
    private const int Reach = Wave.Rate / 200;

    /// <summary>Cuts the silence at both ends, and leaves a breath so that no consonant is lost.</summary>
    public static Wave Trimmed(this Wave wave, double quietest = 0.006, double before = 0.012, double after = 0.05)
    {
        var threshold = wave.Peak * quietest;
        var loud = Enumerable.Range(0, wave.Length).Where(i => wave.Channels.Any(channel => Math.Abs(channel[i]) > threshold)).ToArray();
        if (loud.Length == 0)
            throw new InvalidDataException("The recording is silent.");
        var start = Math.Max(0, loud[0] - (int)(before * Wave.Rate));
        var end = Math.Min(wave.Length, loud[^1] + (int)(after * Wave.Rate));
        return wave.Slice(start, end - start).Faded(before / 2, after);
    }

    /// <param name="wave">The recording.</param>
    /// <param name="lufs">The loudness that it shall have.</param>
    /// <param name="loops">Whether its end goes on in its start, so that the two must be turned down alike.</param>
    public static Wave AtLoudness(this Wave wave, double lufs, bool loops = false) =>
        Limited(wave.Scaled(wave.GainTo(lufs)), loops);

    /// <summary>The factor that brings a recording to a loudness.</summary>
    public static double GainTo(this Wave wave, double lufs) => Engine.Loudness.Of(wave.Channels, Wave.Rate) is var loudness && double.IsFinite(loudness)
        ? Math.Pow(10, (lufs - loudness) / 20)
        : throw new InvalidDataException("The recording is silent, so it can't be made louder.");

    /// <summary>Turns the sound down around each peak, softly enough that nobody hears it.</summary>
    private static Wave Limited(Wave wave, bool loops)
    {
        if (wave.Peak <= Ceiling)
            return wave;
        var (length, gains) = (wave.Length, new double[wave.Length]);
        Array.Fill(gains, 1);
        for (var i = 0; i < length; i++)
        {
            var peak = wave.Channels.Max(channel => Math.Abs(channel[i]));
            for (var near = -Reach; peak > Ceiling && near <= Reach; near++)
                gains[Place(i + near)] = Math.Min(gains[Place(i + near)], Ceiling / peak);
        }
        var limited = new Wave([.. wave.Channels.Select(_ => new float[length])]);
        var sum = Enumerable.Range(-Reach, 2 * Reach + 1).Sum(i => gains[Place(i)]);
        for (var i = 0; i < length; i++)
        {
            for (var c = 0; c < wave.Channels.Length; c++)
                limited.Channels[c][i] = (float)(wave.Channels[c][i] * sum / (2 * Reach + 1));
            sum += gains[Place(i + Reach + 1)] - gains[Place(i - Reach)];
        }
        return limited;

        int Place(int i) => loops ? (i + length) % length : Math.Clamp(i, 0, length - 1);
    }
}
