namespace Wumbles.Workshop.Sound.Voice;

/// <summary>Turns the narrator's script into recordings, and into the captions that the game shows.</summary>
public static class VoiceCommand
{
    private const double Quality = 3;

    public static int Run()
    {
        var lines = VoiceLine.ReadAll(Path.Combine(Folders.Sources, "Voice", "lines.tsv")).ToDictionary(line => "voice/" + line.Key);
        var recipes = lines.ToDictionary(line => line.Key, line => $"{line.Value.Tone} {line.Value.Spoken} {Narrator.Manner(line.Value.Tone)} {Quality}");
        using var narrator = new Narrator();
        new Ledger("voice").Update(recipes, (keys, done) => narrator.Speak([.. keys.Select(key => lines[key])], (line, wave) =>
        {
            WaveFile.SaveOgg(wave, Folders.Ogg("voice/" + line.Key), Quality);
            done("voice/" + line.Key);
        }));
        File.WriteAllLines(Path.Combine(Folders.Content, "voice", "lines.tsv"), lines.Select(line => $"{line.Key}\t{line.Value.Text}"));
        return 0;
    }
}
