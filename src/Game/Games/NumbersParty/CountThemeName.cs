namespace Activities.NumbersParty;

/// <summary>What the Wumbles come in.</summary>
public enum CountThemeName
{
    Pinata = 0,
    Bubbles = 1,
    Balloons = 2,
}
