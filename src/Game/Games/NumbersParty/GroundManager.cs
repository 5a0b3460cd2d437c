namespace Activities.NumbersParty;

/// <summary>Where guests hang until they are let out, and where on the lawn they land.</summary>
public sealed class GroundManager : Component
{
    /// <summary>More than these hang so low that whoever lands must be small.</summary>
    private const int HighOnes = 6;

    /// <summary>So few have room to be large.</summary>
    private const int Few = 3;

    private static readonly Vector3[] placesOfFew = [Props.At(1650, 540), Props.At(1510, 262), Props.At(1765, 262)];
    private static readonly Vector3[] lawn = [Props.At(1520, 1030), Props.At(1690, 1030)];

    /// <summary>In the order in which they fill up, two neighbours each. Nobody covers anybody, and none hangs below the menu button: a hasty finger would leave the game.</summary>
    public IReadOnlyList<Vector3> SpawnPositions { get; } =
    [
        Props.At(1560, 270), Props.At(1800, 270), Props.At(370, 262), Props.At(610, 262), Props.At(1560, 512),
        Props.At(1800, 512), Props.At(1560, 754), Props.At(1800, 754), Props.At(850, 262), Props.At(1090, 262),
    ];

    /// <summary>Those who float up: where they hang, and how large.</summary>
    public static bool TryMakeRoom(int guests, int index, out Vector3 place, out float size)
    {
        (place, size) = guests <= Few ? (placesOfFew[index], 0.85f) : default;
        return guests <= Few;
    }

    /// <summary>Two friends stand side by side, all others alone.</summary>
    public Vector3 Lawn(int place) => lawn[place];

    public static float SizeOnLawn(int guests) => guests > HighOnes ? 0.66f : 1;
}
