namespace Activities.ColorCups;

/// <summary>One pour: so many layers from one glass into another.</summary>
public readonly record struct Pour(int From, int To, int Count);
