namespace Activities.CountAndFly;

/// <param name="Prefab">Makes one without a look of its own; an Init gives it that.</param>
/// <param name="PrewarmCount">How many there are from the beginning.</param>
public sealed record CountAndFlyObjectPool(EquationObjectType Type, Func<Node, Component> Prefab, int PrewarmCount = 3);
