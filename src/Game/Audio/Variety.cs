namespace Audio;

/// <summary>
/// Remembers what was heard since the game was opened, whichever card it was: recordings of the same take turns, and what needn't be
/// said again rests for a while.
/// </summary>
public sealed class Variety
{
    private const double EveningSeconds = 30 * 60;
    private const float RestSeconds = 10 * 60;

    private sealed class Memory
    {
        public double HeardAt = double.NegativeInfinity;
        public int Asked; // the how many-th question; what is asked for while somebody speaks isn't heard
        public double RestsUntil;

        public (double, int) Order => (HeardAt, Asked);
    }

    private readonly Dictionary<SoundClip, Memory> memories = [];
    private readonly Random random = new(Session.Current.Options.Seed); // that a sound is heard must not change the game
    private int questions;

    private static double Now => Session.Current.Clock.UnscaledNow;

    /// <summary>Of several recordings the one that was heard longest ago. Chance decides between new ones.</summary>
    public SoundClip? Pick(IReadOnlyList<SoundClip> ways)
    {
        if (ways.Count == 0)
            return null;
        var first = Session.Current.Random.Next(ways.Count);
        var chosen = ways[first];
        for (var i = 1; i < ways.Count; i++)
        {
            var way = ways[(first + i) % ways.Count];
            if (Of(way).Order.CompareTo(Of(chosen).Order) < 0)
                chosen = way;
        }
        Of(chosen).Asked = ++questions;
        return chosen;
    }

    /// <summary>For a remark by the way. None while all its recordings are still in everybody's ears.</summary>
    public SoundClip? PickRested(IReadOnlyList<SoundClip> ways) => Pick([.. ways.Where(way => Of(way).RestsUntil <= Now)]);

    /// <summary>Somebody who has heard this tonight needs no more than a word.</summary>
    public bool IsKnown(IReadOnlyList<SoundClip> ways) => ways.Any(way => Now - Of(way).HeardAt < EveningSeconds);

    public void Note(SoundClip heard)
    {
        var memory = Of(heard);
        memory.HeardAt = Now;
        memory.RestsUntil = Now + random.Range(0.4f, 1.6f) * RestSeconds; // or all would be back in the same game
    }

    private Memory Of(SoundClip clip) => memories.TryGetValue(clip, out var memory) ? memory : memories[clip] = new();
}
