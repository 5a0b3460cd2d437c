using Wumbles.DevTools;

namespace Wumbles.Analytics.Performance;

/// <summary>What to type into the developers' console to see how fast the game runs.</summary>
internal static class PerformanceCommands
{
    public static void Register()
    {
        if (DebugConsole.instance == null)
            return;
        DebugConsole.AddCommand("frames", "Shows or hides the time of each picture", static _ => ToggleFrames(), false);
    }

    private static void ToggleFrames()
    {
        if (PerformanceMonitor.Instance is { } monitor)
            monitor.IsShown = !monitor.IsShown;
        else
            PerformanceMonitor.Add();
    }
}
