namespace Activities.CountingGalaxy;

/// <param name="PossibleOrdering">All of them come in turn.</param>
public sealed record DifficultyDataCountingGalaxy(IReadOnlyList<OrderOfCounting> PossibleOrdering, DotsShown Dots) : BaseDifficultyData
{
    /// <summary>Outlives the scene, so that another play begins with something else.</summary>
    private sealed class Cycle
    {
        public readonly List<int> Shuffled = [];
        public int UsedOrderIndex;
    }

    public bool HasDots(int partIndex, int number) => Dots switch
    {
        DotsShown.InFirstTwoParts => partIndex < 2,
        DotsShown.OnOddNumbersAndTen => number % 2 == 1 || number == 10,
        _ => false,
    };

    /// <summary>For one play.</summary>
    public IReadOnlyList<ObjectSkinName> GetNextOrderOfCounting()
    {
        if (PossibleOrdering.Count == 0)
        {
            Log.Error("No possible ordering defined for Counting Galaxy activity!");
            return [];
        }
        var cycle = Session.Current.Get<Cycle>();
        if (cycle.UsedOrderIndex == 0 || cycle.Shuffled.Count != PossibleOrdering.Count)
        {
            cycle.Shuffled.Clear();
            cycle.Shuffled.AddRange(Enumerable.Range(0, PossibleOrdering.Count));
            cycle.Shuffled.Shuffle();
        }
        cycle.UsedOrderIndex = (cycle.UsedOrderIndex + 1) % PossibleOrdering.Count;
        return PossibleOrdering[cycle.Shuffled[cycle.UsedOrderIndex]].Order;
    }

    /// <summary>All ways to put so many of these kinds in a row.</summary>
    public static IReadOnlyList<OrderOfCounting> AllOrders(int length, params ObjectSkinName[] kinds) => length == 0
        ? [new([])]
        : [.. AllOrders(length - 1, kinds).SelectMany(before => kinds.Except(before.Order), (before, next) => new OrderOfCounting([.. before.Order, next]))];
}
