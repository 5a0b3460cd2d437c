/*
 * Waits, samples the frame rate for ten seconds and hands the average on. StartMeasuring runs a
 * delay routine that ends in BeginMeasuring; OnStep then feeds the FrameCount until Finish passes
 * its average to Report. A key in SavedData marks a location as done, and both BeginMeasuring and
 * Report look at it. The session's Slot holds the one live instance, and a second one destroys
 * itself in OnCreated.
 */
using System.Globalization;
using Wumbles.DevTools;

namespace Wumbles.Analytics;

/// <summary>Measures how smoothly a place runs, once for each installation, and reports it.</summary>
public sealed class SceneFPSTracker : Component
{
    private const float DEFAULT_DELAY = 5;
    private const float DEFAULT_MEASURE_DURATION = 10;
    private const float DEFAULT_TEXT_SHOW_DURATION = 10;

    private sealed class Slot
    {
        public SceneFPSTracker? Instance;
    }

    /// <summary>
    /// A mutable struct that adds up in place, so call Add on this field and not on a copy.
    /// BeginMeasuring renews it, which also sets the picture count it starts from.
    /// </summary>
    private FrameCount measured;
    private bool measuringInProgress;
    private Routine? waiting;
    private Label? debugText;

    public bool autoStart { get; init; } = true;

    /// <summary>"default" stands for the scene's name.</summary>
    public string locationName { get; set; } = "default";

    /// <summary>With the average of each measurement.</summary>
    public event Action<int>? FpsTracked;

    /// <summary>
    /// Worked out anew at each call, so a change of locationName or scene also changes the save
    /// key. " Default " counts as the default, but another name is returned untrimmed.
    /// </summary>
    public string GetTrackingLocation =>
        locationName.Trim().Equals("default", StringComparison.OrdinalIgnoreCase) ? Session.SceneName : locationName;

    public string GetFormattedSaveKey => "tracked FPS_" + GetTrackingLocation;

    public bool IsAlreadyTracked => SavedData.HasKey(GetFormattedSaveKey);

    public void StartMeasuring() => StartMeasuring(DEFAULT_DELAY);

    public void StartMeasuring(float customDelay, string customLocation)
    {
        locationName = customLocation;
        StartMeasuring(customDelay);
    }

    public void StartMeasuring(float _customDelay)
    {
        // Drops a delay that is still running, so that two calls in a row lead to one
        // BeginMeasuring.
        waiting?.Stop();
        waiting = Run(Later(_customDelay, BeginMeasuring));
    }

    public void StopMeasuring(bool _shouldTrack)
    {
        if (measuringInProgress)
            Finish(_shouldTrack);
    }

    protected override void OnCreated()
    {
        var slot = Session.Get<Slot>();
        if (slot.Instance is { IsDestroyed: false })
        {
            NobiLogger.LogWarning("Found another SceneFPSTracker instance, destroying this script...");
            Destroy();
            return;
        }
        slot.Instance = this;
    }

    protected override void OnStarted()
    {
        // A duplicate that OnCreated has destroyed must not begin a measurement.
        if (autoStart && !IsDestroyed)
            StartMeasuring();
    }

    protected override void OnStep()
    {
        if (!measuringInProgress)
            return;
        // Tested before adding, so the step after the one that reaches ten seconds finishes.
        if (measured.Seconds >= DEFAULT_MEASURE_DURATION)
            Finish(true);
        else
            measured.Add(TimeUtils.capped_unscaled_delta_time);
    }

    protected override void OnDestroyed()
    {
        var slot = Session.Get<Slot>();
        // A duplicate also comes through here when it is destroyed, and must not clear the slot of
        // the instance that stays.
        if (slot.Instance == this)
            slot.Instance = null;
    }

    private static IEnumerator<Wait?> Later(float seconds, Action action)
    {
        yield return Wait.RealSeconds(seconds);
        action();
    }

    private void BeginMeasuring()
    {
        if (IsAlreadyTracked)
        {
            NobiLogger.Log($"FPS already tracked in '{GetTrackingLocation}'");
            return;
        }
        NobiLogger.Log($"Started measuring FPS for '{GetTrackingLocation}'");
        measured = new();
        measuringInProgress = true;
    }

    private void Finish(bool shouldTrack)
    {
        measuringInProgress = false;
        // Stopped before any time was added, there is no average to report.
        if (shouldTrack && measured.Seconds > 0)
            Report(measured.Average);
    }

    private void Report(int average)
    {
        FpsTracked?.Invoke(average);
        var location = GetTrackingLocation;
        // With the console open the result is shown but no key is saved, so the location can be
        // measured again.
        if (DebugConsole.console_open)
        {
            ShowDebugText(string.Create(CultureInfo.InvariantCulture, $"'{location}' average FPS: {average}. Measure duration: {DEFAULT_MEASURE_DURATION}s."));
            return;
        }
        if (!UsageReports.AreMade)
            return; // a later visit may tell it
        if (IsAlreadyTracked)
        {
            NobiLogger.Log($"FPS already tracked in '{location}'. This should never happen.");
            return;
        }
        NobiBeaconListener.TrackLocationFPS(location, average);
        SavedData.SetInt(GetFormattedSaveKey, 1);
        NobiLogger.Log($"FPS tracked successfully for '{location}'");
    }

    private void ShowDebugText(string text)
    {
        // Makes the label at first use, and again if the old one has been destroyed.
        if (debugText is not { IsDestroyed: false })
        {
            var container = Session.Scene.AddCanvas("FPS measure container", order: DebugConsole.OrderAbove);
            debugText = container.AddUi("Text", new(900, 60), new(-480, -200), new(1, 1)).Add(new Label { Size = 30, Weight = 150, Color = Color.White });
        }
        debugText.Text = text;
        debugText.Node.Active = true;
        NobiLogger.Log(text);
        Run(Later(DEFAULT_TEXT_SHOW_DURATION, HideDebugText));
    }

    private void HideDebugText() => debugText?.Node.Active = false;
}
