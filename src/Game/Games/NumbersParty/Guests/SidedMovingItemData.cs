namespace Activities.NumbersParty;

/// <param name="Side">The half of the screen to which these ways lead.</param>
public sealed record SidedMovingItemData(Direction Side, IReadOnlyList<MovingItemData> ItemData);
