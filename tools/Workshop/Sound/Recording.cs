namespace Wumbles.Workshop.Sound;

/// <summary>What can be told of a finished recording without ears.</summary>
/// <param name="Silence">Seconds until something is heard.</param>
/// <param name="Rest">Seconds after the last sound.</param>
/// <param name="Seam">In a loop, the step from the last sample to the first, against the largest one nearby and one that nobody hears. Above 1 it can click.</param>
public sealed record Recording(string Key, double Seconds, double Peak, double Loudness, double Silence, double Rest, double Seam)
{
    private const double Heard = 0.004, Unheard = 0.002;

    public bool IsSpoken => Key.StartsWith("voice/", StringComparison.Ordinal);

    public static Recording Measure(string key, bool loops)
    {
        var wave = WaveFile.LoadOgg(Folders.Ogg(key));
        bool IsHeard(int i) => wave.Channels.Any(channel => Math.Abs(channel[i]) > Heard);
        var first = loops ? 0 : Enumerable.Range(0, wave.Length).FirstOrDefault(IsHeard);
        var last = loops ? wave.Length - 1 : Enumerable.Range(0, wave.Length).LastOrDefault(IsHeard);
        return new(key, wave.Seconds, wave.Peak, Engine.Loudness.Of(wave.Channels, Wave.Rate), (double)first / Wave.Rate, (double)(wave.Length - 1 - last) / Wave.Rate, loops ? wave.Channels.Max(SeamOf) : 0);
    }

    private static double SeamOf(float[] samples)
    {
        const int near = 2000;
        var around = samples[^near..].Concat(samples[..near]).ToArray();
        var steps = around.Zip(around.Skip(1), (a, b) => Math.Abs(b - a)).ToArray();
        return steps[near - 1] / (steps.Where((_, i) => i != near - 1).Max() + Unheard);
    }

    public override string ToString() => $"{Key,-44} {Seconds,6:0.00} s  peak {Peak:0.00}  {Loudness,6:0.0} LUFS  silence {Silence:0.000} {Rest:0.000}  seam {Seam:0.00}";
}
