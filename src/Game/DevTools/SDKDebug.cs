using Wumbles.Sdk;

namespace Wumbles.DevTools;

/// <summary>Notes of the services for the developers' console. Dropped until it is built.</summary>
public static class SDKDebug
{
    public enum ServiceName
    {
        StatsTracker = 6,
        NobiTools = 9,
        DeepLinking = 13,
        NobiBeacon = 19,
    }

    public static void InitDebugService(ServiceName name)
    {
    }

    public static void Log(ServiceName name, string message)
    {
    }

    public static bool IsServiceInTestMode(ServiceName name) => SavedData.GetIntOrDefault($"SDKDebugging_{name}_enabled", 0) == 1;
}
