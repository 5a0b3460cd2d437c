namespace Wumbles.DevTools;

/// <summary>The services that can be tested, each with a switch for its test mode and its notes.</summary>
public sealed class ContentSDKDebugging : ConsoleTab
{
    private bool isBuilt;

    /// <summary>A line is seen while its service is there and being tested.</summary>
    public static bool IsShown(SDKDebug.ServiceName service) =>
        SDKDebug.activated_debug_services.Contains(service) && SDKDebug.IsServiceInTestMode(service);

    public void InitDebugEntry(SDKDebug.ServiceName service)
    {
        if (isBuilt)
            SDKDebuggingEntry.Add(List, service);
    }

    protected override void Build()
    {
        isBuilt = true;
        foreach (var service in SDKDebug.activated_debug_services)
            InitDebugEntry(service);
    }
}
