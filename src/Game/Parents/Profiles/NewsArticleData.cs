namespace Wumbles.Parents;

/// <summary>An article for parents.</summary>
/// <param name="Date">As it is shown.</param>
/// <param name="ReadTimeDescription">Such as "3 min read".</param>
public sealed record NewsArticleData(string Title, string Date, string ReadTimeDescription, string Description, string Url, Sprite? GetThumbnail);
