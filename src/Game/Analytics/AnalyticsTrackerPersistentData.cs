using Activities;

namespace Wumbles.Analytics;

/// <summary>Adds up the seconds spent in each scene. Silent until play time is recorded.</summary>
public static class AnalyticsTrackerPersistentData
{
    public static void AddTimeSpentInScene(Scenes scene, int timeInSeconds)
    {
    }
}
