using System.Text;

namespace Wumbles.Engine;

/// <summary>All clips of the content folder by their keys.</summary>
internal sealed class SoundLibrary
{
    private readonly Session session = Session.Current;
    private readonly Dictionary<string, SoundClip?> clips = [];
    private readonly Dictionary<string, string[]> folders = [];
    private readonly Dictionary<string, HashSet<string>> files = [];
    private Dictionary<string, string>? lines;

    public IEnumerable<SoundClip> Opened => clips.Values.OfType<SoundClip>();

    public SoundClip Get(string key)
    {
        if (Find(key) is { } clip)
            return clip;
        session.LogBook.Write(new(LogType.Warning, $"There is no sound '{key}' in {session.Options.ContentFolder}; a pause stands in for it."));
        return (clips[key] = Pause(key))!;
    }

    public SoundClip? Find(string key)
    {
        if (clips.TryGetValue(key, out var known))
            return known;
        var path = Path.Combine(session.Options.ContentFolder, key + ".ogg");
        return clips[key] = IsThere(path) ? Open(key, path) : null;
    }

    // Every activity asks for dozens of lines that it may have: one look at the folder answers them all.
    private bool IsThere(string path)
    {
        var folder = Path.GetDirectoryName(path)!;
        if (!files.TryGetValue(folder, out var names))
            files[folder] = names = Directory.Exists(folder) ? [.. Directory.EnumerateFiles(folder, "*.ogg")] : [];
        return names.Contains(path);
    }

    public IReadOnlyList<SoundClip> Recordings(string key)
    {
        var result = new List<SoundClip>();
        for (var number = 0; number < 3 || result.Count >= number - 1; number++)
        {
            var name = number == 0 ? key : $"{key}-{number}";
            if (Find(name) is { } clip)
                result.Add(clip);
            else if (HasLine(name))
                result.Add(Get(name));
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

    private SoundClip Open(string key, string path)
    {
        void Complain(string why) => session.LogBook.Write(new(LogType.Error, $"The sound {path} can't be played: {why}."));
        try
        {
            return new(key, path, OggFile.Read(path), Complain) { Text = TextOf(key) };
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

    private string TextOf(string key)
    {
        if (!key.StartsWith("voice/", StringComparison.Ordinal))
            return "";
        return Lines.TryGetValue(key, out var text) ? text : Spaced(key[(key.LastIndexOf('/') + 1)..]);
    }

    private bool HasLine(string key) => Lines.ContainsKey(key);

    private Dictionary<string, string> Lines => lines ??= ReadLines(Path.Combine(session.Options.ContentFolder, "voice", "lines.tsv"));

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
