namespace Activities.CountingGalaxy;

/// <summary>Which kinds are counted one after the other.</summary>
public readonly record struct OrderOfCounting(params IReadOnlyList<ObjectSkinName> Order);
