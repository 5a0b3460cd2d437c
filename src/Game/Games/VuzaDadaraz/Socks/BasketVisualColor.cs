namespace Activities.VuzaDadaraz;

public enum BasketVisualColor
{
    None = 0,

    /// <summary>The laundry's own.</summary>
    Orange = 1,

    /// <summary>For colourful socks.</summary>
    Red = 2,

    /// <summary>For white socks.</summary>
    Blue = 3,
}
