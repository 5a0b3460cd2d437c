namespace Activities.VuzaDadaraz;

/// <summary>Where it lies, and so how it looks.</summary>
public enum SockPileType
{
    None = 0,

    /// <summary>Or in the hand, on its way there or back.</summary>
    InsideWasherDryer = 1,

    /// <summary>Clean.</summary>
    YellowBasket = 2,

    /// <summary>Dirty.</summary>
    BasketBeginning = 3,
}
