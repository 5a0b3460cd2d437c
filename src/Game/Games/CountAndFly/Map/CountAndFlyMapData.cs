using static Wumbles.Art.Games.CountAndFly;

namespace Activities.CountAndFly;

/// <summary>One of the three worlds.</summary>
public sealed record CountAndFlyMapData
{
    private sealed class LastPicks
    {
        public int LastLandSpriteIndex = -1;
        public int LastSpaceSpriteIndex = -1;
    }

    /// <summary>Flags wave there, in pixels of the reward's drawing.</summary>
    public required (float X, float Y)[] Flags { get; init; }

    public required CountAndFlyMapType CountAndFlyMapType { get; init; }

    /// <summary>The first Wumble's.</summary>
    public required WumbleSkins MainWumbleSkin { get; init; }

    public required DrawingName Ground { get; init; }

    /// <summary>So far away that it never moves.</summary>
    public required DrawingName Air { get; init; }

    /// <summary>What height does to the air. White at the ground, where it is as it was drawn.</summary>
    public required IReadOnlyList<Color> MapSkyGradientColor { get; init; }

    /// <summary>What hangs in it, in layers.</summary>
    public required DrawingName Sky { get; init; }

    /// <summary>The upper edge of the ground's picture, where the way goes on.</summary>
    public required Color AboveGround { get; init; }

    /// <summary>For the first sum.</summary>
    public required IReadOnlyList<CountAndFlySpriteWumblePositionPair> CountAndFlyLandSprites { get; init; }

    /// <summary>For those in the air.</summary>
    public required IReadOnlyList<CountAndFlySpriteWumblePositionPair> CountAndFlySpaceSprites { get; init; }

    /// <summary>The same vehicle in all colours.</summary>
    public required IReadOnlyList<CountAndFlyFlyingCarryObjectData> CountAndFlyFlyingCarryObjects { get; init; }

    public required DrawingName Envelope { get; init; }

    public required DrawingName EnvelopeFlap { get; init; }

    public required DrawingName EnvelopeLetter { get; init; }

    /// <summary>Of the vehicle on it, which is the first to come.</summary>
    public required SimpleColorType LetterColor { get; init; }

    public required DrawingName Reward { get; init; }

    public static CountAndFlyMapData BalloonLand { get; } = new()
    {
        CountAndFlyMapType = CountAndFlyMapType.BalloonLand,
        MainWumbleSkin = WumbleSkins.OrangeFluff,
        Ground = BgBalloonGround,
        Air = BgBalloonAir,
        MapSkyGradientColor = [Color.White, Color.Hex("#D9EEFF"), Color.Hex("#A9D3FF")],
        Sky = BgBalloonSky,
        AboveGround = Color.Hex("#92D0F7"),
        CountAndFlyLandSprites = [new(SeatHay, 92), new(SeatStump)],
        CountAndFlySpaceSprites = [new(SeatCloud, 116), new(SeatIsland)],
        CountAndFlyFlyingCarryObjects = CountAndFlyFlyingCarryObjectData.Balloon.InAllColors(),
        Envelope = EnvelopeBalloon,
        EnvelopeFlap = EnvelopeFlapBalloon,
        EnvelopeLetter = EnvelopeLetterBalloon,
        LetterColor = SimpleColorType.Red,
        Reward = RewardCastle,
        Flags = [(500, 80), (236, 180), (764, 180)],
    };

    public static CountAndFlyMapData Airport { get; } = new()
    {
        CountAndFlyMapType = CountAndFlyMapType.Airport,
        MainWumbleSkin = WumbleSkins.CloverFluff,
        Ground = BgAirportGround,
        Air = BgAirportAir,
        MapSkyGradientColor = [Color.White, Color.Hex("#FFF0EA"), Color.Hex("#FFDDD9")],
        Sky = BgAirportSky,
        AboveGround = Color.Hex("#78C2F5"),
        CountAndFlyLandSprites = [new(SeatCart), new(SeatSuitcase, 92)],
        CountAndFlySpaceSprites = [new(SeatLift), new(SeatCloudRose, 116)],
        CountAndFlyFlyingCarryObjects = CountAndFlyFlyingCarryObjectData.Plane.InAllColors(),
        Envelope = EnvelopeAirport,
        EnvelopeFlap = EnvelopeFlapAirport,
        EnvelopeLetter = EnvelopeLetterAirport,
        LetterColor = SimpleColorType.Teal,
        Reward = RewardAirport,
        Flags = [(500, 120), (236, 226), (764, 226)],
    };

    public static CountAndFlyMapData Space { get; } = new()
    {
        CountAndFlyMapType = CountAndFlyMapType.Space,
        MainWumbleSkin = WumbleSkins.StarlightFluff,
        Ground = BgSpaceGround,
        Air = BgSpaceAir,
        MapSkyGradientColor = [Color.White, Color.Hex("#E6CCFF"), Color.Hex("#D69CEB")],
        Sky = BgSpaceSky,
        AboveGround = Color.Hex("#243693"),
        CountAndFlyLandSprites = [new(SeatMoon), new(SeatPad)],
        CountAndFlySpaceSprites = [new(SeatPlanet, 116), new(SeatSaucer)],
        CountAndFlyFlyingCarryObjects = CountAndFlyFlyingCarryObjectData.Rocket.InAllColors(),
        Envelope = EnvelopeSpace,
        EnvelopeFlap = EnvelopeFlapSpace,
        EnvelopeLetter = EnvelopeLetterSpace,
        LetterColor = SimpleColorType.Blue,
        Reward = RewardMoonbase,
        Flags = [(500, 136), (236, 243), (764, 243)],
    };

    public CountAndFlySpriteWumblePositionPair GetRandomLandSpriteWumbleSlotPair() =>
        GetRandomBiasedToNonRepeatingFromList(CountAndFlyLandSprites, ref Session.Current.Get<LastPicks>().LastLandSpriteIndex);

    public CountAndFlySpriteWumblePositionPair GetRandomSpaceSpriteWumbleSlotPair() =>
        GetRandomBiasedToNonRepeatingFromList(CountAndFlySpaceSprites, ref Session.Current.Get<LastPicks>().LastSpaceSpriteIndex);

    public CountAndFlyFlyingCarryObjectData GetFlyingCarryObjectByColor(SimpleColorType color) =>
        CountAndFlyFlyingCarryObjects.First(vehicle => vehicle.SimpleColorType == color);

    /// <param name="colors">Of itself and of those it meets: next to each other they all differ.</param>
    public CountAndFlyFlyingCarryObjectData GetFlyingCarryObjectExcludingColor(params IReadOnlyList<SimpleColorType> colors) =>
        CountAndFlyFlyingCarryObjects.First(vehicle => !colors.Contains(vehicle.SimpleColorType));

    /// <summary>Never the same one twice in a row, not even from one flight to the next.</summary>
    private static T GetRandomBiasedToNonRepeatingFromList<T>(IReadOnlyList<T> list, ref int lastIndex)
    {
        var index = Session.Current.Random.Next(list.Count);
        if (index == lastIndex)
            index = (index + 1) % list.Count;
        lastIndex = index;
        return list[index];
    }
}
