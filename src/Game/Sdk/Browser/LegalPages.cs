namespace Wumbles.Sdk;

/// <summary>Where a legal text is: in the configuration, on the maker's pages, or packed with the app.</summary>
internal static class LegalPages
{
    public static void Show(string? configuredLink, string path, string packagedPage)
    {
        var host = SdkSettings.Current.LegalPagesHost;
        if (!string.IsNullOrEmpty(configuredLink))
            UrlOpener.Show(configuredLink);
        else if (host.Length > 0)
            UrlOpener.Show(host.TrimEnd('/') + path);
        else
            UrlOpener.ShowPackaged(packagedPage);
    }
}
