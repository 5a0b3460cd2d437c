/*
 * Reports the logo package's name and version to the debug console, and tests under the same
 * display name that the app's scene list begins with the logo.
 */
using Wumbles.DevTools;

namespace Wumbles.Shell.Logo;

public sealed class NobiworksIntroPackageVersions : IOnPackageVersionAdd
{
    public const string DisplayName = "Nobiworks Intro";

    private static readonly List<PackageVersion> packageVersions = [new(DisplayName, "1.1.5", new DateOnly(2026, 2, 11))];

    public void OnPackageVersionAdd() => DebugConsole.AddSDKVersion(packageVersions);
}

/// <summary>
/// Looks only at the order of the scene list; no scene is built or opened.
/// </summary>
public sealed class NobiworksIntroTest : IntegrationTest
{
    public override string name => NobiworksIntroPackageVersions.DisplayName;

    /// <summary>The logo must be the first scene of the app.</summary>
    public override IntegrationTestOutcome CheckIfPackagesWereAdded() =>
        SceneList.All[0].Name == LogoScene.Name ? IntegrationTestOutcome.Succeeded : IntegrationTestOutcome.Failed;
}
