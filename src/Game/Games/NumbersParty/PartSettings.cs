namespace Activities.NumbersParty;

/// <param name="Number">How many Wumbles come, and the numeral that counts them.</param>
/// <param name="JoinsRow">They sit down beside those of the round before.</param>
public readonly record struct PartSettings(NumberName Number, CountThemeName Theme, bool JoinsRow = false);
