namespace Wumbles.Workshop.Sound.Voice;

/// <summary>One row of the script.</summary>
/// <param name="Key">Where the recording lies below content/voice/.</param>
/// <param name="Text">What a person would read out; also the caption.</param>
/// <param name="Tone">How it is said.</param>
/// <param name="Speaker">Who says it.</param>
/// <param name="Phonemes">How it is pronounced, where the text would mislead; else empty.</param>
public sealed record VoiceLine(string Key, string Text, Tone Tone, Speaker Speaker = Speaker.Narrator, string Phonemes = "")
{
    private static string Folder => Path.Combine(Folders.Sources, "Voice", "Lines");

    /// <summary>Reads the whole script: tab-separated rows, with empty ones and "#" remarks between them.</summary>
    public static IReadOnlyList<VoiceLine> ReadAll()
    {
        var rows = Directory.GetFiles(Folder, "*.tsv").Order(StringComparer.Ordinal)
            .SelectMany(file => File.ReadLines(file).Where(row => row.Length > 0 && row[0] != '#').Select(row => (File: Path.GetFileName(file), Line: Parse(row))))
            .ToArray();
        var twice = rows.GroupBy(row => row.Line.Key).FirstOrDefault(group => group.Count() > 1);
        return twice is null
            ? [.. rows.Select(row => row.Line)]
            : throw new InvalidDataException($"The line '{twice.Key}' stands in {string.Join(" and in ", twice.Select(row => row.File))}: keep one.");
    }

    public static VoiceLine Parse(string row)
    {
        var cells = row.Split('\t');
        var manner = cells.Length is 3 or 4 ? cells[2].Split(' ') : [];
        var speaker = Speaker.Narrator;
        if (manner.Length is not (1 or 2) || !Enum.TryParse<Tone>(manner[0], out var tone) || (manner.Length == 2 && !Enum.TryParse(manner[1], out speaker)))
            throw new InvalidDataException($"'{row}' is no line: write key, text, tone ({string.Join(", ", Enum.GetNames<Tone>())}) and, where the text misleads, its phonemes, with tabs between. After the tone may stand {string.Join(", ", Enum.GetNames<Speaker>())}.");
        return new(cells[0], cells[1], tone, speaker, cells.Length > 3 ? cells[3] : "");
    }
}
