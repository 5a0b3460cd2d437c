using System.Globalization;

namespace Wumbles.Workshop.Sound.Music;

/// <summary>
/// A piece of music, read from a text that the sound workshop's README.md explains: chords, written-out melodies, and patterns
/// that follow the chords.
/// </summary>
public sealed class Score
{
    private readonly Random hand = new(1);
    private readonly List<Chord[]> bars = [];
    private int beats = 4;
    private double swing;

    public double Tempo { get; private set; } = 100;
    public List<Part> Parts { get; } = [];
    public double Beats => bars.Count * beats;
    public double Seconds => Beats * 60 / Tempo;

    private int StepsInBar => beats * 2;

    public static Score Parse(string text)
    {
        var score = new Score();
        var header = Array.Empty<string>();
        var body = new List<string>();
        foreach (var raw in text.Split('\n').Append("end"))
        {
            var line = raw.Split(';')[0].TrimEnd();
            if (line.Length == 0)
                continue;
            if (line[0] == ' ')
            {
                body.Add(line.Trim().Trim('|').Trim());
                continue;
            }
            if (header.Length > 0)
                score.Read(header, [.. string.Join('|', body).Split('|', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)]);
            header = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            body.Clear();
        }
        return score;
    }

    private void Read(string[] header, string[] content)
    {
        switch (header[0])
        {
            case "tempo":
                Tempo = Number(header[1]);
                break;
            case "beats":
                beats = (int)Number(header[1]);
                break;
            case "swing":
                swing = Number(header[1]);
                break;
            case "chords":
                bars.AddRange(content.Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Chord.Parse).ToArray()));
                break;
            default:
                Parts.Add(ReadPart(header, content));
                break;
        }
    }

    private Part ReadPart(string[] header, string[] content)
    {
        var options = header.Skip(1).Select(option => option.Split('=')).ToDictionary(option => option[0], option => option[1]);
        var level = Number(options.GetValueOrDefault("level", "0"));
        var pan = (int)Number(options.GetValueOrDefault("pan", "64"));
        var lowest = Pitch.Parse(options.GetValueOrDefault("from", "c4"));
        var played = options.TryGetValue("bars", out var range) ? range.Split('-').Select(bar => (int)Number(bar)).ToArray() : [1, bars.Count];
        var isDrum = Instrument.Drums.TryGetValue(header[0], out var drum);
        if (!isDrum && !Instrument.Programs.ContainsKey(header[0]))
            throw new FormatException($"There is no instrument '{header[0]}', only {string.Join(", ", Instrument.Programs.Keys.Concat(Instrument.Drums.Keys))}.");

        var notes = new List<Note>();
        for (var bar = played[0] - 1; bar < played[^1]; bar++)
        {
            var written = content[(bar - played[0] + 1) % content.Length];
            var start = bar * beats;
            if (isDrum)
                notes.AddRange(Drum(written, start, drum));
            else if (written.Contains(':'))
                notes.AddRange(Melody(written, start, bar + 1));
            else
                notes.AddRange(Pattern(written, start, bars[bar], lowest));
        }
        return new(isDrum ? null : Instrument.Programs[header[0]], level, pan, notes);
    }

    /// <summary>"e5:2 r:1 c5+e5:1": notes with their lengths in eighths; a length holds until the next one.</summary>
    private IEnumerable<Note> Melody(string written, double start, int bar)
    {
        var (at, length) = (0.0, 1.0);
        foreach (var token in written.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = token.Split(':');
            if (parts.Length > 1)
                length = Number(parts[1]);
            if (parts[0] != "r")
            {
                foreach (var pitch in parts[0].Split('+'))
                    yield return Played(start, at, length * 0.94, Pitch.Parse(pitch), at % StepsInBar == 0 ? 92 : at % 2 == 0 ? 84 : 76);
            }
            at += length;
        }
        if (at != StepsInBar)
            throw new FormatException($"Bar {bar} has {at} eighths, not {StepsInBar}: {written}");
    }

    /// <summary>One sign for each step of the bar: "1" to "9" a note of the chord, "R", "T", "F" and "O" one of the bass, "D" and "U" a strum, "-" holds, "." rests.</summary>
    private IEnumerable<Note> Pattern(string written, double start, Chord[] chords, int lowest)
    {
        var signs = written.Replace(" ", "");
        var step = (double)StepsInBar / signs.Length;
        for (var i = 0; i < signs.Length; i++)
        {
            if (signs[i] is '.' or '-')
                continue;
            var held = signs.Skip(i + 1).TakeWhile(sign => sign == '-').Count() + 1;
            var chord = chords[i * chords.Length / signs.Length];
            var (at, length) = (i * step, held * step * 0.9);
            var strength = i == 0 ? 82 : i % 2 == 0 ? 74 : 66;
            switch (signs[i])
            {
                case >= '1' and <= '9':
                    yield return Played(start, at, length, chord.Tone(signs[i] - '1', lowest), strength);
                    break;
                case 'D' or 'U':
                    for (var finger = 0; finger < 4; finger++)
                    {
                        var order = signs[i] == 'D' ? finger : 3 - finger;
                        yield return Played(start, at + order * 0.035 * Tempo / 60, length, chord.Tone(finger, lowest), strength - (signs[i] == 'U' ? 14 : 4) - 2 * order);
                    }
                    break;
                default:
                    yield return Played(start, at, length, chord.BassTone(signs[i], lowest), strength + 8);
                    break;
            }
        }
    }

    /// <summary>"X" is a strong beat, "x" a plain and "o" a soft one.</summary>
    private IEnumerable<Note> Drum(string written, double start, int key)
    {
        var signs = written.Replace(" ", "");
        var step = (double)StepsInBar / signs.Length;
        for (var i = 0; i < signs.Length; i++)
        {
            if (signs[i] is 'X' or 'x' or 'o')
                yield return Played(start, i * step, step, key, signs[i] switch { 'X' => 96, 'x' => 76, _ => 52 });
        }
    }

    /// <summary>Turns eighths into beats. Off-beats come a little late where the music swings, and nobody plays like clockwork.</summary>
    private Note Played(double bar, double eighths, double length, int pitch, int strength)
    {
        var late = eighths % 2 * swing / 2;
        var loose = hand.NextDouble() * 0.006 * Tempo / 60;
        return new(bar + eighths / 2 + late + loose, length / 2, pitch, Math.Clamp(strength + hand.Next(-5, 6), 1, 127));
    }

    private static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}
