namespace Activities.CountingGalaxy;

/// <summary>Which numbers are shown by dots to count, not by a numeral.</summary>
public enum DotsShown
{
    Never,
    InFirstTwoParts,

    /// <summary>Dots and numerals in one row.</summary>
    OnOddNumbersAndTen,
}
