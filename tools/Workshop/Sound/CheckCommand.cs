using Wumbles.Workshop.Sound.Effects;

namespace Wumbles.Workshop.Sound;

/// <summary>Measures every recording in content/, and names those that a child would hear as faulty.</summary>
public static class CheckCommand
{
    private const double Clipping = 0.99, LongestSilence = 0.08;

    /// <summary>Of what is said. Pieces of a sentence follow each other with no other pause than their own.</summary>
    private const double ShortestWord = 0.12, LongestRest = 0.12, Loudness = -17, LoudnessApart = 1.5;

    public static int Run()
    {
        var all = All();
        foreach (var kind in all.GroupBy(recording => recording.Key.Split('/')[0]))
        {
            foreach (var recording in kind.Where(recording => kind.Key != "voice" || Fault(recording) is not null))
                Console.WriteLine($"{recording} {Fault(recording)}");
            Console.WriteLine($"{kind.Key}: {kind.Count()} files, {kind.Sum(recording => new FileInfo(Folders.Ogg(recording.Key)).Length) / 1e6:0.0} MB, {kind.Sum(recording => recording.Seconds) / 60:0.0} minutes");
        }
        return all.Any(recording => Fault(recording) is not null) ? 1 : 0;
    }

    public static IEnumerable<string> Faulty() => All().Where(recording => Fault(recording) is not null).Select(recording => $"{recording.Key} {Fault(recording)}");

    private static Recording[] All()
    {
        var loops = Recipe.ReadAll().Where(recipe => recipe.Loops).Select(recipe => "sounds/" + recipe.Key).ToHashSet();
        return [.. Directory.GetFiles(Folders.Content, "*.ogg", SearchOption.AllDirectories)
            .Select(file => Path.ChangeExtension(Path.GetRelativePath(Folders.Content, file), null).Replace('\\', '/'))
            .Order(StringComparer.Ordinal)
            .AsParallel().AsOrdered().WithDegreeOfParallelism(3)
            .Select(key => Recording.Measure(key, loops: key.StartsWith("music/", StringComparison.Ordinal) || loops.Contains(key)))];
    }

    private static string? Fault(Recording recording) => recording switch
    {
        { Peak: > Clipping } => "clips",
        { Silence: > LongestSilence } => "starts late",
        { Seam: > 1 } => "clicks where it starts again",
        { IsSpoken: true, Seconds: < ShortestWord } => "is cut short",
        { IsSpoken: true, Rest: > LongestRest } => "ends late",
        { IsSpoken: true } when Math.Abs(recording.Loudness - Loudness) > LoudnessApart => "is not as loud as the other lines",
        _ => null,
    };
}
