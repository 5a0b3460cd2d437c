using Wumbles.Workshop.Sound.Effects;

namespace Wumbles.Workshop.Sound;

/// <summary>Measures every recording in content/, and names those that a child would hear as faulty.</summary>
public static class CheckCommand
{
    private const double Clipping = 0.99, LongestSilence = 0.08;

    public static int Run()
    {
        var faults = 0;
        var loops = Recipe.ReadAll().Where(recipe => recipe.Loops).Select(recipe => Folders.Ogg("sounds/" + recipe.Key)).ToHashSet();
        foreach (var kind in new[] { "voice", "sounds", "music" })
        {
            var files = Directory.GetFiles(Path.Combine(Folders.Content, kind), "*.ogg", SearchOption.AllDirectories).Order(StringComparer.Ordinal).ToArray();
            var measures = files.AsParallel().AsOrdered().WithDegreeOfParallelism(3).Select(file => Measure.Of(file, kind == "music" || loops.Contains(file))).ToArray();
            foreach (var measure in measures)
            {
                var fault = measure.Peak > Clipping ? "clips" : measure.Silence > LongestSilence ? "starts late" : measure.Seam > 1 ? "jumps where it starts again" : null;
                faults += fault is null ? 0 : 1;
                if (fault is not null || kind != "voice")
                    Console.WriteLine($"{measure} {fault}");
            }
            Console.WriteLine($"{kind}: {files.Length} files, {files.Sum(file => new FileInfo(file).Length) / 1e6:0.0} MB, {measures.Sum(measure => measure.Seconds) / 60:0.0} minutes, {measures.Min(measure => measure.Loudness):0.0} to {measures.Max(measure => measure.Loudness):0.0} LUFS");
        }
        return faults == 0 ? 0 : 1;
    }

    /// <param name="Seam">The step from the last sample to the first, against the largest step nearby and one that nobody hears; above 1 it can click.</param>
    private sealed record Measure(string Name, double Seconds, double Peak, double Loudness, double Silence, double Seam)
    {
        public static Measure Of(string file, bool loops)
        {
            var wave = WaveFile.LoadOgg(file);
            var first = Enumerable.Range(0, wave.Length).FirstOrDefault(i => wave.Channels.Any(channel => Math.Abs(channel[i]) > 0.004));
            return new(Path.GetRelativePath(Folders.Content, file), wave.Seconds, wave.Peak, Sound.Loudness.Of(wave), loops ? 0 : (double)first / Wave.Rate, loops ? wave.Channels.Max(SeamOf) : 0);
        }

        private static double SeamOf(float[] samples)
        {
            const int near = 2000;
            var around = samples[^near..].Concat(samples[..near]).ToArray();
            var steps = around.Zip(around.Skip(1), (a, b) => Math.Abs(b - a)).ToArray();
            return steps[near - 1] / (steps.Where((_, i) => i != near - 1).Max() + 0.002);
        }

        public override string ToString() => $"{Name,-40} {Seconds,6:0.00} s  peak {Peak:0.00}  {Loudness,6:0.0} LUFS  silence {Silence:0.000}  seam {Seam:0.00}";
    }
}
