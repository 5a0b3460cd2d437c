namespace Wumbles.Workshop.Sound.Music;

/// <summary>The General MIDI instruments that suit small ears, by their names in scores.</summary>
public static class Instrument
{
    public static readonly IReadOnlyDictionary<string, int> Programs = new Dictionary<string, int>
    {
        ["piano"] = 0,
        ["electric-piano"] = 4,
        ["celesta"] = 8,
        ["glockenspiel"] = 9,
        ["music-box"] = 10,
        ["vibraphone"] = 11,
        ["marimba"] = 12,
        ["xylophone"] = 13,
        ["accordion"] = 21,
        ["guitar"] = 24,
        ["bass"] = 32,
        ["pizzicato"] = 45,
        ["harp"] = 46,
        ["strings"] = 49,
        ["choir"] = 52,
        ["tuba"] = 58,
        ["horn"] = 60,
        ["oboe"] = 68,
        ["bassoon"] = 70,
        ["clarinet"] = 71,
        ["flute"] = 73,
        ["recorder"] = 74,
        ["whistle"] = 78,
        ["ocarina"] = 79,
        ["pad"] = 89,
        ["kalimba"] = 108,
    };

    /// <summary>Percussion is one instrument with a key for each sound.</summary>
    public static readonly IReadOnlyDictionary<string, int> Drums = new Dictionary<string, int>
    {
        ["kick"] = 35,
        ["rim"] = 37,
        ["clap"] = 39,
        ["brush"] = 40,
        ["hat"] = 42,
        ["tambourine"] = 54,
        ["bongo"] = 60,
        ["low-bongo"] = 61,
        ["cabasa"] = 69,
        ["maracas"] = 70,
        ["claves"] = 75,
        ["woodblock"] = 76,
        ["low-woodblock"] = 77,
        ["triangle"] = 81,
        ["shaker"] = 82,
    };
}
