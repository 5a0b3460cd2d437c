namespace Wumbles.Engine;

/// <summary>
/// How loud people hear a recording, in LUFS. The ear's curve is that of ITU-R BS.1770; its blocks are too long
/// for a spoken word or a click, so shorter ones are used, and only the loud ones count.
/// </summary>
public static class Loudness
{
    private const double Block = 0.1, Step = 0.025, Gate = 12;

    /// <param name="rate">Samples a second.</param>
    public static double Of(float[][] channels, int rate)
    {
        var length = channels[0].Length;
        var size = Math.Min(length, (int)(Block * rate));
        var energies = channels.Select(channel => EnergyUntil(AsHeard(channel, rate))).ToArray();
        var blocks = new List<double>();
        for (var start = 0; start + size <= length; start += (int)(Step * rate))
            blocks.Add(energies.Sum(energy => energy[start + size] - energy[start]) / size);
        if (blocks.Count == 0 || blocks.Max() <= 0)
            return double.NegativeInfinity;
        var loudest = blocks.Max();
        return -0.691 + 10 * Math.Log10(blocks.Where(power => power > loudest * Math.Pow(10, -Gate / 10)).Average());
    }

    /// <summary>Of all samples before each one: blocks overlap, and each is then a difference.</summary>
    private static double[] EnergyUntil(double[] samples)
    {
        var energy = new double[samples.Length + 1];
        for (var i = 0; i < samples.Length; i++)
            energy[i + 1] = energy[i] + samples[i] * samples[i];
        return energy;
    }

    private static double[] AsHeard(float[] samples, int rate)
    {
        var filtered = Array.ConvertAll(samples, sample => (double)sample);
        // The head lifts the treble by 4 dB, and the deepest bass is hardly heard.
        Filter(filtered, rate, 1681.974, 0.70718, gain: 3.99984);
        Filter(filtered, rate, 38.13547, 0.50033, gain: null);
        return filtered;
    }

    /// <summary>One second-order filter: a high shelf when it has a gain, else a high pass.</summary>
    private static void Filter(double[] samples, int rate, double frequency, double q, double? gain)
    {
        var k = Math.Tan(Math.PI * frequency / rate);
        var high = Math.Pow(10, (gain ?? 0) / 20);
        var middle = Math.Pow(high, 0.49967);
        var a0 = 1 + k / q + k * k;
        var (a1, a2) = (2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0);
        var (b0, b1, b2) = gain is null
            ? (1, -2, 1)
            : ((high + middle * k / q + k * k) / a0, 2 * (k * k - high) / a0, (high - middle * k / q + k * k) / a0);
        double x1 = 0, x2 = 0, y1 = 0, y2 = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var x = samples[i];
            var y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
            (x2, x1, y2, y1) = (x1, x, y1, y);
            samples[i] = y;
        }
    }
}
