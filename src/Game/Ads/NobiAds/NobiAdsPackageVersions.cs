/*
 * Gives the debug console a fixed list of versions, for the ad package and two libraries, when
 * OnPackageVersionAdd is called.
 */
using Wumbles.DevTools;

namespace Wumbles.Ads;

public sealed class NobiAdsPackageVersions : IOnPackageVersionAdd
{
    private static readonly List<PackageVersion> packageVersions =
        [new("Nobiworks NobiAds", "2.1.23", new DateOnly(2025, 12, 8)), new("Google Exoplayer SDK", "2.12.1"), new("Android GIF Drawable", "1.2.24")];

    public void OnPackageVersionAdd() => DebugConsole.AddSDKVersion(packageVersions);
}
