namespace Wumbles.Analytics;

/// <summary>Takes in a frame rate at each full minute.</summary>
public interface IFPSTrackerListener
{
    /// <summary>Whether it wants any at the moment.</summary>
    bool CanSendEvent();

    /// <param name="_second">Of this run.</param>
    void Track(int _second, int _totalFps, int _minuteFps);
}

/// <summary>Averages the frame rate over each minute, and over the whole run.</summary>
public static class FPSTrackerController
{
    private const double SECONDS_IN_MINUTE = 60;

    private sealed class State
    {
        public FrameCount Total;
        public FrameCount LastMinute;
        public int LastMinuteFps;
        public int LastTotalFps;
        public long MinutesPassed;
        public IFPSTrackerListener? FpsTracker;
        public Action<long, int, int>? FpsTracked;
    }

    private static State Current => Session.Current.Get<State>();

    /// <summary>Minutes of this run, average of the run, average of the last minute.</summary>
    public static event Action<long, int, int>? FpsTracked
    {
        add => Current.FpsTracked += value;
        remove => Current.FpsTracked -= value;
    }

    public static int LastMinuteFps { get => Current.LastMinuteFps; set => Current.LastMinuteFps = value; }

    public static int LastTotalFps { get => Current.LastTotalFps; set => Current.LastTotalFps = value; }

    public static long MinutesPassed { get => Current.MinutesPassed; set => Current.MinutesPassed = value; }

    public static void Init()
    {
        Current.Total = new();
        Current.LastMinute = new();
    }

    /// <summary>The first one stays.</summary>
    public static void SetFpsTracker(IFPSTrackerListener _tracker) => Current.FpsTracker ??= _tracker;

    public static void Update()
    {
        var state = Current;
        var time = TimeUtils.unscaled_delta_time;
        state.Total.Add(time);
        state.LastMinute.Add(time);
        if (state.Total.Seconds < (state.MinutesPassed + 1) * SECONDS_IN_MINUTE)
            return;
        state.MinutesPassed++;
        state.LastTotalFps = state.Total.Average;
        state.LastMinuteFps = state.LastMinute.Average;
        state.LastMinute = new();
        state.FpsTracked?.Invoke(state.MinutesPassed, state.LastTotalFps, state.LastMinuteFps);
        if (state.FpsTracker?.CanSendEvent() == true)
            state.FpsTracker.Track((int)(state.MinutesPassed * SECONDS_IN_MINUTE), state.LastTotalFps, state.LastMinuteFps);
    }
}
