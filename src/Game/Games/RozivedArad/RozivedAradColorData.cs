namespace Activities.RozivedArad;

/// <param name="ColorValue">Of big eggs, and of letters on small ones.</param>
/// <param name="TextColorValue">Of the letter in a prize's words: dark enough to read, and never purple, as the words are.</param>
public sealed record RozivedAradColorData(RozivedAradColorName ColorName, Color ColorValue, Color TextColorValue);
