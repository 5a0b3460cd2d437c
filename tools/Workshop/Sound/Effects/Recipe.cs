namespace Wumbles.Workshop.Sound.Effects;

/// <summary>A sound as text: its key and options on the first line, and a layer on each indented one.</summary>
public sealed record Recipe(string Key, string Text)
{
    private const double EffectLoudness = -21;

    public bool Loops => new Options(Text.Split('\n')[0])["loop", 0] > 0;

    public static IReadOnlyList<Recipe> ReadAll()
    {
        var files = Directory.GetFiles(Path.Combine(Folders.Sources, "Effects", "Recipes"), "*.txt").Order(StringComparer.Ordinal);
        var recipes = new List<Recipe>();
        foreach (var line in files.SelectMany(File.ReadLines).Select(line => line.Split(';')[0].TrimEnd()).Where(line => line.Length > 0))
        {
            if (line[0] == ' ')
                recipes[^1] = recipes[^1] with { Text = $"{recipes[^1].Text}\n{line.Trim()}" };
            else
                recipes.Add(new(line.Split(' ')[0], line));
        }
        return recipes;
    }

    public Wave Make()
    {
        var lines = Text.Split('\n');
        var sound = new Options(lines[0]);
        var (loop, loudness) = (sound["loop", 0], sound["loud", EffectLoudness]);
        sound.ExpectAllRead();
        var chance = new Random(Key.Length);

        var layers = lines[1..].SelectMany(line => Layers(line, chance)).ToArray();
        var mix = Wave.Silence(loop > 0 ? loop : layers.Max(layer => layer.At + layer.Wave.Seconds) + 0.01);
        foreach (var (wave, at, gain) in layers)
        {
            if (loop > 0)
                mix.MixAround(wave, at, gain);
            else
                mix.Mix(wave, at, gain);
        }
        return loop > 0 ? mix.AtLoudness(loudness, loops: true) : mix.Trimmed(quietest: 0.003, before: 0.002).AtLoudness(loudness);
    }

    /// <summary>A layer can be repeated, each time a little later and higher, and more or less by chance.</summary>
    private static IEnumerable<(Wave Wave, double At, double Gain)> Layers(string line, Random chance)
    {
        var options = new Options(line);
        var (at, gain, fade) = (options["at", 0], Math.Pow(10, options["level", 0] / 20), Math.Pow(10, options["fade", 0] / 20));
        var (times, every, climb, scatter) = ((int)options["times", 1], options["every", 0.1], options["climb", 0], options["scatter", 0]);
        var uneven = options["uneven", 0];
        for (var time = 0; time < times; time++)
        {
            var (later, higher) = (scatter * every * chance.NextDouble(), scatter * 4 * (chance.NextDouble() - 0.5));
            var softer = uneven > 0 ? Math.Pow(10, -uneven * chance.NextDouble() / 20) : 1;
            yield return (Layer.Make(options.Rest.Split(' ')[0], options, chance, climb * time + higher), at + time * every + later, gain * softer * Math.Pow(fade, time));
        }
        options.ExpectAllRead();
    }
}
