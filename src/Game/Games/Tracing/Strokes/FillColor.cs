namespace Activities.Tracing;

/// <summary>A crayon: its colour, and the same in the shade.</summary>
public readonly record struct FillColor(Color Base, Color Shade)
{
    private static readonly FillColor[] crayons =
    [
        new(Color.Hex("#F2604F"), Color.Hex("#D3433F")),
        new(Color.Hex("#FF9A3C"), Color.Hex("#E87722")),
        new(Color.Hex("#6FC05B"), Color.Hex("#489C4F")),
        new(Color.Hex("#58B5F0"), Color.Hex("#348DD3")),
        new(Color.Hex("#FF8FB0"), Color.Hex("#E5688F")),
    ];

    /// <summary>Another one for each entry, by turns.</summary>
    public static FillColor Of(int index) => crayons[index % crayons.Length];
}
