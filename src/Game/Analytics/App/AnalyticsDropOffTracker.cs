namespace Wumbles.Analytics;

/// <summary>Funnels that belong to no activity.</summary>
public enum DropOffPointContext
{
    Global = 0,
    LandingScreen = 1,
    MainMap = 2,
}

/// <summary>
/// Reports how far a child gets: numbered points of a funnel, which is an activity at one difficulty or a place of its
/// own. A funnel reports only during the run in which it began. Without consent none begins.
/// </summary>
public static class AnalyticsDropOffTracker
{
    public enum ContextState
    {
        None = 0,
        Started = 1,
        Completed = 2,
    }

    private sealed class Run
    {
        /// <summary>Points that each funnel has reported.</summary>
        public readonly Dictionary<string, int> DropOffPointIndexes = new(StringComparer.OrdinalIgnoreCase);
    }

    public static void TryTrackActivityDropOffPoint(ActivityName activity, DifficultyRating difficulty, string pointLabel, int playtimeInSeconds)
    {
        if (TryCount(Funnel(activity, difficulty), pointLabel, out var fullLabel))
            AnalyticsTracker.TrackActivityDropOffPoint(activity, difficulty, fullLabel, playtimeInSeconds);
    }

    public static void TryTrackDropOffPoint(DropOffPointContext context, string pointLabel, int playtimeInSeconds)
    {
        if (TryCount(context.ToString(), pointLabel, out var fullLabel))
            AnalyticsTracker.TrackDropOffPoint(context.ToString(), fullLabel, playtimeInSeconds);
    }

    public static void TryStopTrackActivityDropOff(ActivityName activity, DifficultyRating difficulty) =>
        Save(Funnel(activity, difficulty), ContextState.Completed);

    public static void TryStopTrackDropOff(DropOffPointContext context) => Save(context.ToString(), ContextState.Completed);

    private static string Funnel(ActivityName activity, DifficultyRating difficulty) => $"{activity}_{difficulty}";

    private static string Key(string funnel) => "DropOff_State_" + funnel;

    private static void Save(string funnel, ContextState state)
    {
        if (UsageReports.AreMade)
            SavedData.SetInt(Key(funnel), (int)state);
    }

    private static bool TryCount(string funnel, string pointLabel, out string fullLabel)
    {
        fullLabel = "";
        if (!UsageReports.AreMade)
            return false;
        var indexes = Session.Current.Get<Run>().DropOffPointIndexes;
        var state = (ContextState)SavedData.GetIntOrDefault(Key(funnel));
        if (!indexes.TryGetValue(funnel, out var count) && state == ContextState.Started)
        {
            Save(funnel, ContextState.Completed); // an earlier run left it open
            return false;
        }
        if (state == ContextState.Completed)
            return false;
        if (count == 0)
            Save(funnel, ContextState.Started);
        indexes[funnel] = count + 1;
        fullLabel = $"{count + 1}. {pointLabel}";
        return true;
    }
}
