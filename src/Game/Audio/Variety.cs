namespace Audio;

/// <summary>Picks one of several recordings of a line by chance, but not the one that was heard the last time.</summary>
public sealed class Variety
{
    private readonly Dictionary<SoundClip, SoundClip> latest = []; // by the first recording of the line

    public SoundClip? Pick(IReadOnlyList<SoundClip> ways)
    {
        if (ways.Count == 0)
            return null;
        var i = Session.Current.Random.Next(ways.Count);
        if (ways.Count > 1 && latest.GetValueOrDefault(ways[0]) == ways[i])
            i = (i + 1) % ways.Count;
        return latest[ways[0]] = ways[i];
    }
}
