using Wumbles.DevTools;

namespace Wumbles.Sdk;

public sealed class AssetDeliveryPackageVersions : IOnPackageVersionAdd
{
    public const string ASSET_DELIVERY_VERSION = "2.2.1";

    private static readonly List<PackageVersion> packageVersions =
    [
        new("Nobiworks AssetDelivery", "1.1.14", new DateOnly(2026, 1, 22)),
        new("Asset Delivery", ASSET_DELIVERY_VERSION),
    ];

    public void OnPackageVersionAdd() => DebugConsole.AddSDKVersion(packageVersions);
}
