namespace Wumbles.DevTools;

/// <summary>The services that can be tested.</summary>
public sealed class ContentSDKDebugging : ConsoleTab
{
    private bool isBuilt;

    public void InitDebugEntry(SDKDebug.ServiceName service)
    {
        if (isBuilt)
            List.AddRow().Add(new SDKDebuggingEntry()).Init(service);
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
