namespace Wumbles.Analytics;

/// <summary>
/// The parents' switch "Send usage reports". Without an address in the settings reports stay on this computer and there
/// is nothing to ask; with one, nothing is recorded or sent until a grown-up has said yes.
/// </summary>
public static class UsageReports
{
    /// <summary>True when the switch is to be shown.</summary>
    public static bool AreOffered => SdkSettings.Current.AnalyticsHost.Length > 0;

    /// <summary>The switch, off at first. Kept for the next start.</summary>
    public static bool AreAllowed
    {
        get => SavedData.GetIntOrDefault(PrivacySettings.GAVE_CONSENT_TO_COLLECT_DATA_KEY) == 1;
        set
        {
            PrivacySettings.SetDataCollectionConsent(value, byGrownUp: true);
            NobiBeaconWrapper.instance?.FollowConsent();
        }
    }

    /// <summary>Whether events are taken at all.</summary>
    public static bool AreMade => !AreOffered || AreAllowed;
}
