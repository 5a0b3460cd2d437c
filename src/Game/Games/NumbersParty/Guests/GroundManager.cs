namespace Activities.NumbersParty;

/// <summary>Where guests hang until they are let out, and where on the lawn they land.</summary>
/// <param name="isCakeHigh">Then nobody hangs above it.</param>
public sealed class GroundManager(bool isCakeHigh) : Component
{
    /// <summary>Below somebody who hangs so low, whoever lands must be small.</summary>
    private const float LowY = -1.5f;

    private static readonly Vector3[] placesOfFew = [Props.At(1510, 540), Props.At(1765, 262), Props.At(1510, 262), Props.At(1765, 540)];
    private static readonly Vector3[] besideHighCake =
    [
        Props.At(1560, 270), Props.At(1800, 270), Props.At(1560, 512), Props.At(1800, 512), Props.At(1560, 754), Props.At(1800, 754), Props.At(850, 240),
    ];

    private static readonly Vector3[] everywhere =
    [
        Props.At(1560, 270), Props.At(1800, 270), Props.At(370, 262), Props.At(610, 262), Props.At(1560, 512),
        Props.At(1800, 512), Props.At(1560, 754), Props.At(1800, 754), Props.At(850, 262), Props.At(1090, 262),
    ];

    /// <summary>In the order in which they fill up, two neighbours each. Nobody covers anybody, and none hangs below the menu button: a hasty finger would leave the game.</summary>
    public IReadOnlyList<Vector3> SpawnPositions => isCakeHigh ? besideHighCake : everywhere;

    /// <summary>A few who float up have room to be large: where they hang, and their size.</summary>
    public static bool TryMakeRoom(int guests, int index, out Vector3 place, out float size)
    {
        var areFew = guests <= placesOfFew.Length;
        (place, size) = areFew ? (placesOfFew[index], 0.85f) : default;
        return areFew;
    }

    /// <summary>Where whoever was caught last stands.</summary>
    public static Vector3 Lawn { get; } = Props.At(1520, 1030);

    public static float SizeOnLawn(IEnumerable<CatchItem> guests) => guests.Any(static guest => guest.HangingPlace.Y < LowY) ? 0.66f : 1;
}
