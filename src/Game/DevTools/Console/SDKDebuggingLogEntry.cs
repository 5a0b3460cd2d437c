namespace Wumbles.DevTools;

/// <summary>A line that a service has noted.</summary>
public sealed class SDKDebuggingLogEntry(SDKDebug.ServiceName filter) : LogEntry
{
    /// <summary>It is seen while its service is there and being tested.</summary>
    public void ShowWhileTested() =>
        Node.Active = SDKDebug.activated_debug_services.Contains(filter) && SDKDebug.IsServiceInTestMode(filter);
}
