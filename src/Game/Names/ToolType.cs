namespace Activities;

/// <summary>For cleaning teeth.</summary>
public enum ToolType
{
    None = 0,
    Toothbrush = 1,
    Toothpaste = 2,
    Floss = 3,
    Mouthwash = 4,
    MouthwashCup = 5,
    TongueScraper = 6,
}
