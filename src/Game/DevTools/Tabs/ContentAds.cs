/*
 * Shows a loading line until the app config and the ad services are both ready, then one row per
 * ad. OnStep drives both phases: while loadingAppConfigText exists it polls the two states, and
 * once it has destroyed that label the null field marks the rows as built. From then on each step
 * updates the rows and checks them against AdServices.unique_ads.
 */
using Wumbles.Ads;

namespace Wumbles.DevTools;

/// <summary>Which ads there are, how far they are loaded, and what the ads may know of the player.</summary>
public sealed class ContentAds : ConsoleTab
{
    private readonly List<AdServiceData> rows = [];
    private string lastAdInfo = "";
    private Label? lastAdInfoText;
    private Label? consentAgeInfo;
    private Label? loadingAppConfigText;

    public void UpdateLastAdInfo(string _text)
    {
        // Kept as well as shown, so a text that comes before Build is still there when Build makes
        // the label.
        lastAdInfo = _text;
        lastAdInfoText?.Text = _text;
    }

    public void UpdateInfo() => consentAgeInfo?.Text = $"Age over kids protection limit: {PrivacySettings.age_over_kids_protection_limit}\nConsent to collect data: {PrivacySettings.consent_to_collect_data}";

    protected override void Build()
    {
        lastAdInfoText = List.AddText(lastAdInfo);
        consentAgeInfo = List.AddText();
        loadingAppConfigText = List.AddText();
    }

    protected override void OnStep()
    {
        for (var i = 0; i < rows.Count; i++)
            rows[i].Update();
        if (loadingAppConfigText == null)
        {
            // The order counts too: the same ads in another order also rebuild the rows.
            if (!rows.Select(static row => row.Ad).SequenceEqual(AdServices.unique_ads))
                GenerateAdServicesData(); // the manager has begun anew
            return;
        }
        loadingAppConfigText.Text = Status;
        if (AppConfig.state != AppConfig.STATE_LOADED || AdServices.state != AdServices.STATE_ENABLED)
            return;
        loadingAppConfigText.Node.Destroy();
        loadingAppConfigText = null;
        // The privacy label is empty until now; later changes reach it only through UpdateInfo.
        UpdateInfo();
        GenerateAdServicesData();
    }

    private void GenerateAdServicesData()
    {
        foreach (var row in rows)
            row.Remove();
        rows.Clear();
        foreach (var ad in AdServices.unique_ads)
            rows.Add(new(List, ad));
    }

    private static string Status => AppConfig.state switch
    {
        AppConfig.STATE_LOADING => "Loading AppConfig...",
        AppConfig.STATE_FAILED => "Failed to load AppConfig.",
        AppConfig.STATE_DISABLED => "AppConfig is disabled.",
        _ => AdServices.state == AdServices.STATE_DISABLED ? "Ad services are disabled." : "Loading ad services",
    };
}
