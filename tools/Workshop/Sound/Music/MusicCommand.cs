namespace Wumbles.Workshop.Sound.Music;

/// <summary>Plays all scores and keeps them as loops without a gap.</summary>
public static class MusicCommand
{
    /// <summary>Music stays behind the narrator.</summary>
    private const double MusicLoudness = -23, Quality = 2.5;

    public static int Run()
    {
        var scores = Recipes();
        new Ledger("music").Update(scores, (keys, done) => Parallel.ForEach(keys, new ParallelOptions { MaxDegreeOfParallelism = 3 }, key =>
        {
            var loop = Orchestra.PlayLoop(Score.Parse(scores[key])).AtLoudness(MusicLoudness, loops: true);
            WaveFile.SaveOgg(loop, Folders.Ogg(key), Quality);
            Console.WriteLine($"{key}: {loop.Seconds:0.0} s");
            done(key);
        }));
        return 0;
    }

    public static Dictionary<string, string> Recipes() => Directory.GetFiles(Path.Combine(Folders.Sources, "Music", "Scores"), "*.txt")
        .ToDictionary(file => "music/" + Path.GetFileNameWithoutExtension(file), File.ReadAllText);
}
