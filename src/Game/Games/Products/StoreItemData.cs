namespace Activities.Products;

/// <summary>A product of the shop, eaten or drunk or neither.</summary>
/// <param name="Foot">How far below its middle it ends, in world units.</param>
public sealed record StoreItemData(StoreItemType Type, DrawingName Picture, bool IsEdible, bool IsDrinkable, float Foot);
