namespace Wumbles.Workshop.Sound.Music;

/// <summary>Pitches as MIDI counts them: 60 is c4, and 12 make an octave.</summary>
public static class Pitch
{
    private static readonly Dictionary<char, int> steps = new() { ['c'] = 0, ['d'] = 2, ['e'] = 4, ['f'] = 5, ['g'] = 7, ['a'] = 9, ['b'] = 11 };

    /// <summary>Reads a note with its octave, such as "c4", "f#5" or "bb3".</summary>
    public static int Parse(string note)
    {
        if (note.Length is < 2 or > 3 || !char.IsAsciiDigit(note[^1]))
            throw new FormatException($"'{note}' is no note: write one like c4, f#5 or bb3.");
        return 12 * (note[^1] - '0' + 1) + ParseName(note[..^1]);
    }

    public static int ParseName(string name) => steps.TryGetValue(char.ToLowerInvariant(name[0]), out var step)
        ? step + (name.EndsWith('#') ? 1 : name.Length > 1 && name[1] == 'b' ? -1 : 0)
        : throw new FormatException($"'{name}' is no note name.");

    /// <summary>The lowest pitch of this name that is not below another pitch.</summary>
    public static int AtOrAbove(int name, int lowest) => lowest + ((name - lowest) % 12 + 12) % 12;
}
