using System.Globalization;
using System.Runtime.InteropServices;
using Audio;

namespace Wumbles.Playground;

/// <summary>Records a game as a player would hear it, as fast as the computer can, and measures how well one understands it.</summary>
internal sealed class Listening
{
    private const int Rate = SoundMixer.SampleRate;
    private const int FramesInStep = Rate / Clock.StepsPerSecond;
    private const int TouchPause = 90; // steps: children are slower than robots
    private const float LongestGame = 240;
    private const float CutOff = 0.12f; // seconds that a line may lack at its end
    private const int Window = Rate / 20;

    private readonly Session session;
    private readonly SoundMixer mixer;
    private readonly float[] speechNow = new float[2 * FramesInStep];
    private readonly float[] othersNow = new float[2 * FramesInStep];
    private readonly List<float> speech = [];
    private readonly List<float> others = [];
    private readonly Dictionary<SoundSource, Line> open = [];
    private readonly List<Line> lines = [];

    private Listening(Session session) => (this.session, mixer) = (session, session.Get<SoundMixer>());

    private sealed record Line(SoundClip Clip, int Start)
    {
        public int End { get; set; }

        public float Pitch { get; init; } = 1;

        public bool IsCut => (End - Start) / (float)Rate < Clip.Length / Pitch - CutOff;

        public bool IsCovered { get; set; }
    }

    /// <param name="Loudness">Of all, in LUFS.</param>
    /// <param name="Loudest">Of the loudest 0.4 s.</param>
    /// <param name="Silence">Seconds, the longest without a voice.</param>
    internal sealed record Result(double Loudness, double Loudest, double LinesAMinute, int Lines, int Cut, int Covered, double Silence)
    {
        public override string ToString() => string.Create(CultureInfo.InvariantCulture,
            $"{Loudness:0.0} LUFS, loudest {Loudest:0.0}, {LinesAMinute:0} lines a minute, {Cut} of {Lines} cut off, {Covered} covered, up to {Silence:0} s without a voice");
    }

    public static int Run(Session session, Scenes scenes, string scene, Options options, string file)
    {
        var listening = new Listening(session);
        Console.WriteLine(listening.Hear(scenes, scene, options.Level, options.Idle));
        foreach (var line in listening.lines.Where(static line => line.IsCut || line.IsCovered))
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{line.Start / (float)Rate,6:0.0} s  {(line.IsCut ? "cut off" : "covered")}  {line.Clip.Name}"));
        listening.Save(file);
        Console.WriteLine(Path.GetFullPath(file));
        return 0;
    }

    public static Result Measure(Scenes scenes, string card, float? idle = null)
    {
        using var session = new Session();
        return new Listening(session).Hear(scenes, card, level: null, idle);
    }

    private Result Hear(Scenes scenes, string scene, int? level, float? idle)
    {
        mixer.Record(speechNow, othersNow, static _ => true); // it only decodes while somebody listens
        scenes.Open(session, scene, level);
        if (idle is { } seconds)
        {
            while (session.Clock.UnscaledNow < seconds)
                Step();
        }
        else
        {
            new Robot(session, session.Options.Seed, Step) { PauseSteps = TouchPause, TouchesToMistake = 6 }.Play(LongestGame);
        }
        return Judge();
    }

    private void Step()
    {
        session.Step();
        NoteLines();
        while (!mixer.IsReady)
            Thread.Sleep(1);
        mixer.Record(speechNow, othersNow, static group => group != null && IsSpeech(group));
        speech.AddRange(speechNow);
        others.AddRange(othersNow);
    }

    private static bool IsSpeech(SoundGroup group) => group.Name is nameof(AudioMixerGroupName.Narrator) or nameof(AudioMixerGroupName.VoiceOvers);

