namespace Activities.NumbersParty;

/// <param name="Number">How many Wumbles come, and the numeral that counts them.</param>
public readonly record struct PartSettings(NumberName Number, CountThemeName Theme);
