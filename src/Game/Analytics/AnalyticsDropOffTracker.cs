using Activities;

namespace Wumbles.Analytics;

/// <summary>Funnels that belong to no activity.</summary>
public enum DropOffPointContext
{
    Global = 0,
    LandingScreen = 1,
    MainMap = 2,
}

/// <summary>Reports how far a child got in an activity. Silent until funnels are recorded.</summary>
public static class AnalyticsDropOffTracker
{
    public static void TryTrackActivityDropOffPoint(ActivityName activity, DifficultyRating difficulty, string pointLabel, int playtimeInSeconds)
    {
    }

    public static void TryTrackDropOffPoint(DropOffPointContext context, string pointLabel, int playtimeInSeconds)
    {
    }

    public static void TryStopTrackActivityDropOff(ActivityName activity, DifficultyRating difficulty)
    {
    }

    public static void TryStopTrackDropOff(DropOffPointContext context)
    {
    }
}
