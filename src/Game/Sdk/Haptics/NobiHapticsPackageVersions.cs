using Wumbles.DevTools;

namespace Wumbles.Sdk;

public sealed class NobiHapticsPackageVersions : IOnPackageVersionAdd
{
    private static readonly List<PackageVersion> versions = [new("Nobiworks NobiHaptics", "1.1.1", new DateOnly(2025, 11, 24))];

    public void OnPackageVersionAdd() => DebugConsole.AddSDKVersion(versions);
}
