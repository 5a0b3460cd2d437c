namespace Wumbles.Analytics.Performance;

/// <summary>One band of a graph.</summary>
/// <param name="indicatorColor">For the tile beside the text while the value lies here.</param>
/// <param name="size">Its height, in virtual pixels.</param>
/// <param name="value">Its upper end.</param>
public sealed record GraphVerticalSection(Color color, Color indicatorColor, int size, int value);
