/*
 * Keeps the client's version as one text, which the debug console lists and of which events carry
 * the first two numbers.
 */
using System.Globalization;
using Wumbles.DevTools;

namespace Wumbles.Analytics;

/// <summary>The client's version, which also stands in every event.</summary>
public sealed class NobiBeaconPackageVersions : IOnPackageVersionAdd
{
    private static readonly List<PackageVersion> versions = [new("Nobiworks NobiBeacon", "2.1.20", new DateOnly(2026, 1, 14))];
    /// <summary>
    /// "2.1.20" becomes 2, 1 and 20. Must stay below versions, since static fields are set in the
    /// order written.
    /// </summary>
    private static readonly int[] numbers = [.. versions[0].version.Split('.').Select(part => int.Parse(part, CultureInfo.InvariantCulture))];

    public static int GetMajorVersion() => numbers[0];

    public static int GetMinorVersion() => numbers[1];

    public void OnPackageVersionAdd() => DebugConsole.AddSDKVersion(versions);
}
