namespace Wumbles.Workshop.Sound.Voice;

/// <summary>Turns the narrator's script into recordings, and into the captions that the game shows.</summary>
public static class VoiceCommand
{
    private const double Quality = 3;

    private static string Script => Path.Combine(Folders.Sources, "Voice", "lines.tsv");

    public static int Run()
    {
        var lines = VoiceLine.ReadAll(Script);
        var byKey = lines.ToDictionary(Key);
        using var narrator = new Narrator();
        new Ledger("voice").Update(Recipes(), (keys, done) => narrator.Speak([.. keys.Select(key => byKey[key])], (line, wave) =>
        {
            WaveFile.SaveOgg(wave, Folders.Ogg(Key(line)), Quality);
            done(Key(line));
        }));
        File.WriteAllLines(Path.Combine(Folders.Content, "voice", "lines.tsv"), lines.Select(line => $"{Key(line)}\t{line.Text}"));
        return 0;
    }

    /// <summary>All that the recording of each line depends on.</summary>
    public static Dictionary<string, string> Recipes() =>
        VoiceLine.ReadAll(Script).ToDictionary(Key, line => $"{line.Tone} {line.Spoken} {Narrator.Manner(line.Tone)} {Quality}");

    private static string Key(VoiceLine line) => "voice/" + line.Key;
}
