namespace Activities.Products;

public enum StoreItemState
{
    /// <summary>On its shelf or in a hand.</summary>
    Default = 0,

    /// <summary>Counted by the scanner.</summary>
    Scanned = 1,

    /// <summary>Held over the cart.</summary>
    OnShoppingCart = 2,

    /// <summary>Held over the customer.</summary>
    OnCustomer = 3,
}
