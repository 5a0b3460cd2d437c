namespace Activities.NumbersParty;

/// <summary>Where guests hang until they are let out, and where on the lawn they land: on both sides of the numeral.</summary>
public static class GroundManager
{
    private static readonly Vector3[] placesOfFew = [Props.At(1500, 330), Props.At(420, 330), Props.At(1740, 600), Props.At(180, 600)];

    /// <summary>In the order in which they fill up. Nobody covers anybody, and none hangs near the menu button: a hasty finger would leave the game.</summary>
    public static IReadOnlyList<Vector3> SpawnPositions { get; } =
    [
        Props.At(1560, 240), Props.At(360, 270), Props.At(1800, 480), Props.At(120, 480), Props.At(1560, 480),
        Props.At(360, 498), Props.At(1800, 720), Props.At(120, 720), Props.At(1560, 720), Props.At(360, 726),
    ];

    /// <summary>Two groups, beside the numeral and before the painted presents. Three stand in front, and two behind them in the gaps.</summary>
    public static IReadOnlyList<Vector3> Lawn { get; } = [.. GroupAround(300), .. GroupAround(1422)];

    /// <summary>A few who float up have room to be large: where they hang, and their size.</summary>
    public static bool TryMakeRoom(int guests, int index, out Vector3 place, out float size)
    {
        var areFew = guests <= placesOfFew.Length;
        (place, size) = areFew ? (placesOfFew[index], 0.85f) : default;
        return areFew;
    }

    private static IEnumerable<Vector3> GroupAround(float x) => Enumerable.Range(-2, 5).Select(i =>
        Props.At(x + 78 * i, i % 2 == 0 ? 1045 : 980) with { Z = i % 2 == 0 ? -0.1f : 0 });
}
