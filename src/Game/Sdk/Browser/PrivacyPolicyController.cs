namespace Wumbles.Sdk;

/// <summary>An app that shows its privacy policy in its own way.</summary>
public interface ICustomPrivacyHandler
{
    void Show();
}

public static class PrivacyPolicyController
{
    private sealed class Slot
    {
        public ICustomPrivacyHandler? Handler;
    }

    /// <summary>Empty when no host is set: then the packaged page is shown.</summary>
    public static string PRIVACY_POLICY_NOBIWORKS => LegalPages.Address("/privacy_policy/embedded");

    public static ICustomPrivacyHandler? CustomPrivacyPolicyHandler
    {
        get => Session.Current.Get<Slot>().Handler;
        set => Session.Current.Get<Slot>().Handler = value;
    }

    public static void Show()
    {
        if (CustomPrivacyPolicyHandler is { } handler)
            handler.Show();
        else
            LegalPages.Show(GetPrivacyPolicyURL(), "privacy.txt");
    }

    public static string GetPrivacyPolicyURL() =>
        AppConfig.settings?.privacy_policy_link is { Length: > 0 } link ? link : PRIVACY_POLICY_NOBIWORKS;
}
