using System.Diagnostics.CodeAnalysis;

namespace Activities.NumbersParty;

/// <summary>The party's numerals and themes.</summary>
public sealed class CountThemeDataset
{
    /// <summary>Each builds its numeral below the given object.</summary>
    public IReadOnlyDictionary<NumberName, Func<Node, CountNumber>> CountNumberPrefabs { get; init; } = new Dictionary<NumberName, DrawingName>
    {
        [NumberName.One] = Art.Games.Shared.Numeral1,
        [NumberName.Two] = Art.Games.Shared.Numeral2,
        [NumberName.Three] = Art.Games.Shared.Numeral3,
        [NumberName.Four] = Art.Games.Shared.Numeral4,
        [NumberName.Five] = Art.Games.Shared.Numeral5,
        [NumberName.Six] = Art.Games.Shared.Numeral6,
        [NumberName.Seven] = Art.Games.Shared.Numeral7,
        [NumberName.Eight] = Art.Games.Shared.Numeral8,
        [NumberName.Nine] = Art.Games.Shared.Numeral9,
        [NumberName.Ten] = Art.Games.Shared.Numeral10,
    }.ToDictionary(static numeral => numeral.Key, static numeral => new Func<Node, CountNumber>(parent => CountNumberTemplate.Add(parent, numeral.Value, numeral.Key)));

    public IReadOnlyList<CountThemeData> Themes { get; init; } =
    [
        new(CountThemeName.Bubbles, parent => FloatingCatchItem.Add(parent, "sounds/NumbersParty/bubble-pop"),
        [
            new(Art.Games.NumbersParty.CarrierBubble, Art.Games.NumbersParty.BurstBubble, Palette.SkyLight),
            new(Art.Games.NumbersParty.CarrierBubbleLagoon, Art.Games.NumbersParty.BurstBubble, Palette.SkyLight),
            new(Art.Games.NumbersParty.CarrierBubbleRose, Art.Games.NumbersParty.BurstBubbleRose, Palette.RoseLight),
            new(Art.Games.NumbersParty.CarrierBubblePlum, Art.Games.NumbersParty.BurstBubblePlum, Palette.PlumLight),
            new(Art.Games.NumbersParty.CarrierBubbleSunny, Art.Games.NumbersParty.BurstBubbleSunny, Palette.Sunny),
        ]),
        new(CountThemeName.Balloons, parent => FloatingCatchItem.Add(parent, "sounds/NumbersParty/balloon-burst", lift: 0.4f),
        [
            new(Art.Games.NumbersParty.CarrierBalloonSunny, Art.Games.NumbersParty.BurstBalloonSunny, Palette.Sunny),
            new(Art.Games.NumbersParty.CarrierBalloonPlum, Art.Games.NumbersParty.BurstBalloonPlum, Palette.PlumLight),
            new(Art.Games.NumbersParty.CarrierBalloonTomato, Art.Games.NumbersParty.BurstBalloonTomato, Palette.TomatoLight),
            new(Art.Games.NumbersParty.CarrierBalloonSky, Art.Games.NumbersParty.BurstBalloonSky, Palette.SkyLight),
            new(Art.Games.NumbersParty.CarrierBalloonLeaf, Art.Games.NumbersParty.BurstBalloonLeaf, Palette.LeafLight),
        ]),
        new(CountThemeName.Pinata, MovingCatchItem.Add,
        [
            new(Art.Games.NumbersParty.CarrierPinata, Art.Games.NumbersParty.BurstPinata, Palette.Sunny),
            new(Art.Games.NumbersParty.CarrierPinataHeart, Art.Games.NumbersParty.BurstPinata, Palette.RoseLight),
            new(Art.Games.NumbersParty.CarrierPinataSweet, Art.Games.NumbersParty.BurstPinata, Palette.PlumLight),
        ]),
    ];

    public bool TryGetCountNumberPrefab(NumberName number, [NotNullWhen(true)] out Func<Node, CountNumber>? prefab) => CountNumberPrefabs.TryGetValue(number, out prefab);

    public CountThemeData? GetThemeData(CountThemeName theme) => Themes.FirstOrDefault(data => data.ThemeName == theme);
}
