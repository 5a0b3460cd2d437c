using System.Globalization;

namespace Wumbles.Workshop.Sound.Effects;

/// <summary>The "name=value" pairs of a line in a recipe. One that nothing reads is a slip of the pen.</summary>
public sealed class Options(string line)
{
    private readonly Dictionary<string, string> values = line.Split(' ').Where(token => token.Contains('=')).ToDictionary(token => token.Split('=')[0], token => token.Split('=')[1]);
    private readonly HashSet<string> read = [];

    /// <summary>What the line says apart from its options.</summary>
    public string Rest { get; } = string.Join(' ', line.Split(' ', StringSplitOptions.RemoveEmptyEntries).Where(token => !token.Contains('=')));

    public double this[string name, double ifMissing]
    {
        get
        {
            read.Add(name);
            return values.TryGetValue(name, out var value) ? double.Parse(value, CultureInfo.InvariantCulture) : ifMissing;
        }
    }

    public void ExpectAllRead()
    {
        var unknown = values.Keys.Except(read).ToArray();
        if (unknown.Length > 0)
            throw new FormatException($"Nothing is called '{string.Join("', '", unknown)}' in: {line}");
    }
}
