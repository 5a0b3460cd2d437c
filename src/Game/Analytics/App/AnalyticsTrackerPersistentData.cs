/*
 * Keeps a count of seconds for each scene in SavedData, where it outlives the session.
 * AddTimeSpentInScene adds to it during play; on waking, from the second session on, the counts
 * are summed, set back to zero and reported as one total.
 */
namespace Wumbles.Analytics;

/// <summary>Adds up the seconds spent in each scene; the next start reports them.</summary>
public sealed class AnalyticsTrackerPersistentData : Singleton<AnalyticsTrackerPersistentData>
{
    public static void AddTimeSpentInScene(Scenes scene, int timeInSeconds)
    {
        if (Instance != null && !SavedData.IsCleared)
            SavedData.SetInt(Key(scene), SavedData.GetIntOrDefault(Key(scene)) + timeInSeconds);
    }

    public void TrackPreviousSessionData()
    {
        var total = 0;
        foreach (var scene in Enum.GetValues<Scenes>())
        {
            // Scenes without a positive count are passed over and not written.
            if (SavedData.GetIntOrDefault(Key(scene)) is not (> 0 and var seconds))
                continue;
            total += seconds;
            // Without this the next start would count the same seconds again.
            SavedData.SetInt(Key(scene), 0);
        }
        AnalyticsTracker.TrackSessionPlaytime(total);
    }

    protected override void ValidAwake()
    {
        Node.KeepAcrossScenes();
        if (SavedData.session_num > 1)
            TrackPreviousSessionData();
    }

    private static string Key(Scenes scene) => "secondsSpent_" + scene;
}
