using Wumbles.Workshop;

namespace Wumbles.Game.Tests;

/// <summary>
/// What the narrator is asked to say in a visit. Many recordings are found by the name of a stage or a thing: with another name it
/// would fall silent, and nothing would tell. So asked-lines.tsv holds what each visit to a card asks for at its first level.
/// </summary>
internal sealed class AskedLines
{
    private static readonly Dictionary<string, string[]> known = File.ReadLines(Path.Combine(Project.Root, "tests/Game.Tests/asked-lines.tsv"))
        .Select(static line => line.Split('\t')).ToDictionary(static line => line[0], static line => line[1].Split(' '));

    private readonly SoundMixer mixer;
    private readonly HashSet<SoundClip> asked = [];
    private readonly HashSet<string> unrecorded = [];

    public AskedLines(Session session)
    {
        mixer = session.Get<SoundMixer>();
        Subscribe();
        session.SceneUnloaded += _ => Subscribe(); // each scene begins without listeners
    }

    /// <summary>Introductions are asked for by a number: which one it is can only be heard.</summary>
    public void Listen()
    {
        foreach (var source in mixer.Playing)
            Note(source.Clip);
    }

    public IEnumerable<string> MissingIn(ActivityName card, int level)
    {
        var lines = asked.Select(static clip => clip.Name).Where(static name => name.StartsWith("voice/Activities/", StringComparison.Ordinal))
            .Select(static name => name[(name.LastIndexOf('/') + 1)..].Split('-')[0]);
        return level > 1 ? unrecorded : unrecorded.Concat(known.GetValueOrDefault(card.ToString(), []).Except(lines));
    }

    private void Subscribe()
    {
        NarrationRequests.OnNarrationRequest += (clip, _, _) => Note(clip);
        NarrationRequests.OnDelayedNarrationRequest += (clip, _, _, _) => Note(clip);
    }

    private void Note(SoundClip? clip)
    {
        if (clip is { IsMissing: false })
            asked.Add(clip);
        else
            unrecorded.Add($"{clip?.Name ?? "A line"} isn't recorded:\n{Callers()}");
    }

    private static string Callers() => string.Join('\n', Environment.StackTrace.Split('\n').Where(static line => line.Contains("/src/Game/", StringComparison.Ordinal)).Take(8));
}
