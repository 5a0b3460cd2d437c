using System.Globalization;
using System.Text.RegularExpressions;

namespace Wumbles.Sdk;

/// <summary>A line in the developers' list of versions.</summary>
public sealed partial record PackageVersion(string name, string version, DateOnly? date = null)
{
    public string GetFormattedDate() => date?.ToString("MMMM dd, yyyy", CultureInfo.InvariantCulture) ?? "";

    /// <summary>From a class name: "AssetDeliveryPackage" gives "Asset Delivery Package".</summary>
    public string GetFormattedName() =>
        (WordStart().Replace(name, " ").Replace("Package", "", StringComparison.Ordinal).Trim() + " Package").Trim();

    public override string ToString() => $"{name}: {version} {GetFormattedDate()}";

    [GeneratedRegex("(?=[A-Z][a-z])")]
    private static partial Regex WordStart();
}
