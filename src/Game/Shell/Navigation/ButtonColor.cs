namespace MVC_PortraitNavigation.Base;

/// <summary>A colour in which buttons are drawn.</summary>
/// <param name="Plate">With rounded corners.</param>
/// <param name="Pill">With round ends.</param>
/// <param name="Shade">Below the lettering, and of the lip.</param>
public sealed record ButtonColor(DrawingName Plate, DrawingName Pill, Color Shade)
{
    public static readonly Color Ink = Color.Hex("#3B2A4A");

    /// <summary>For what is read beside titles.</summary>
    public static readonly Color SoftInk = Color.Hex("#5B4868");

    /// <summary>Too pale to read: for prompts only.</summary>
    public static readonly Color PaleInk = Color.Hex("#8A7690");
    public static readonly Color Warning = Color.Hex("#D3433F");
    public static readonly Color CreamText = Color.Hex("#FFF6E6");

    public static readonly ButtonColor Tomato = new(Art.Ui.PlateTomato, Art.Ui.PillTomato, Color.Hex("#D3433F"));
    public static readonly ButtonColor Tangerine = new(Art.Ui.PlateTangerine, Art.Ui.PillTangerine, Color.Hex("#E87722"));
    public static readonly ButtonColor Sunny = new(Art.Ui.PlateSunny, Art.Ui.PillSunny, Color.Hex("#F0A422")) { Lettering = Ink };
    public static readonly ButtonColor Leaf = new(Art.Ui.PlateLeaf, Art.Ui.PillLeaf, Color.Hex("#489C4F"));
    public static readonly ButtonColor Lagoon = new(Art.Ui.PlateLagoon, Art.Ui.PillLagoon, Color.Hex("#23968F"));
    public static readonly ButtonColor Sky = new(Art.Ui.PlateSky, Art.Ui.PillSky, Color.Hex("#348DD3"));
    public static readonly ButtonColor Plum = new(Art.Ui.PlatePlum, Art.Ui.PillPlum, Color.Hex("#6C50B8"));
    public static readonly ButtonColor Rose = new(Art.Ui.PlateRose, Art.Ui.PillRose, Color.Hex("#E5688F"));
    public static readonly ButtonColor Cream = new(Art.Ui.PlateCream, Art.Ui.PillCream, Color.Hex("#E5C9A4")) { Lettering = Ink };

    public Color Lettering { get; init; } = CreamText;

    /// <summary>The darkest colours alone carry white on them well; the others need their shade below.</summary>
    public Color? LetteringShade => Lettering == Ink ? null : Shade;
}
