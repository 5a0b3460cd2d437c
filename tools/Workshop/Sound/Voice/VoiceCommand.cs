namespace Wumbles.Workshop.Sound.Voice;

/// <summary>Turns the script into recordings, and into the captions that the game shows.</summary>
public static class VoiceCommand
{
    private const double Quality = 3;
    private const string Captions = "lines.tsv";

    /// <summary>Few enough that others on the same machine can go on with their work.</summary>
    private const int Threads = 3;

    public static int Run(string[] args)
    {
        try
        {
            Record(args is ["--model", var folder] ? folder : null);
            return 0;
        }
        catch (InvalidDataException problem)
        {
            Console.Error.WriteLine(problem.Message);
            return 1;
        }
    }

    /// <summary>The recordings that a run would make or remove.</summary>
    public static IEnumerable<string> Outdated() => ReadFolders().SelectMany(folder => new Ledger(folder.Key).Outdated(Recipes(folder.Value)));

    private static void Record(string? model)
    {
        var folders = ReadFolders();
        var changed = Outdated().ToHashSet();
        var toSpeak = folders.Values.SelectMany(lines => lines).Where(line => changed.Contains(line.Key)).ToArray();
        // Whatever can go wrong goes wrong here, before a recording is touched.
        if (toSpeak.Length > 0 && !File.Exists(Path.Combine(model ?? "", "narrator.onnx")))
            throw new InvalidDataException($"{toSpeak.Length} lines are new or changed, such as {toSpeak[0].Key}. To speak them, name the folder of the voice model: -- voice --model FOLDER");
        using var narrator = toSpeak.Length > 0 ? new Narrator(model!) : null;
        foreach (var (_, line) in toSpeak)
            narrator!.Pronounce(line);

        foreach (var (folder, lines) in folders)
        {
            var ledger = new Ledger(folder);
            if (ledger.Outdated(Recipes(lines)).Any() || lines.Count == 0)
            {
                Console.Write($"{folder}: ");
                ledger.Update(Recipes(lines), (keys, done) => Parallel.ForEach(keys, new ParallelOptions { MaxDegreeOfParallelism = Threads }, key =>
                {
                    WaveFile.SaveOgg(narrator!.Speak(lines[key]), Folders.Ogg(key), Quality);
                    done(key);
                }));
            }
            WriteCaptions(folder, lines);
        }
    }

    /// <summary>
    /// The script by the folders of its recordings. Each has its own ledger and captions, so that games that come at the
    /// same time don't meet in one file. A folder that was made from lines long gone is there, too, without any.
    /// </summary>
    private static SortedDictionary<string, Dictionary<string, VoiceLine>> ReadFolders()
    {
        var folders = VoiceLine.ReadAll().GroupBy(line => FolderOf("voice/" + line.Key)).ToDictionary(lines => lines.Key, lines => lines.ToDictionary(line => "voice/" + line.Key));
        foreach (var folder in Directory.GetDirectories(Path.Combine(Folders.Content, "voice"), "*", SearchOption.AllDirectories).Where(folder => File.Exists(Path.Combine(folder, Captions))))
            folders.TryAdd(Path.GetRelativePath(Folders.Content, folder).Replace('\\', '/'), []);
        return new(folders, StringComparer.Ordinal);
    }

    private static string FolderOf(string key) => key[..key.LastIndexOf('/')];

    /// <summary>All that the recording of each line depends on. The model's own files are not looked at: most who build the game don't have them.</summary>
    private static Dictionary<string, string> Recipes(Dictionary<string, VoiceLine> lines) =>
        lines.ToDictionary(line => line.Key, line => $"{Narrator.Recipe(line.Value)} {Quality}");

    private static void WriteCaptions(string folder, Dictionary<string, VoiceLine> lines)
    {
        var file = Path.Combine(Folders.Content, folder, Captions);
        Project.MakeRoomFor(file);
        if (lines.Count > 0)
            File.WriteAllLines(file, lines.OrderBy(line => line.Key, StringComparer.Ordinal).Select(line => $"{Path.GetFileName(line.Key)}\t{line.Value.Text}"));
    }
}
