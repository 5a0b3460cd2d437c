using Wumbles.Parents;
using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>
/// All that can be put onto the car, each with the name that the narrator has for it. What the child has chosen is kept with its
/// progress: the little town shows the car tomorrow, too.
/// </summary>
public static class CarParts
{
    public static IReadOnlyList<(string Name, DrawingName Drawing)> Wheels { get; } =
        [("WheelFlower", WheelFlower), ("WheelDonut", WheelDonut), ("WheelStar", WheelStar), ("WheelMonster", WheelMonster)];

    public static IReadOnlyList<(string Name, DrawingName Drawing)> Lids { get; } =
        [("LidFlames", LidFlames), ("LidRainbow", LidRainbow), ("LidHearts", LidHearts), ("LidLadybird", LidLadybird)];

    public static IReadOnlyList<(string Name, DrawingName Drawing)> Flags { get; } =
        [("FlagStar", FlagStar), ("FlagHeart", FlagHeart), ("FlagRainbow", FlagRainbow), ("FlagRace", FlagRace)];

    public static IReadOnlyList<(string Name, DrawingName Drawing)> Roofs { get; } =
        [("RoofPropeller", RoofPropeller), ("RoofIceCream", RoofIceCream), ("RoofLuggage", RoofLuggage), ("RoofCrown", RoofCrown)];

    /// <summary>By their names; none for a child that has never dressed up the car.</summary>
    public static IReadOnlyList<string> Chosen => SavedData.GetString(Key, "").Split(',', StringSplitOptions.RemoveEmptyEntries);

    private static string Key => ChildProgress.Key($"{ActivityName.Professions_Mechanic}_CarParts");

    /// <param name="part">None when the child leaves the car as it is.</param>
    /// <param name="others">In whose place it comes.</param>
    public static void Choose(string? part, IEnumerable<string> others) =>
        SavedData.SetString(Key, string.Join(',', Chosen.Except(others).Append(part).OfType<string>()));

    /// <returns>What is on its roof, if anything.</returns>
    public static Node? PutOnChosen(GrannysCar car)
    {
        var chosen = Chosen;
        if (Find(Wheels) is { } wheels)
        {
            car.AddWheels(wheels);
            foreach (var plain in car.PlainWheels)
                plain.Active = false;
        }
        if (Find(Lids) is { } lid)
            car.AddLid(lid);
        if (Find(Flags) is { } flag)
            car.AddFlag(flag);
        return Find(Roofs) is { } roof ? car.AddRoof(roof) : null;

        DrawingName? Find(IReadOnlyList<(string Name, DrawingName Drawing)> parts)
        {
            foreach (var (name, drawing) in parts)
            {
                if (chosen.Contains(name))
                    return drawing;
            }
            return null;
        }
    }
}
