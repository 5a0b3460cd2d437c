using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <param name="Name">As the narrator has it.</param>
/// <param name="OnPlate">Its picture among the others to choose from.</param>
public sealed record CarPart(string Name, DrawingName Drawing, DrawingName OnPlate, string Sound);

/// <summary>All that can be put onto the car. What the child has chosen is known until the game is closed.</summary>
public static class CarParts
{
    private const string Key = "Car parts";

    public static IReadOnlyList<CarPart> Wheels { get; } =
        [new("WheelFlower", WheelFlower, WheelFlower, "Mechanic/Wheel"), new("WheelDonut", WheelDonut, WheelDonut, "Mechanic/Wheel"), new("WheelStar", WheelStar, WheelStar, "Mechanic/Wheel"), new("WheelMonster", WheelMonster, WheelMonster, "Mechanic/Wheel")];

    public static IReadOnlyList<CarPart> Lids { get; } =
        [new("LidFlames", LidFlames, PlateLidFlames, "Mechanic/Paint"), new("LidRainbow", LidRainbow, PlateLidRainbow, "Mechanic/Paint"), new("LidHearts", LidHearts, PlateLidHearts, "Mechanic/Paint"), new("LidLadybird", LidLadybird, PlateLidLadybird, "Mechanic/Paint")];

    public static IReadOnlyList<CarPart> Flags { get; } =
        [new("FlagStar", FlagStar, PlateFlagStar, "Mechanic/Flag"), new("FlagHeart", FlagHeart, PlateFlagHeart, "Mechanic/Flag"), new("FlagRainbow", FlagRainbow, PlateFlagRainbow, "Mechanic/Flag"), new("FlagRace", FlagRace, PlateFlagRace, "Mechanic/Flag")];

    public static IReadOnlyList<CarPart> Roofs { get; } =
        [new("RoofPropeller", RoofPropeller, PlateRoofPropeller, "Mechanic/Propeller"), new("RoofIceCream", RoofIceCream, PlateRoofIceCream, "Mechanic/IceCream"), new("RoofLuggage", RoofLuggage, PlateRoofLuggage, "Mechanic/Luggage"), new("RoofCrown", RoofCrown, PlateRoofCrown, "Mechanic/Crown")];

    /// <summary>By their names; none for a child that has never dressed up the car.</summary>
    public static IReadOnlyList<string> Chosen => DataTransferService.Current.TryGet<string[]>(Key, out var parts) ? parts : [];

    /// <param name="part">None when the child leaves the car as it is.</param>
    /// <param name="others">In whose place it comes.</param>
    public static void Choose(string? part, IEnumerable<string> others) =>
        DataTransferService.Current.Set<string[]>(Key, [.. Chosen.Except(others).Append(part).OfType<string>()]);
}
