using System.Globalization;

namespace Wumbles.Analytics;

/// <summary>Events of the app's life: the first start, each start, the beginning of play, and how long it lasts.</summary>
public sealed class DefaultEventsTracker : Component
{
    private const char SEPARATOR = '-';
    private const string SAVED_DATA_PING_KEY = "nobibeacon_ping_last_timestamp";
    private const string UnsentTimeKey = "nobibeacon_gameplay_time_unsent";
    private const string UnsentSessionKey = "nobibeacon_gameplay_time_unsent_session";
    private const string SAVED_DATA_FIRST_OPEN_KEY = "nobibeacon_first_open_event_sent";

    public enum FirstOpenEventStatusEnum
    {
        Disabled = 0,
        MarkedToSend = 1,
        EventSent = 2,
    }

    private int clickCount;
    private bool sessionStartTracked;
    private EventConfig? pingConfig;
    private (int Clicks, float Seconds)? sessionMinimum;
    private double lastEventTime = -1;

    private sealed class Played
    {
        public double Seconds;
    }

    /// <summary>Seconds of this run.</summary>
    public static double GameplayTimer
    {
        get => Session.Current.Get<Played>().Seconds;
        private set => Session.Current.Get<Played>().Seconds = value;
    }

    private static FirstOpenEventStatusEnum FirstOpenEventStatus
    {
        get => (FirstOpenEventStatusEnum)SavedData.GetIntOrDefault(SAVED_DATA_FIRST_OPEN_KEY);
        set => SavedData.SetInt(SAVED_DATA_FIRST_OPEN_KEY, (int)value);
    }

    private static double PingTimer => SavedData.total_play_time;

    private double LastEventTime
    {
        get => lastEventTime >= 0 ? lastEventTime : lastEventTime = SavedData.GetDouble(SAVED_DATA_PING_KEY);
        set
        {
            lastEventTime = value;
            if (!SavedData.IsCleared)
                SavedData.SetDouble(SAVED_DATA_PING_KEY, value);
        }
    }

    public static void Init() => Session.Current.Kept.Add("[NOBIBEACON DEFAULT EVENTS]").Add(new DefaultEventsTracker());

    protected override void OnStarted()
    {
        if (SavedData.first_run)
            FirstOpenEventStatus = FirstOpenEventStatusEnum.MarkedToSend;
        if (FirstOpenEventStatus == FirstOpenEventStatusEnum.MarkedToSend)
            DefaultEvents.TrackFirstOpen(OnFirstOpenSent);
        DefaultEvents.TrackAppOpen();
        if (SavedData.GetDouble(UnsentTimeKey) is > 0 and var lastTime)
        {
            DefaultEvents.TrackGameplayTime(lastTime, SavedData.GetIntOrDefault(UnsentSessionKey, SavedData.session_num - 1));
            SavedData.DeleteKey(UnsentTimeKey);
            SavedData.DeleteKey(UnsentSessionKey);
        }
        Session.Paused += OnPause;
        Session.Quitting += KeepTime;
        if (NobiBeaconWrapper.IsInitialized)
            ReadConfig();
        else
            NobiBeaconWrapper.OnInitialized += ReadConfig;
    }

    protected override void OnDestroyed()
    {
        Session.Paused -= OnPause;
        Session.Quitting -= KeepTime;
        NobiBeaconWrapper.OnInitialized -= ReadConfig;
    }

    protected override void OnStep()
    {
        GameplayTimer += TimeUtils.capped_unscaled_delta_time;
        if (!sessionStartTracked)
            WatchForSessionStart();
        if (pingConfig != null)
            WatchForPing(pingConfig);
    }

    private static void OnFirstOpenSent(SendResult result)
    {
        if (result == SendResult.Success)
            FirstOpenEventStatus = FirstOpenEventStatusEnum.EventSent;
    }

    private void ReadConfig()
    {
        pingConfig = NobiBeaconWrapper.GetConfigForEvent("ping");
        if (NobiBeaconWrapper.GetConfigForEvent("session_start") is { } session)
            sessionMinimum = (session.GetInt("minClicks", 3), session.GetFloat("minSessionLength", 5));
    }

    private void OnPause(bool paused)
    {
        if (paused)
            DefaultEvents.TrackGameplayTime(GameplayTimer);
    }

    // A program that ends waits for no server: the next start tells it.
    private void KeepTime()
    {
        if (!UsageReports.AreMade || SavedData.IsCleared)
            return;
        SavedData.SetDouble(UnsentTimeKey, GameplayTimer);
        SavedData.SetInt(UnsentSessionKey, SavedData.session_num);
    }

    private void WatchForSessionStart()
    {
        var touches = Session.Input.Touches;
        for (var i = 0; i < touches.Count; i++)
        {
            if (touches[i] is { Id: 0, Phase: TouchPhase.Began })
                clickCount++;
        }
        if (sessionMinimum is not { } minimum || clickCount < minimum.Clicks || GameplayTimer < minimum.Seconds)
            return;
        sessionStartTracked = true;
        DefaultEvents.TrackSessionStart();
    }

    private void WatchForPing(EventConfig config)
    {
        var time = PingTimer;
        var interval = GetPingRange(config, time);
        if (interval < 1 || LastEventTime + interval >= time || (long)time % interval != 0)
            return;
        LastEventTime = time;
        DefaultEvents.TrackPingEvent(GameplayTimer);
    }

    /// <summary>How often to tell, which depends on how long the child has played in all: "0-600" = "60".</summary>
    /// <returns>Seconds, or -1 for never.</returns>
    private static int GetPingRange(EventConfig config, double time)
    {
        foreach (var pair in config.pr)
        {
            var dash = pair.k.IndexOf(SEPARATOR);
            if (dash >= 0 && TryRead(pair.k.AsSpan(0, dash), out var min) && TryRead(pair.k.AsSpan(dash + 1), out var max)
                && TryRead(pair.v, out var interval) && time - interval > min && time - interval < max)
                return interval;
        }
        return -1;
    }

    private static bool TryRead(ReadOnlySpan<char> text, out int number) => int.TryParse(text, CultureInfo.InvariantCulture, out number);
}
