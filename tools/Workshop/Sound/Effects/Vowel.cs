namespace Wumbles.Workshop.Sound.Effects;

/// <summary>What the mouth does to a voice: a vowel is where it rings.</summary>
/// <param name="Rings">The three frequencies of a grown-up, in Hz.</param>
public sealed record Vowel(double Loudness, params double[] Rings)
{
    /// <summary>A Wumble's head is small, so all of it rings higher.</summary>
    private const double Smallness = 1.45;

    private static readonly Dictionary<char, Vowel> all = new()
    {
        ['a'] = new(1, 730, 1090, 2440),
        ['e'] = new(0.9, 530, 1840, 2480),
        ['i'] = new(0.8, 290, 2290, 3010),
        ['o'] = new(0.95, 570, 840, 2410),
        ['u'] = new(0.8, 300, 870, 2240),
        ['m'] = new(0.45, 250, 1000, 2200),
    };

    public static Vowel Of(char name) => all.TryGetValue(name, out var vowel) ? vowel : throw new FormatException($"'{name}' is no vowel of a Wumble: write {string.Join(", ", all.Keys)}.");

    public static Vowel Between(Vowel from, Vowel to, double done) =>
        new(from.Loudness + (to.Loudness - from.Loudness) * done, [.. from.Rings.Zip(to.Rings, (a, b) => a + (b - a) * done)]);

    /// <summary>How much of an overtone gets out of the mouth.</summary>
    public double Pass(double frequency)
    {
        var sum = 0.02;
        for (var i = 0; i < Rings.Length; i++)
        {
            var distance = (frequency / Smallness - Rings[i]) / (90 + 60 * i);
            sum += Math.Pow(0.45, i) / (1 + distance * distance);
        }
        return Loudness * sum;
    }
}
