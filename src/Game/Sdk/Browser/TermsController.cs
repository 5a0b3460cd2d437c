namespace Wumbles.Sdk;

public static class TermsController
{
    public static void OpenTermsOfServicePage() => LegalPages.Show(AppConfig.settings?.terms_of_use_link, "/terms/embedded", "terms.txt");
}
