// Written by the workshop from Drawings/Cards/kit.py: dotnet run --project tools/Workshop -- names
namespace Wumbles;

/// <summary>The paints of our drawings, each with its shade and its light.</summary>
public static class Palette
{
    /// <summary>
    /// The six digits are red, green and blue, two hexadecimal digits each: F2, 60 and 4F are 242,
    /// 96 and 79 of 255.
    /// </summary>
    public static readonly Color Tomato = Color.Hex("#F2604F");
    /// <summary>
    /// A shade is a colour of its own and not a fixed step down: from Tomato, red falls by 31,
    /// green by 29 and blue by 16. Changing a base colour therefore leaves its shade and light as
    /// they were.
    /// </summary>
    public static readonly Color TomatoShade = Color.Hex("#D3433F");
    public static readonly Color TomatoLight = Color.Hex("#FF8E78");
    public static readonly Color Tangerine = Color.Hex("#FF9A3C");
    public static readonly Color TangerineShade = Color.Hex("#E87722");
    /// <summary>
    /// Red is already at 255 in Tangerine, so the light can only raise green, from 154 to 190, and
    /// blue, from 60 to 112. It turns paler as well as brighter.
    /// </summary>
    public static readonly Color TangerineLight = Color.Hex("#FFBE70");
    public static readonly Color Sunny = Color.Hex("#FFCB3D");
    public static readonly Color SunnyShade = Color.Hex("#F0A422");
    public static readonly Color SunnyLight = Color.Hex("#FFE486");
    public static readonly Color Leaf = Color.Hex("#6FC05B");
    public static readonly Color LeafShade = Color.Hex("#489C4F");
    public static readonly Color LeafLight = Color.Hex("#A2DC80");
    public static readonly Color Lagoon = Color.Hex("#3EBFB0");
    public static readonly Color LagoonShade = Color.Hex("#23968F");
    public static readonly Color LagoonLight = Color.Hex("#86E0CE");
    public static readonly Color Sky = Color.Hex("#58B5F0");
    public static readonly Color SkyShade = Color.Hex("#348DD3");
    public static readonly Color SkyLight = Color.Hex("#9AD8FB");
    public static readonly Color Plum = Color.Hex("#8F70D9");
    public static readonly Color PlumShade = Color.Hex("#6C50B8");
    public static readonly Color PlumLight = Color.Hex("#B9A2F0");
    public static readonly Color Rose = Color.Hex("#FF8FB0");
    public static readonly Color RoseShade = Color.Hex("#E5688F");
    public static readonly Color RoseLight = Color.Hex("#FFBDD0");
    public static readonly Color Honey = Color.Hex("#EDAA66");
    public static readonly Color HoneyShade = Color.Hex("#CF8346");
    public static readonly Color HoneyLight = Color.Hex("#FFD6A3");
    public static readonly Color Cocoa = Color.Hex("#A5694A");
    public static readonly Color CocoaShade = Color.Hex("#804A36");
    public static readonly Color CocoaLight = Color.Hex("#CC9670");
    /// <summary>
    /// Cream has a shade but no light, being near white already at 255, 246 and 230. Code that
    /// picks a light for any paint needs another answer here.
    /// </summary>
    public static readonly Color Cream = Color.Hex("#FFF6E6");
    public static readonly Color CreamShade = Color.Hex("#F1DCC0");
    public static readonly Color Steel = Color.Hex("#B7C6E0");
    public static readonly Color SteelShade = Color.Hex("#8A9CC4");
    public static readonly Color SteelLight = Color.Hex("#DCE6F5");
    public static readonly Color Night = Color.Hex("#54409E");
    public static readonly Color NightShade = Color.Hex("#3F2E80");
    /// <summary>
    /// This lies between PlumShade and Plum in red, green and blue alike: 122, 98 and 201 against
    /// 108, 80, 184 and 143, 112, 217. The two families are thus close neighbours.
    /// </summary>
    public static readonly Color NightLight = Color.Hex("#7A62C9");
    /// <summary>
    /// Ink stands alone, without shade or light. It is the darkest colour here at 59, 42 and 74,
    /// and as blue is the highest of the three it leans to violet rather than plain black.
    /// </summary>
    public static readonly Color Ink = Color.Hex("#3B2A4A");
}
