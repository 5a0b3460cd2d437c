namespace Wumbles.Parents;

/// <summary>A worksheet to print.</summary>
public sealed record PrintableData(string Title, string Url, Sprite? GetThumbnail);
