namespace Wumbles.Workshop.Sound.Music;

/// <summary>A chord symbol such as "Am7", "F#", "Csus" or "G/B" (the latter with B in the bass).</summary>
public sealed record Chord(int Root, int[] Steps, int Bass)
{
    private static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["add9"] = [0, 4, 7, 14],
        ["sus"] = [0, 5, 7],
        ["dim"] = [0, 3, 6],
    };

    public static Chord Parse(string symbol)
    {
        var slash = symbol.IndexOf('/');
        var chord = slash < 0 ? symbol : symbol[..slash];
        var name = chord.Length > 1 && chord[1] is '#' or 'b' ? chord[..2] : chord[..1];
        if (!kinds.TryGetValue(chord[name.Length..], out var steps))
            throw new FormatException($"'{symbol}' is no known chord. After its root can stand {string.Join(", ", kinds.Keys.Skip(1))}.");
        var root = Pitch.ParseName(name);
        return new(root, steps, slash < 0 ? root : Pitch.ParseName(symbol[(slash + 1)..]));
    }

    /// <summary>A note of the chord, counted upwards from a pitch on. So the notes of chords in a row stay close together.</summary>
    public int Tone(int index, int lowest)
    {
        var tones = Steps.Select(step => Pitch.AtOrAbove(Root + step, lowest)).Order().ToArray();
        return tones[index % tones.Length] + 12 * (index / tones.Length);
    }

    public int BassTone(char degree, int lowest) => degree switch
    {
        'R' => Pitch.AtOrAbove(Bass, lowest),
        'T' => Pitch.AtOrAbove(Root + Steps[1], lowest),
        'F' => Pitch.AtOrAbove(Root + Steps[2], lowest),
        'O' => Pitch.AtOrAbove(Bass, lowest) + 12,
        _ => throw new FormatException($"'{degree}' is no degree of a bass: write R, T, F or O, for root, third, fifth and octave."),
    };
}
