namespace Activities.NumbersParty;

/// <summary>Where guests hang until they are let out, and where on the lawn they land.</summary>
public sealed class GroundManager : Component
{
    /// <summary>More than these hang so low that whoever lands must be small.</summary>
    private const int HighOnes = 6;

    private static readonly Vector3[] lawn = [Props.At(1520, 1030), Props.At(1690, 1030)];

    /// <summary>In the order in which they fill up, two neighbours each. Nobody covers anybody, and none hangs below the menu button: a hasty finger would leave the game.</summary>
    public IReadOnlyList<Vector3> SpawnPositions { get; } =
    [
        Props.At(1560, 270), Props.At(1800, 270), Props.At(370, 262), Props.At(610, 262), Props.At(1560, 512),
        Props.At(1800, 512), Props.At(1560, 754), Props.At(1800, 754), Props.At(850, 262), Props.At(1090, 262),
    ];

    /// <summary>Two friends stand side by side, all others alone.</summary>
    public Vector3 Lawn(int place) => lawn[place];

    public static float SizeOnLawn(int guests) => guests > HighOnes ? 0.66f : 1;
}
