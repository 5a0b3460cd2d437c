using System.Globalization;
using System.Runtime.InteropServices;

namespace Wumbles.Workshop.Sound.Voice;

/// <summary>Cuts what the model says, at the model's own rate. Spans are measured in samples.</summary>
public static class Cutting
{
    private const int Window = 240;

    /// <summary>The moment with the least sound.</summary>
    public static int Quietest(this float[] samples, int from, int to)
    {
        from = Math.Clamp(from, 0, samples.Length - 1);
        to = Math.Clamp(to, from + 1, samples.Length);
        return Enumerable.Range(from, to - from).MinBy(samples.LoudnessAt);
    }

    /// <summary>Cuts off all that is far softer than the loudest moment, and leaves a breath.</summary>
    public static float[] Trimmed(this float[] samples, int before, int after)
    {
        const float heard = 0.02f;
        var loudness = samples.Loudness();
        var limit = loudness.Max() * heard;
        var (first, last) = (Array.FindIndex(loudness, now => now > limit), Array.FindLastIndex(loudness, now => now > limit));
        return samples[Math.Max(0, first - before)..Math.Min(samples.Length, last + after)];
    }

    /// <summary>Ends where the sound has faded to a part of its loudest moment.</summary>
    public static float[] UntilFaded(this float[] samples, float part)
    {
        var loudness = samples.Loudness();
        var loudest = loudness.Max();
        var end = Array.FindIndex(loudness, Array.IndexOf(loudness, loudest), now => now < loudest * part);
        return end < 0 ? samples : samples[..end];
    }

    /// <summary>Ends with its last hiss, if the voice hums on after it instead of resting.</summary>
    public static float[] WithoutHum(this float[] samples, int from)
    {
        const float faded = 0.2f, heard = 0.05f;
        const int fading = 3 * Window, softly = 1800;
        // Two differences in a row leave much of a hiss, and next to nothing of a voice.
        var hiss = Differences(Differences(samples[from..])).Loudness();
        var limit = hiss.Max() * faded;
        var end = from + Array.FindLastIndex(hiss, now => now > limit);
        var loudness = samples.Loudness();
        return loudness[Math.Min(end + fading, samples.Length - 1)..].Max() > loudness.Max() * heard ? samples[..end].Faded(1, softly) : samples;

        static float[] Differences(float[] samples) => [.. samples.Skip(1).Zip(samples, (next, now) => next - now)];
    }

    public static float[] Faded(this float[] samples, int start, int end) =>
        [.. samples.Select((sample, i) => sample * Math.Min(1, Math.Min((float)i / start, (float)(samples.Length - 1 - i) / end)))];

    public static float[] Resampled(this float[] samples, int from, params string[] effects)
    {
        string[] raw = ["-t", "f32", "-c", "1"];
        return MemoryMarshal.Cast<byte, float>(ExternalProgram.Run("sox", ["-V1", "-D", .. raw, "-r", Text(from), "-", .. raw, "-r", Text(VoiceModel.Rate), "-", .. effects], Bytes(samples))).ToArray();
    }

    public static Wave ToWave(this float[] samples) =>
        WaveFile.FromWav(ExternalProgram.Run("sox", ["-V1", "-D", "-t", "f32", "-c", "1", "-r", Text(VoiceModel.Rate), "-", "-t", "wav", "-e", "floating-point", "-b", "32", "-", "rate", "-v", Text(Wave.Rate)], Bytes(samples)));

    private static float[] Loudness(this float[] samples) => [.. Enumerable.Range(0, samples.Length).Select(samples.LoudnessAt)];

    private static float LoudnessAt(this float[] samples, int moment)
    {
        var (from, to) = (Math.Max(0, moment - Window / 2), Math.Min(samples.Length, moment + Window / 2));
        var sum = 0f;
        for (var i = from; i < to; i++)
            sum += samples[i] * samples[i];
        return MathF.Sqrt(sum / (to - from));
    }

    private static byte[] Bytes(float[] samples) => MemoryMarshal.AsBytes(samples.AsSpan()).ToArray();

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
