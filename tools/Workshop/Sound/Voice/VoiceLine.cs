namespace Wumbles.Workshop.Sound.Voice;

/// <summary>One row of the narrator's script.</summary>
/// <param name="Key">Where the recording lies below content/voice/.</param>
/// <param name="Text">What a person would read out; also the caption.</param>
/// <param name="Tone">How it is said.</param>
/// <param name="Spoken">What the synthesiser gets where the text would mislead it. Phones in brackets, each with its length: "[b 70 ax 90]".</param>
public sealed record VoiceLine(string Key, string Text, Tone Tone, string Spoken)
{
    /// <summary>Reads the script: tab-separated rows, with empty ones and "#" remarks between them.</summary>
    public static IReadOnlyList<VoiceLine> ReadAll(string file)
    {
        var lines = File.ReadLines(file).Where(row => row.Length > 0 && row[0] != '#').Select(Read).ToArray();
        var twice = lines.GroupBy(line => line.Key).FirstOrDefault(group => group.Count() > 1);
        return twice is null ? lines : throw new InvalidDataException($"{file} has the line '{twice.Key}' more than once.");
    }

    private static VoiceLine Read(string row)
    {
        var cells = row.Split('\t');
        if (cells.Length is < 3 or > 4 || !Enum.TryParse<Tone>(cells[2], out var tone))
            throw new InvalidDataException($"'{row}' is no line: write key, text, tone ({string.Join(", ", Enum.GetNames<Tone>())}) and what is spoken instead, with tabs between.");
        return new(cells[0], cells[1], tone, cells.Length > 3 ? cells[3] : cells[1]);
    }
}
