namespace Activities.VuzaDadaraz;

/// <param name="BasketSockAmount">With the two that are sorted to show how.</param>
/// <param name="DrawerSockPairs">How many pairs each round has. The drawer holds eight in all.</param>
public sealed record DifficultyData_VuzaDadaraz(int BasketSockAmount, params IReadOnlyList<int> DrawerSockPairs) : BaseDifficultyData;
