namespace Utility;

/// <summary>Opens the pages that parents may read before they agree.</summary>
public static class TermsAndPrivacy
{
    public static void OpenPrivacyPolicyLink() => PrivacyPolicyController.Show();

    public static void OpenTermsOfServiceLink() => TermsController.OpenTermsOfServicePage();
}