    private void NoteLines()
    {
        var now = speech.Count / 2;
        foreach (var source in mixer.Playing)
        {
            if (source.Group is { } group && IsSpeech(group) && (!open.TryGetValue(source, out var line) || line.Clip != source.Clip))
                lines.Add(open[source] = new(source.Clip!, now) { Pitch = source.Pitch });
        }
        foreach (var (source, line) in open)
        {
            if (source.IsPlaying && source.Clip == line.Clip)
                line.End = now;
            else
                open.Remove(source);
        }
    }

    private Result Judge()
    {
        var all = new float[2][];
        for (var side = 0; side < 2; side++)
            all[side] = [.. Enumerable.Range(0, speech.Count / 2).Select(i => speech[2 * i + side] + others[2 * i + side])];
        var loudest = double.NegativeInfinity;
        for (var start = 0; start + Rate * 4 / 10 < all[0].Length; start += Rate / 5)
            loudest = Math.Max(loudest, Loudness.Of([all[0].AsSpan(start, Rate * 4 / 10).ToArray(), all[1].AsSpan(start, Rate * 4 / 10).ToArray()], Rate));
        var (words, rest) = (Energy(speech), Energy(others));
        foreach (var line in lines)
            line.IsCovered = IsCovered(line, words, rest);
        return new(Loudness.Of(all, Rate), loudest, lines.Count * 60.0 * Rate / Math.Max(all[0].Length, 1), lines.Count,
            lines.Count(static line => line.IsCut), lines.Count(static line => line.IsCovered), LongestSilence());
    }

    private double LongestSilence()
    {
        var (longest, end) = (0, 0);
        foreach (var line in lines.OrderBy(static line => line.Start))
        {
            longest = Math.Max(longest, line.Start - end);
            end = Math.Max(end, line.End);
        }
        return Math.Max(longest, speech.Count / 2 - end) / (double)Rate;
    }

    /// <summary>For 40 % of the line or more, all else together is less than 3 dB below it where words live.</summary>
    private static bool IsCovered(Line line, double[] words, double[] rest)
    {
        var (said, covered) = (0, 0);
        var loudest = 0.0;
        for (var i = line.Start / Window; i <= line.End / Window && i < words.Length; i++)
            loudest = Math.Max(loudest, words[i]);
        for (var i = line.Start / Window; i <= line.End / Window && i < words.Length; i++)
        {
            if (words[i] < loudest / 100)
                continue; // a pause between two words
            said++;
            covered += rest[i] * 2 > words[i] ? 1 : 0;
        }
        return covered >= 0.4 * said && said > 0;
    }

    /// <summary>Of each twentieth of a second, from 800 to 5000 Hz.</summary>
    private static double[] Energy(List<float> samples)
    {
        var energy = new double[samples.Count / 2 / Window + 1];
        var (low, high) = (1 - Math.Exp(-Math.Tau * 800 / Rate), 1 - Math.Exp(-Math.Tau * 5000 / Rate));
        Span<double> below = stackalloc double[2], within = stackalloc double[2];
        for (var i = 0; i < samples.Count / 2; i++)
        {
            var sample = (samples[2 * i] + samples[2 * i + 1]) / 2.0;
            for (var pass = 0; pass < 2; pass++) // each filter twice: steeper
            {
                below[pass] += (sample - below[pass]) * low;
                sample -= below[pass];
                within[pass] += (sample - within[pass]) * high;
                sample = within[pass];
            }
            energy[i / Window] += sample * sample;
        }
        return energy;
    }

    private void Save(string file)
    {
        var samples = new short[speech.Count];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = (short)(Math.Clamp(speech[i] + others[i], -1, 1) * short.MaxValue);
        using var writer = new BinaryWriter(File.Create(file));
        writer.Write("RIFF"u8);
        writer.Write(36 + 2 * samples.Length);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)2);
        writer.Write(Rate);
        writer.Write(4 * Rate);
        writer.Write((short)4);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(2 * samples.Length);
        writer.Write(MemoryMarshal.AsBytes(samples.AsSpan()));
    }
}
