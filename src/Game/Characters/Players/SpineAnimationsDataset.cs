namespace Wumbles.Characters;

/// <summary>The animations of one kind of character, in mixes whose entries can stand in for each other.</summary>
public abstract class SpineAnimationsDataset<TAnimationsMixType, TAnimationName>
    where TAnimationsMixType : struct, Enum
    where TAnimationName : struct, Enum
{
    private readonly Dictionary<TAnimationsMixType, IReadOnlyList<SpineAnimationData<TAnimationName>>> groupedAnimations = [];

    public readonly record struct SpineAnimationsData(TAnimationsMixType AnimationsMixType, IReadOnlyList<SpineAnimationData<TAnimationName>> AnimationsData);

    public IReadOnlyList<SpineAnimationsData> AnimationsData { get; init; } = [];

    /// <summary>Entries that play the clips of their own names.</summary>
    protected static SpineAnimationsData Mixed(TAnimationsMixType mix, params TAnimationName[] names) => Mixed(mix, SpineAnimationTrack.Main, names);

    protected static SpineAnimationsData Mixed(TAnimationsMixType mix, SpineAnimationTrack track, params TAnimationName[] names) =>
        new(mix, [.. names.Select(name => new SpineAnimationData<TAnimationName>(name, name.ToString(), track))]);

    /// <summary>The same with a sound each, from content/sounds/characters.</summary>
    protected static SpineAnimationsData Heard(TAnimationsMixType mix, params (TAnimationName Name, string Sound)[] entries) =>
        new(mix, [.. entries.Select(entry => new SpineAnimationData<TAnimationName>(entry.Name, entry.Name.ToString(), AnimationSound: "sounds/characters/" + entry.Sound))]);

    /// <summary>All entries by name. Of a name in several mixes the first one counts.</summary>
    public Dictionary<TAnimationName, SpineAnimationData<TAnimationName>> GetSeparateAnimationsData()
    {
        var table = new Dictionary<TAnimationName, SpineAnimationData<TAnimationName>>();
        foreach (var mix in AnimationsData)
        {
            foreach (var entry in mix.AnimationsData)
                table.TryAdd(entry.AnimationName, entry);
        }
        return table;
    }

    public SpineAnimationData<TAnimationName> GetRandomAnimationFromMix(TAnimationsMixType mix, Random random)
    {
        if (!groupedAnimations.TryGetValue(mix, out var entries))
        {
            foreach (var candidate in AnimationsData)
            {
                if (!EqualityComparer<TAnimationsMixType>.Default.Equals(candidate.AnimationsMixType, mix))
                    continue;
                groupedAnimations[mix] = entries = candidate.AnimationsData;
                break;
            }
        }
        if (entries != null)
            return GetRandomWeightedAnimation(entries, random);
        Log.Error($"No animations mix found for {mix}");
        return default;
    }

    /// <summary>Weights count one more than they say, so an entry without a weight is picked, too.</summary>
    public static SpineAnimationData<TAnimationName> GetRandomWeightedAnimation(IReadOnlyList<SpineAnimationData<TAnimationName>> entries, Random random)
    {
        if (entries.Count == 0)
            return default;
        var total = 0;
        for (var i = 0; i < entries.Count; i++)
            total += entries[i].AnimationWeight + 1;
        var draw = random.Range(0f, total);
        var sum = 0;
        for (var i = 0; i < entries.Count; i++)
        {
            sum += entries[i].AnimationWeight + 1;
            if (draw <= sum)
                return entries[i];
        }
        return entries[0];
    }
}
