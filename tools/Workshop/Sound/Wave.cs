namespace Wumbles.Workshop.Sound;

/// <summary>A recording in memory: samples between -1 and 1 for each channel, always at <see cref="Rate"/>.</summary>
public sealed class Wave(params float[][] channels)
{
    public const int Rate = 44100;

    public float[][] Channels { get; } = channels;
    public int Length => Channels[0].Length;
    public double Seconds => (double)Length / Rate;
    public float Peak => Channels.Max(channel => channel.Length == 0 ? 0 : channel.Max(Math.Abs));

    public static Wave Silence(double seconds, int channels = 1) =>
        new([.. Enumerable.Range(0, channels).Select(_ => new float[(int)(seconds * Rate)])]);

    public Wave Scaled(double factor) => Each(sample => (float)(sample * factor));

    public Wave Slice(int start, int length) => new([.. Channels.Select(channel => channel.AsSpan(start, length).ToArray())]);

    /// <summary>Adds another recording on top, from a moment on; what reaches past the end is cut off.</summary>
    public void Mix(Wave other, double atSecond, double gain = 1)
    {
        var start = (int)(atSecond * Rate);
        for (var c = 0; c < Channels.Length; c++)
        {
            var source = other.Channels[c % other.Channels.Length];
            for (var i = 0; i < source.Length && start + i < Length; i++)
                Channels[c][start + i] += (float)(source[i] * gain);
        }
    }

    /// <summary>Like <see cref="Mix"/>, but what reaches past the end goes on at the start, as in a loop.</summary>
    public void MixAround(Wave other, double atSecond, double gain = 1)
    {
        var start = (int)(atSecond * Rate);
        for (var c = 0; c < Channels.Length; c++)
        {
            var source = other.Channels[c % other.Channels.Length];
            for (var i = 0; i < source.Length; i++)
                Channels[c][(start + i) % Length] += (float)(source[i] * gain);
        }
    }

    /// <summary>Glides into another recording, so that both end alike.</summary>
    public Wave EndingLike(Wave other)
    {
        var start = Length - other.Length;
        return new([.. Channels.Select((channel, c) => channel.Select((sample, i) =>
            i < start ? sample : float.Lerp(sample, other.Channels[c][i - start], (i - start + 1f) / other.Length)).ToArray())]);
    }

    public Wave Mono() => new([.. Enumerable.Range(0, Length).Select(i => Channels.Average(channel => channel[i]))]);

    public Wave Faded(double inSeconds, double outSeconds)
    {
        var (fadeIn, fadeOut) = (inSeconds * Rate, outSeconds * Rate);
        return new([.. Channels.Select(channel => channel.Select((sample, i) =>
            (float)(sample * Ease(i / fadeIn) * Ease((channel.Length - 1 - i) / fadeOut))).ToArray())]);

        static double Ease(double x) => x >= 1 ? 1 : 0.5 - 0.5 * Math.Cos(Math.PI * x);
    }

    private Wave Each(Func<float, float> change) => new([.. Channels.Select(channel => Array.ConvertAll(channel, sample => change(sample)))]);
}
