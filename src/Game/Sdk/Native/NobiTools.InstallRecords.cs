/*
 * Handles the records that tell which app led to an install. The public methods pass records to
 * and from the bridge, which gives them as JSON. InitInstallTracker uses them once the bridge is
 * set: in a first run it drops old records, reports the first one that names this app, and clears
 * the rest for it.
 */
using Wumbles.Analytics;

namespace Wumbles.Sdk;

/// <summary>Which of the maker's apps sent somebody here.</summary>
public sealed partial class NobiTools
{
    private static readonly TimeSpan recordsKept = TimeSpan.FromHours(72);

    public List<InstallTrackerData>? GetInstallTrackerByTarget(string target) =>
        nobiTools.GetInstallTrackerByTarget(target) is { Length: > 0 } records ? SdkJson.Read<List<InstallTrackerData>>(records) : null;

    public void SaveInstallTracker(InstallTrackerData data) => nobiTools.SaveInstallTracker(data);

    public void RemoveInstallTackerByTarget(string target) => nobiTools.RemoveInstallTackerByTarget(target);

    public void RemoveInstallTackerBySource(string source) => nobiTools.RemoveInstallTackerBySource(source);

    /// <param name="time">Unix seconds.</param>
    public void RemoveInstallTackerOlderThan(long time) => nobiTools.RemoveInstallTackerOlderThan(time);

    public void SendEvent(InstallTrackerData data) => NobiBeaconListener.TrackInstall(data);

    private void InitInstallTracker()
    {
        if (!SavedData.first_run)
            return;
        // The limit is 259,200 seconds back: at Unix second 1,000,000 it is 740,800. Dropping
        // comes before the lookup, so that an outdated record isn't reported.
        RemoveInstallTackerOlderThan((Session.Clock.Calendar() - recordsKept).ToUnixTimeSeconds());
        var bundleId = SystemUtils.GetBundleID();
        if (GetInstallTrackerByTarget(bundleId) is [var first, ..])
            SendEvent(first);
        RemoveInstallTackerByTarget(bundleId);
    }
}
