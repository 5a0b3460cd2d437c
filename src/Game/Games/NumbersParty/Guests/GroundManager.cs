namespace Activities.NumbersParty;

/// <summary>Where guests hang until they are let out, and where on the lawn they land: on both sides of the numeral.</summary>
public static class GroundManager
{
    private const int LawnPlaces = 12;

    private static readonly Vector3[] placesOfFew = [Props.At(1500, 330), Props.At(420, 330), Props.At(1740, 600), Props.At(180, 600)];

    /// <summary>In the order in which they fill up. Nobody covers anybody, and none hangs near the menu button: a hasty finger would leave the game.</summary>
    public static IReadOnlyList<Vector3> SpawnPositions { get; } =
    [
        Props.At(1560, 240), Props.At(360, 240), Props.At(1800, 480), Props.At(120, 480), Props.At(1560, 480),
        Props.At(360, 480), Props.At(1800, 720), Props.At(120, 720), Props.At(1560, 720), Props.At(360, 720),
    ];

    /// <summary>Every other one is further back.</summary>
    public static IReadOnlyList<Vector3> Lawn { get; } =
        [.. Enumerable.Range(0, LawnPlaces).Select(i => Props.At((i < LawnPlaces / 2 ? 70 : 805) + 95 * i, 1000 + 40 * (i % 2)) with { Z = -0.1f * (i % 2) })];

    /// <summary>A few who float up have room to be large: where they hang, and their size.</summary>
    public static bool TryMakeRoom(int guests, int index, out Vector3 place, out float size)
    {
        var areFew = guests <= placesOfFew.Length;
        (place, size) = areFew ? (placesOfFew[index], 0.85f) : default;
        return areFew;
    }
}
