namespace Wumbles.Characters;

/// <summary>A colour and its shade, as "#RRGGBB".</summary>
public readonly record struct Dye(string Base, string Shade);

/// <summary>What makes one Wumble of the common body: its colours and pieces of content/characters/wumble-looks.svg.</summary>
/// <param name="Colors">As what it counts where a game asks for a colour.</param>
public sealed record WumbleLook(WumbleSkins Skin, WumbleColors Colors, Dye Fur, string Belly)
{
    /// <summary>"ears-" and this; none for the Wumble's own.</summary>
    public string? Ears { get; init; }

    /// <summary>"top-" and this, in place of the curl.</summary>
    public string? Top { get; init; }

    /// <summary>"back-" and this.</summary>
    public string? Back { get; init; }

    /// <summary>"marks-" and this, across the fur.</summary>
    public string? Marks { get; init; }

    /// <summary>"mark-" and this, scattered over the fur.</summary>
    public string? Mark { get; init; }

    /// <summary>"mark-" and this, large, pinned on above one ear.</summary>
    public string? Pin { get; init; }

    public Dye Accent { get; init; } = new("#FFFFFF", "#F1DCC0");

    public string SecondAccent { get; init; } = "#FFCB3D";

    /// <summary>Hands and feet, where they differ from the fur.</summary>
    public Dye? Paws { get; init; }
}
