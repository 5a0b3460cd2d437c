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
            LegalPages.Show(AppConfig.settings?.privacy_policy_link, "/privacy_policy/embedded", "privacy.txt");
    }
}
