namespace Wumbles.DevTools;

/// <summary>The services that can be tested, each with a switch for its test mode and its notes.</summary>
public sealed class ContentSDKDebugging : ConsoleTab
{
    private bool isBuilt;

    public void InitDebugEntry(SDKDebug.ServiceName service)
    {
        if (isBuilt)
            SDKDebuggingEntry.Add(List, service);
    }

    protected override void Build()
    {
        isBuilt = true;
        GenerateEntries();
    }

    private void GenerateEntries()
    {
        foreach (var service in SDKDebug.activated_debug_services)
            InitDebugEntry(service);
    }
}
