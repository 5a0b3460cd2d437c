/*
 * Sends one analytics event for each play-time mark a player reaches, with the ads seen so far.
 * Update first retries Init until the saved data is ready, then compares total play time with the
 * marks. The session's State holds an immutable record that is replaced after each report and
 * written to the saved data, also on quitting.
 */
using System.Globalization;
using Firebase.Analytics;

namespace Wumbles.Ads;

/// <summary>Reports how many ads a player has seen after half an hour of play, one, two and five hours.</summary>
public static class AdsPerMinuteTracker
{
    private const string ADS_OVER_TIME_SAVEDATA_KEY = "AdsPerMinute";

    private static readonly int[] minutesToTrack = [30, 60, 120, 300];

    private sealed class State
    {
        public bool Initialized;
        public AdsPerMinuteTrackerData? Data;
    }

    private static State Now => Session.Current.Get<State>();

    public static bool IsEnabled => Now.Data is { enabled: true };

    /// <summary>Counts only players that it has known from their first run on.</summary>
    public static void Init()
    {
        if (!SavedData.initialized || Now.Initialized)
            return;
        Now.Initialized = true;
        if (SavedData.first_run)
        {
            NobiLogger.Log("User first run, AdsPerMinuteTracker will be enabled.");
            Now.Data = new(enabled: true);
        }
        else
        {
            // Text that cannot be read gives null: then nothing is tracked or saved in this run.
            Now.Data = AdsPerMinuteTrackerData.Read(SavedData.GetJSON(ADS_OVER_TIME_SAVEDATA_KEY));
        }
    }

    public static void Update()
    {
        var state = Now;
        if (!state.Initialized)
        {
            Init();
            return;
        }
        if (state.Data is not { enabled: true } data)
            return;
        var minutes = SavedData.total_play_time / 60;
        foreach (var mark in minutesToTrack)
        {
            // Marks rise, and one is sent per call: with 30 reported and 130 minutes played, this
            // call sends 60 and the next 120.
            if (data.lastMinuteTracked >= mark || minutes < mark)
                continue;
            TrySendAdsWatchedEventUnique(mark);
            return;
        }
    }

    public static void OnApplicationQuit() => SaveData();

    private static void TrySendAdsWatchedEventUnique(int minutes)
    {
        var data = Now.Data!;
        FirebaseAnalytics.LogEvent(string.Create(CultureInfo.InvariantCulture, $"ads_in_{minutes}_mins"), ("rewardedWatched", data.CurrentRewarded),
            ("interstitialWatched", data.CurrentIntersitials), ("playableWatched", data.CurrentPlayables));
        Now.Data = data with { lastMinuteTracked = minutes };
        SaveData();
    }

    private static void SaveData()
    {
        // The text includes this run's ads while the record keeps the earlier totals, so saving
        // twice counts nothing twice: 10 before and 3 now are written as 13 each time. Cleared
        // data is not written back.
        if (Now.Data is { } data && !SavedData.IsCleared)
            SavedData.SetJSON(ADS_OVER_TIME_SAVEDATA_KEY, data.ToString());
    }
}
