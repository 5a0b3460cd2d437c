namespace Wumbles.Sdk;

public static class TermsController
{
    /// <summary>Empty when no host is set: then the packaged page is shown.</summary>
    public static string DEFAULT_URL => LegalPages.Address("/terms/embedded");

    public static void OpenTermsOfServicePage() => LegalPages.Show(GetTermsURL(), "terms.txt");

    public static string GetTermsURL() => AppConfig.settings?.terms_of_use_link is { Length: > 0 } link ? link : DEFAULT_URL;
}
