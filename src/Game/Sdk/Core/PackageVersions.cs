using Wumbles.Ads;
using Wumbles.Analytics;
using Wumbles.DevTools;
using Wumbles.Shell.Logo;

namespace Wumbles.Sdk;

/// <summary>Each package of the app's services has one and hands its versions to the developers' console.</summary>
public interface IOnPackageVersionAdd
{
    void OnPackageVersionAdd();
}

/// <summary>The packages in this app. The console asks them for their versions when it starts.</summary>
public static class PackageVersions
{
    private static readonly IOnPackageVersionAdd[] packages =
    [
        new NobiworksBasePackageVersions(),
        new NobiHapticsPackageVersions(),
        new AssetDeliveryPackageVersions(),
        new NobiworksIntroPackageVersions(),
        new NobiBeaconPackageVersions(),
        new FirebaseAnalyticsPackageVersions(),
        new FirebaseCorePackageVersions(),
        new SingularPackageVersions(),
        new NobiAdsPackageVersions(),
    ];

    public static void Init()
    {
        foreach (var package in packages)
            package.OnPackageVersionAdd();
    }
}

public sealed class NobiworksBasePackageVersions : IOnPackageVersionAdd
{
    private static readonly List<PackageVersion> versions = [new("Nobiworks Base", "2.1.120", new DateOnly(2026, 4, 1))];

    public void OnPackageVersionAdd() => DebugConsole.AddSDKVersion(versions);
}
