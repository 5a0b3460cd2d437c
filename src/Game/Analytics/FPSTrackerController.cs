namespace Wumbles.Analytics;

/// <summary>Frame rates for the reports. Silent until they are measured.</summary>
public static class FPSTrackerController
{
    public static void Init()
    {
    }

    public static void Tick()
    {
    }
}
