/*
 * Keeps the chosen activity, and the names of the last played activity and branch, in the current
 * session. SetCurrentActivityData fills all three; the two clearing methods then empty the
 * activity and the names independently. A scene gets its data through
 * TryConvertCurrentActivityData, as the type it expects.
 */
using System.Diagnostics.CodeAnalysis;

namespace Activities;

/// <summary>How the menu hands the chosen activity over to its scene, and finds it again when the child comes back.</summary>
public static class PersistentActivityData
{
    private sealed class State
    {
        public BaseActivityData? CurrentActivityData;
        public ActivityName LastPlayedActivityName = ActivityName.None;
        public BranchName LastPlayedBranchName = BranchName.Undefined;
    }

    private static State Now => Session.Current.Get<State>();

    public static bool IsActivityDataSet => Now.CurrentActivityData != null;

    public static ActivityName LastPlayedActivityName => Now.LastPlayedActivityName;

    public static BranchName LastPlayedBranchName => Now.LastPlayedBranchName;

    public static void SetCurrentActivityData(BaseActivityData activityData, BranchName branchName)
    {
        var now = Now;
        now.CurrentActivityData = activityData;
        // The name is stored apart from the data, so it outlives ClearCurrentActivityData.
        now.LastPlayedActivityName = activityData.ActivityName;
        now.LastPlayedBranchName = branchName;
    }

    /// <summary>The menu still remembers what was played last.</summary>
    public static void ClearCurrentActivityData() => Now.CurrentActivityData = null;

    public static void ClearLastPlayedActivityData()
    {
        Now.LastPlayedActivityName = ActivityName.None;
        Now.LastPlayedBranchName = BranchName.Undefined;
    }

    /// <summary>
    /// False both when no activity is set and when the one that is set has another type;
    /// IsActivityDataSet tells the two apart.
    /// </summary>
    public static bool TryConvertCurrentActivityData<T>([NotNullWhen(true)] out T? data) where T : BaseActivityData
    {
        data = Now.CurrentActivityData as T;
        return data != null;
    }
}
