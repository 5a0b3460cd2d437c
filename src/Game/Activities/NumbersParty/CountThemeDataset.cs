/*
 * Holds the drawings and item styles that the counting parts are built from. Lookups go through
 * two methods: one turns a number into a function that builds its numeral, the other finds a theme
 * by name. Nothing is added to the scene here until a caller invokes one of the stored or returned
 * functions with a parent node. Both tables are init-only defaults, so an object initializer can
 * replace them.
 */
using System.Diagnostics.CodeAnalysis;
using Wumbles;

namespace Activities.NumbersParty;

/// <summary>The party's numerals and themes.</summary>
public sealed class CountThemeDataset
{
    private static readonly Color sunny = Color.Hex("#FFCB3D");
    private static readonly Color plum = Color.Hex("#B9A2F0");
    private static readonly Color tomato = Color.Hex("#FF8E78");
    private static readonly Color sky = Color.Hex("#9AD8FB");
    private static readonly Color rose = Color.Hex("#FFBDD0");
    private static readonly Color leaf = Color.Hex("#A2DC80");

    /// <summary>
    /// A number without an entry here makes TryGetCountNumberPrefab return false.
    /// </summary>
    public IReadOnlyDictionary<NumberName, DrawingName> CountNumbers { get; init; } = new Dictionary<NumberName, DrawingName>
    {
        [NumberName.One] = Art.Games.Numeral1,
        [NumberName.Two] = Art.Games.Numeral2,
        [NumberName.Three] = Art.Games.Numeral3,
        [NumberName.Four] = Art.Games.Numeral4,
        [NumberName.Five] = Art.Games.Numeral5,
        [NumberName.Six] = Art.Games.Numeral6,
        [NumberName.Seven] = Art.Games.Numeral7,
        [NumberName.Eight] = Art.Games.Numeral8,
        [NumberName.Nine] = Art.Games.Numeral9,
        [NumberName.Ten] = Art.Games.Numeral10,
    };

    /// <summary>
    /// Each style joins a carrier drawing, its burst drawing and a colour, so the three must be
    /// changed together. The pinata carriers share one burst drawing and differ in colour.
    /// </summary>
    public IReadOnlyList<CountThemeData> Themes { get; init; } =
    [
        new(CountThemeName.Bubbles, parent => FloatingCatchItem.Add(parent, "sounds/game/bubble-pop"),
        [
            new(Art.Games.CarrierBubble, Art.Games.BurstBubble, sky),
            new(Art.Games.CarrierBubbleRose, Art.Games.BurstBubbleRose, rose),
            new(Art.Games.CarrierBubblePlum, Art.Games.BurstBubblePlum, plum),
            new(Art.Games.CarrierBubbleSunny, Art.Games.BurstBubbleSunny, sunny),
        ]),
        new(CountThemeName.Balloons, parent => FloatingCatchItem.Add(parent, "sounds/game/balloon-burst"),
        [
            new(Art.Games.CarrierBalloonSunny, Art.Games.BurstBalloonSunny, sunny),
            new(Art.Games.CarrierBalloonPlum, Art.Games.BurstBalloonPlum, plum),
            new(Art.Games.CarrierBalloonTomato, Art.Games.BurstBalloonTomato, tomato),
            new(Art.Games.CarrierBalloonSky, Art.Games.BurstBalloonSky, sky),
            new(Art.Games.CarrierBalloonLeaf, Art.Games.BurstBalloonLeaf, leaf),
        ]),
        new(CountThemeName.Pinata, MovingCatchItem.Add,
        [
            new(Art.Games.CarrierPinata, Art.Games.BurstPinata, sunny),
            new(Art.Games.CarrierPinataHeart, Art.Games.BurstPinata, rose),
            new(Art.Games.CarrierPinataSweet, Art.Games.BurstPinata, plum),
        ]),
    ];

    /// <param name="prefab">Builds the numeral below the given object.</param>
    public bool TryGetCountNumberPrefab(NumberName number, [NotNullWhen(true)] out Func<Node, CountNumber>? prefab)
    {
        // The lambda captures drawing and number, so Four gives a function that adds Numeral4, and
        // each call adds another numeral.
        prefab = CountNumbers.TryGetValue(number, out var drawing) ? parent => CountNumberTemplate.Add(parent, drawing, number) : null;
        return prefab != null;
    }

    /// <summary>
    /// The first match in list order wins, so a second entry with the same name would never be
    /// returned.
    /// </summary>
    public CountThemeData? GetThemeData(CountThemeName theme) => Themes.FirstOrDefault(data => data.ThemeName == theme);
}
