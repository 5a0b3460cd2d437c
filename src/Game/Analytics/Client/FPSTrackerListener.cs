using System.Globalization;

namespace Wumbles.Analytics;

/// <summary>Sends frame rates at the moments that the service has planned.</summary>
public sealed class FPSTrackerListener : IFPSTrackerListener
{
    private List<int>? tracked_on;
    private int currently_tracked_index;

    private FPSTrackerListener()
    {
        if (NobiBeaconWrapper.IsInitialized)
            LoadPlan();
        else
            NobiBeaconWrapper.OnInitialized += LoadPlan;
    }

    public static void Init() => FPSTrackerController.SetFpsTracker(new FPSTrackerListener());

    public bool CanSendEvent() => currently_tracked_index < tracked_on?.Count;

    public void Track(int _second, int _totalFps, int _minuteFps)
    {
        if (!CanSendEvent() || _second < tracked_on![currently_tracked_index])
            return;
        currently_tracked_index++;
        DefaultEvents.TrackFPS(_second, _totalFps, _minuteFps);
    }

    private void LoadPlan()
    {
        NobiBeaconWrapper.OnInitialized -= LoadPlan;
        if (NobiBeaconWrapper.GetConfigForEvent("fps")?.GetString("tracked_on", "") is not { Length: > 0 } plan)
            return;
        tracked_on = [];
        foreach (var part in plan.Split(';'))
        {
            if (int.TryParse(part, CultureInfo.InvariantCulture, out var second))
                tracked_on.Add(second);
        }
    }
}
