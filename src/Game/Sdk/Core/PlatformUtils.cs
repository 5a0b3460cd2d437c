namespace Wumbles.Sdk;

public static class PlatformUtils
{
    /// <summary>The name that the maker's servers know this app's platform by, on a desktop too.</summary>
    public const string Name = "android";

    public static string GetCurrentPlatformName(string @default = "") => Name;
}
