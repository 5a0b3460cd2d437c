namespace Activities.Products;

/// <summary>A product of the shop. At most one of the two can be said of it.</summary>
public sealed record StoreItemData(StoreItemType Type, DrawingName Picture, bool IsEdible, bool IsDrinkable);
