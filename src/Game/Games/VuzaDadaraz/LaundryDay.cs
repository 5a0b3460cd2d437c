namespace Activities.VuzaDadaraz;

/// <summary>What is done before the pairs. Who knows it all by heart does a part of it each day, another one every time.</summary>
public sealed record LaundryDay(bool Washes, bool Dries, bool Sorts)
{
    private static readonly LaundryDay whole = new(true, true, true);
    private static readonly LaundryDay[] parts = [new(true, true, false), new(false, true, false), new(false, false, true)]; // what is wet never goes to the drawer

    public static LaundryDay Of(int level, bool isWhole) => isWhole ? whole : parts[(level + 1) % parts.Length];
}
