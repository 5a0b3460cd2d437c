/*
 * Steps through a list of activities, with the list, the position and the on switch kept in the
 * current session. SetSequenceActive starts it, and each TryGetNextActivity moves on by one,
 * shuffling when the end is reached.
 */
using System.Diagnostics.CodeAnalysis;

namespace Activities;

/// <summary>Several activities that are played one after the other, mixed anew after each round.</summary>
public static class PersistentSequenceData
{
    private sealed class State
    {
        public bool IsSequenceActive;
        public List<BaseActivityData> ActiveActivities = [];
        public int CurrentActivityIndex;
    }

    private static State Now => Session.Current.Get<State>();

    public static bool IsSequenceActive
    {
        get => Now.IsSequenceActive;
        set => Now.IsSequenceActive = value;
    }

    public static void SetSequenceActive(List<BaseActivityData> activities)
    {
        // The list itself is kept, not a copy, so later shuffles also reorder it for the caller.
        Now.ActiveActivities = activities;
        Now.CurrentActivityIndex = 0;
        Now.IsSequenceActive = true;
    }

    public static bool TryGetNextActivity([NotNullWhen(true)] out BaseActivityData? activity)
    {
        var now = Now;
        activity = null;
        if (!now.IsSequenceActive || now.ActiveActivities.Count == 0)
            return false;
        // Moves before it reads, so the first call gives the second activity. With three, the
        // calls give index 1, 2, then 0 of the shuffled list.
        now.CurrentActivityIndex++;
        if (now.CurrentActivityIndex >= now.ActiveActivities.Count)
        {
            now.CurrentActivityIndex = 0;
            now.ActiveActivities.Shuffle();
        }
        activity = now.ActiveActivities[now.CurrentActivityIndex];
        return true;
    }
}
