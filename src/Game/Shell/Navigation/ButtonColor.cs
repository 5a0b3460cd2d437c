namespace MVC_PortraitNavigation.Base;

/// <summary>A colour in which buttons are drawn.</summary>
/// <param name="Plate">With rounded corners.</param>
/// <param name="Pill">With round ends.</param>
/// <param name="Shade">Below the lettering, and of the lip.</param>
public sealed record ButtonColor(DrawingName Plate, DrawingName Pill, Color Shade)
{
    public static readonly Color Ink = Palette.Ink;

    /// <summary>For what is read beside titles.</summary>
    public static readonly Color SoftInk = Color.Hex("#5B4868");

    /// <summary>Too pale to read: for prompts only.</summary>
    public static readonly Color PaleInk = Color.Hex("#8A7690");
    public static readonly Color Warning = Palette.TomatoShade;
    public static readonly Color CreamText = Palette.Cream;

    public static readonly ButtonColor Tomato = new(Art.Ui.PlateTomato, Art.Ui.PillTomato, Palette.TomatoShade);
    public static readonly ButtonColor Tangerine = new(Art.Ui.PlateTangerine, Art.Ui.PillTangerine, Palette.TangerineShade);
    public static readonly ButtonColor Sunny = new(Art.Ui.PlateSunny, Art.Ui.PillSunny, Palette.SunnyShade) { Lettering = Ink };
    public static readonly ButtonColor Leaf = new(Art.Ui.PlateLeaf, Art.Ui.PillLeaf, Palette.LeafShade);
    public static readonly ButtonColor Lagoon = new(Art.Ui.PlateLagoon, Art.Ui.PillLagoon, Palette.LagoonShade);
    public static readonly ButtonColor Sky = new(Art.Ui.PlateSky, Art.Ui.PillSky, Palette.SkyShade);
    public static readonly ButtonColor Plum = new(Art.Ui.PlatePlum, Art.Ui.PillPlum, Palette.PlumShade);
    public static readonly ButtonColor Cream = new(Art.Ui.PlateCream, Art.Ui.PillCream, Color.Hex("#E5C9A4")) { Lettering = Ink };

    public Color Lettering { get; init; } = CreamText;

    /// <summary>The darkest colours alone carry white on them well; the others need their shade below.</summary>
    public Color? LetteringShade => Lettering == Ink ? null : Shade;
}
