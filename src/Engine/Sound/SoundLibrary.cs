using System.Text;

namespace Wumbles.Engine;

/// <summary>All clips of the content folder by their keys.</summary>
internal sealed class SoundLibrary
{
    private readonly Session session = Session.Current;
    private readonly SoundFiles sounds = new(Session.Current.Options.ContentFolder);
    private readonly Dictionary<string, SoundClip> clips = [];
    private readonly Dictionary<string, string[]> folders = [];
    private readonly Dictionary<string, HashSet<string>> files = [];
    private readonly Dictionary<string, Dictionary<string, string>> captions = [];

    public IEnumerable<SoundClip> Opened => clips.Values;

    public SoundClip Get(string key) => Find(key) ?? Missing(key);

    /// <summary>A line that was recorded several times is said another way each time.</summary>
    public SoundClip? Find(string key)
    {
        if (!IsSpoken(key))
            return Load(key);
        var ways = Recordings(key);
        return ways.Count switch
        {
            0 => null,
            1 => ways[0],
            _ => session.Random.Pick(ways),
        };
    }

    public IReadOnlyList<SoundClip> Recordings(string key)
    {
        var result = new List<SoundClip>();
        for (var number = 0; number < 3 || result.Count >= number - 1; number++)
        {
            var name = number == 0 ? key : $"{key}-{number}";
            if (Load(name) is { } clip)
                result.Add(clip);
            else if (Caption(name) != null)
                result.Add(Missing(name));
        }
        return result;
    }

    public IReadOnlyList<string> KeysBelow(string folder)
    {
        if (folders.TryGetValue(folder, out var keys))
            return keys;
        var root = session.Options.ContentFolder;
        var path = Path.Combine(root, folder);
        keys = Directory.Exists(path)
            ? [.. Directory.EnumerateFiles(path, "*.ogg", SearchOption.AllDirectories)
                .Select(file => Path.ChangeExtension(Path.GetRelativePath(root, file), null).Replace('\\', '/'))
                .Order(StringComparer.Ordinal)]
            : [];
        return folders[folder] = keys;
    }

    private SoundClip? Load(string key)
    {
        if (clips.TryGetValue(key, out var known))
            return known;
        return IsThere(PathOf(key)) ? clips[key] = Open(key) : null;
    }

    private string PathOf(string key) => Path.Combine(session.Options.ContentFolder, key + ".ogg");

    // Every activity asks for dozens of lines that it may have: one look at the folder answers them all.
    private bool IsThere(string path)
    {
        var folder = Path.GetDirectoryName(path)!;
        if (!files.TryGetValue(folder, out var names))
            files[folder] = names = Directory.Exists(folder) ? [.. Directory.EnumerateFiles(folder, "*.ogg").Select(static file => Path.GetFileName(file))] : [];
        return names.Contains(Path.GetFileName(path));
    }

    private SoundClip Missing(string key)
    {
        session.LogBook.Write(new(LogType.Warning, $"There is no sound '{key}' in {session.Options.ContentFolder}; a pause stands in for it."));
        return clips[key] = Pause(key);
    }

    private SoundClip Open(string key)
    {
        void Complain(string why) => session.LogBook.Write(new(LogType.Error, $"The sound {PathOf(key)} can't be played: {why}."));
        try
        {
            using var file = sounds.Open(PathOf(key));
            return new(key, () => sounds.Open(PathOf(key)), OggFile.Read(file), Complain) { Text = TextOf(key) };
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Complain(exception.Message);
            return Pause(key);
        }
    }

    // Games wait for the end of a line, so a missing one lasts about as long as it would take to say it.
    private SoundClip Pause(string key)
    {
        var text = TextOf(key);
        var seconds = text.Length > 0 ? 0.5f + text.Length * 0.065f
            : key.StartsWith("music/", StringComparison.Ordinal) ? 30
            : 0.5f;
        return SoundClip.Missing(key, text, seconds);
    }

    private static bool IsSpoken(string key) => key.StartsWith("voice/", StringComparison.Ordinal);

    private string TextOf(string key) => IsSpoken(key) ? Caption(key) ?? Spaced(key[(key.LastIndexOf('/') + 1)..]) : "";

    /// <summary>What a line says, from the table that lies beside its recordings.</summary>
    private string? Caption(string key)
    {
        if (!IsSpoken(key))
            return null;
        var end = key.LastIndexOf('/');
        var folder = key[..end];
        if (!captions.TryGetValue(folder, out var lines))
            captions[folder] = lines = ReadLines(Path.Combine(session.Options.ContentFolder, folder, "lines.tsv"));
        return lines.GetValueOrDefault(key[(end + 1)..]);
    }

    private static Dictionary<string, string> ReadLines(string path)
    {
        var result = new Dictionary<string, string>();
        if (!File.Exists(path))
            return result;
        foreach (var line in File.ReadLines(path))
        {
            var tab = line.IndexOf('\t', StringComparison.Ordinal);
            if (tab > 0)
                result[line[..tab].Trim()] = line[(tab + 1)..].Trim();
        }
        return result;
    }

    // "IceCream" reads as "Ice cream".
    private static string Spaced(string name)
    {
        var text = new StringBuilder();
        foreach (var letter in name)
        {
            if (char.IsUpper(letter) && text.Length > 0)
                text.Append(' ').Append(char.ToLowerInvariant(letter));
            else
                text.Append(letter);
        }
        return text.ToString();
    }
}
