namespace Audio;

/// <summary>
/// Words by the values of an enumeration. Without a list of its own it takes the recordings from the folder that is
/// named like the dataset: "voice/NumberSingle/Seven", further ones "Seven-2", the word for several "Seven-plural".
/// </summary>
/// <param name="kind">What the log calls a word; empty where a missing one is no mistake.</param>
public abstract class VoiceOversDataset<TName, TData>(string kind) : AbstractVoiceOversDataset
    where TName : struct, Enum
    where TData : BaseVoiceOverData<TName>, new()
{
    private readonly Dictionary<TName, TData?> mappedVoiceOversData = [];
    private readonly bool isListed;

    public IReadOnlyList<TData> VoiceOversData
    {
        get => [.. mappedVoiceOversData.Values.OfType<TData>()];
        init
        {
            isListed = true;
            mappedVoiceOversData = GetMappedVoiceOversData(value);
        }
    }

    /// <summary>Below the folder of voices.</summary>
    private string Folder => GetType().Name.Replace("VoiceOversDataset", "", StringComparison.Ordinal).Replace("VoiceOverDataset", "", StringComparison.Ordinal);

    public override BaseVoiceOverData<T>? TryGetVoiceOverData<T>(T voiceOverName)
    {
        if (voiceOverName is TName name)
            return (BaseVoiceOverData<T>?)(object?)Find(name);
        Log.Error($"Expected voiceOver name to be of type {typeof(TName).Name}, but got: {typeof(T).FullName}");
        return null;
    }

    protected TData? Find(TName name)
    {
        if (!mappedVoiceOversData.TryGetValue(name, out var data) && !isListed)
            mappedVoiceOversData[name] = data = Collect(name);
        if (data == null && kind.Length > 0)
            Log.Error($"No voiceOver data found for {kind}: {name}");
        return data;
    }

    private static Dictionary<TName, TData?> GetMappedVoiceOversData(IReadOnlyList<TData> list) => FirstOf.Each(list, data => data.VoiceOverName, TData? (data) => data);

    private TData? Collect(TName name)
    {
        if (!Enum.IsDefined(name) || name.ToString() == "None")
            return null;
        var key = $"voice/{Folder}/{name}";
        var clips = SoundClip.Recordings(key);
        // A word that nobody has recorded yet is a pause with its text, so that the game goes on.
        var data = new TData { VoiceOverName = name, VoiceOverClips = clips.Count > 0 ? clips : [SoundClip.Get(key)] };
        if (data is PluralVoiceOverData<TName> plural)
        {
            var several = SoundClip.Recordings(key + "-plural");
            plural.PluralVoiceOverClips = several.Count > 0 ? several : data.VoiceOverClips;
        }
        if (data is CombinedVoiceOverData<TName> combined)
            combined.ColorName = ColorIn(name.ToString());
        return data;
    }

    private static ColorName ColorIn(string name) =>
        Enum.GetValues<ColorName>().FirstOrDefault(color => color != ColorName.None && name.Contains(color.ToString(), StringComparison.Ordinal), ColorName.None);
}
