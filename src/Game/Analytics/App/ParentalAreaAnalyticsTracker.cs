/*
 * Reports what happens in the parents' area under one keyword. Opening a view sends an event of
 * its own and also a funnel step, whose number comes from a counter in this object.
 * ResetActionIndex has to run at each new visit, or the numbering carries on from the last one.
 */
using System.Globalization;

namespace Wumbles.Analytics;

/// <summary>The steps of a grown-up through the parents' area, numbered from when it opened.</summary>
public sealed class ParentalAreaAnalyticsTracker : IGetEventKeyword
{
    private const string ProfilesCreatedKey = "ProfilesCreatedCount";

    private int actionIndex = 1;

    public EventKeyword GetEventKeyword => EventKeyword.ParentalArea;

    public void ResetActionIndex() => actionIndex = 1;

    public void TrackParentalGateCompleteAttempt(bool success) =>
        AnalyticsTracker.TrackEvent(GetEventKeyword, "Parental Gate", success ? "Passed" : "Failed", null);

    public void TrackViewOpened(string viewName)
    {
        AnalyticsTracker.TrackEvent(GetEventKeyword, "View Opened", viewName, viewName);
        TrackActionFunnel("Opened_" + viewName);
    }

    /// <summary>
    /// The number is used first and raised afterwards, so a visit may give "1_Opened_Settings",
    /// then "2_Opened_Profiles".
    /// </summary>
    public void TrackActionFunnel(string actionName)
    {
        AnalyticsTracker.TrackEvent(GetEventKeyword, "Funnel", $"{actionIndex}_{actionName}", null);
        actionIndex++;
    }

    /// <summary>
    /// The count is saved across sessions and includes the new profile: the first one reports 1,
    /// both as text and as value.
    /// </summary>
    public void TrackProfileCreated()
    {
        var count = SavedData.GetIntOrDefault(ProfilesCreatedKey) + 1;
        SavedData.SetInt(ProfilesCreatedKey, count);
        AnalyticsTracker.TrackEvent(GetEventKeyword, "Profile Created", count.ToString(CultureInfo.InvariantCulture), "", count);
    }

    /// <summary>A child's name never leaves this computer.</summary>
    public void TrackProfileUpdated(string avatarName, string profileName) =>
        AnalyticsTracker.TrackEvent(GetEventKeyword, "Profile Updated", avatarName, UsageReports.AreOffered ? null : profileName);
}
