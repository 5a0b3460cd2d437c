/*
 * Describes links per platform, with a switch for the platform and one for each link, and tests a
 * link against an entry.
 */
namespace Wumbles.Sdk;

/// <summary>Which links are followed, for each platform.</summary>
public sealed record DeepLinkConfigObject(IReadOnlyList<PlatformDeepLinkData> platform_deep_link_data);

public sealed record PlatformDeepLinkData(string platform, IReadOnlyList<DeepLinkData> deep_links)
{
    public bool enabled { get; init; } = true;
}

public sealed record DeepLinkData(string scheme, string authority, string route)
{
    public bool enabled { get; init; } = true;

    /// <summary>
    /// Case counts only in the path: route "toys" takes "/toys/" but not "/Toys".
    /// </summary>
    public bool Matches(Uri link) =>
        scheme.Equals(link.Scheme, StringComparison.OrdinalIgnoreCase)
        && authority.Equals(link.Authority, StringComparison.OrdinalIgnoreCase)
        && route.Trim('/') == link.AbsolutePath.Trim('/');
}
