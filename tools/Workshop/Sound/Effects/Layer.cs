using System.Globalization;
using Wumbles.Workshop.Sound.Music;

namespace Wumbles.Workshop.Sound.Effects;

/// <summary>One sound of which a recipe stacks several: a tone that glides, a rush of noise, a Wumble's voice, or a few notes of an instrument.</summary>
public static class Layer
{
    /// <param name="kind">"tone", "noise", "voice" or "notes".</param>
    /// <param name="options">What README.md beside this tool lists for each kind.</param>
    /// <param name="chance">Decides what noise is made of.</param>
    /// <param name="raised">Half-tones by which a repetition is higher than the first.</param>
    public static Wave Make(string kind, Options options, Random chance, double raised) => kind switch
    {
        "tone" => Tone(options, Math.Pow(2, raised / 12)),
        "noise" => Noise(options, Math.Pow(2, raised / 12), chance),
        "voice" => Voice(options, Math.Pow(2, raised / 12)),
        "notes" => Notes(options),
        _ => throw new FormatException($"There is no '{kind}', only tone, noise, voice and notes."),
    };

    /// <summary>"from" and "to" in Hz; "bright" is the share of each further overtone; "vibrato" in half-tones, "shake" times a second.</summary>
    private static Wave Tone(Options options, double raise)
    {
        var (from, to) = (options["from", 440], options["to", options["from", 440]]);
        var (bright, bend) = (options["bright", 0.15], options["bend", 1]);
        var (vibrato, shake) = (options["vibrato", 0], options["shake", 6]);
        var envelope = Envelope(options);
        var samples = new float[(int)(options["time", 0.1] * Wave.Rate)];
        var phase = 0.0;
        for (var i = 0; i < samples.Length; i++)
        {
            var done = (double)i / samples.Length;
            var tremble = Math.Pow(2, vibrato * Math.Sin(2 * Math.PI * shake * i / Wave.Rate) / 12);
            phase += 2 * Math.PI * raise * tremble * from * Math.Pow(to / from, Math.Pow(done, bend)) / Wave.Rate;
            samples[i] = (float)(envelope(done) * (Math.Sin(phase) + bright * Math.Sin(2 * phase) + bright * bright * Math.Sin(3 * phase)));
        }
        return new(samples);
    }

    /// <summary>Noise around a pitch that moves "from" one frequency "to" another; the smaller the "width", the more it whistles.</summary>
    private static Wave Noise(Options options, double raise, Random chance)
    {
        var (from, to) = (options["from", 1000], options["to", options["from", 1000]]);
        var (width, bend) = (options["width", 1], options["bend", 1]);
        var envelope = Envelope(options);
        var samples = new float[(int)(options["time", 0.1] * Wave.Rate)];
        // Two filters in a row: one alone leaves a hiss.
        double low = 0, band = 0, low2 = 0, band2 = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var done = (double)i / samples.Length;
            var centre = raise * from * Math.Pow(to / from, Math.Pow(done, bend));
            var speed = 2 * Math.Sin(Math.PI * Math.Min(centre, Wave.Rate / 7.0) / Wave.Rate);
            band += speed * (chance.NextDouble() * 2 - 1 - low - width * band);
            low += speed * band;
            band2 += speed * (band - low2 - width * band2);
            low2 += speed * band2;
            samples[i] = (float)(envelope(done) * band2);
        }
        return AtFullScale(samples);
    }

    /// <summary>"voice uae": a babble from one vowel to the next, with the pitch options of a tone.</summary>
    private static Wave Voice(Options options, double raise)
    {
        const int overtones = 16, step = 64;
        var vowels = options.Rest.Split(' ')[1].Select(Vowel.Of).ToArray();
        var (from, to, bend) = (options["from", 420], options["to", options["from", 420]], options["bend", 1]);
        var (vibrato, shake) = (options["vibrato", 0.3], options["shake", 6]);
        var envelope = Envelope(options);
        var samples = new float[(int)(options["time", 0.3] * Wave.Rate)];
        var (phase, passes) = (0.0, new double[overtones]);
        for (var i = 0; i < samples.Length; i++)
        {
            var done = (double)i / samples.Length;
            var frequency = raise * from * Math.Pow(to / from, Math.Pow(done, bend)) * Math.Pow(2, vibrato * Math.Sin(2 * Math.PI * shake * i / Wave.Rate) / 12);
            if (i % step == 0)
            {
                var place = done * (vowels.Length - 1);
                var mouth = Vowel.Between(vowels[(int)place], vowels[Math.Min((int)place + 1, vowels.Length - 1)], place % 1);
                for (var h = 0; h < overtones; h++)
                    passes[h] = mouth.Pass(frequency * (h + 1)) / (h + 1);
            }
            phase += 2 * Math.PI * frequency / Wave.Rate;
            for (var h = 0; h < overtones; h++)
                samples[i] += (float)(envelope(done) * passes[h] * Math.Sin((h + 1) * phase));
        }
        return AtFullScale(samples);
    }

    /// <summary>"notes celesta c5:1 e5 g5:2" as in a score, or "notes clap x.xx" for a drum.</summary>
    private static Wave Notes(Options options)
    {
        var words = options.Rest.Split(' ', 3);
        var tempo = options["tempo", 180];
        var eighths = Eighths(words[2]);
        var beats = Math.Ceiling(eighths / 2);
        var missing = beats * 2 - eighths;
        var rest = missing == 0 ? "" : words[2].Contains(':') ? FormattableString.Invariant($" r:{missing}") : ".";
        var wave = Orchestra.PlayOnce(Score.Parse(FormattableString.Invariant($"tempo {tempo}\nbeats {beats}\nchords\n  C\n{words[1]}\n  {words[2]}{rest}"))).Mono();
        return wave.Scaled(1 / wave.Peak);
    }

    private static double Eighths(string notes)
    {
        if (!notes.Contains(':'))
            return notes.Length;
        var (sum, length) = (0.0, 1.0);
        foreach (var note in notes.Split(' '))
        {
            if (note.Split(':') is [_, var given])
                length = double.Parse(given, CultureInfo.InvariantCulture);
            sum += length;
        }
        return sum;
    }

    private static Wave AtFullScale(float[] samples) => new Wave(samples) is { Peak: > 0 } wave ? wave.Scaled(1 / wave.Peak) : new(samples);

    /// <summary>How loud it is over its time: it rises within "attack" seconds, then dies away the faster the greater "decay" is; with 0 it stays and ends softly.</summary>
    private static Func<double, double> Envelope(Options options)
    {
        var (time, decay) = (options["time", 0.1], options["decay", 4]);
        var attack = options["attack", 0.004] / time;
        var release = decay == 0 ? 0.25 : 0.1;
        return done => Soft(done / attack) * Math.Exp(-decay * done) * Soft((1 - done) / release);

        static double Soft(double x) => x >= 1 ? 1 : 0.5 - 0.5 * Math.Cos(Math.PI * x);
    }
}
