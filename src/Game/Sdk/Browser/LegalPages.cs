namespace Wumbles.Sdk;

/// <summary>The maker's legal texts: on the web, where that is set up, or packed with the app.</summary>
internal static class LegalPages
{
    /// <returns>Empty when no host is set.</returns>
    public static string Address(string path) =>
        SdkSettings.Current.LegalPagesHost is { Length: > 0 } host ? host.TrimEnd('/') + path : "";

    public static void Show(string url, string packagedPage)
    {
        if (url.Length > 0)
            UrlOpener.Show(url);
        else
            UrlOpener.ShowPackaged(packagedPage);
    }
}
