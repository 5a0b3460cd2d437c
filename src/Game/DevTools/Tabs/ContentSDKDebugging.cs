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
        if (!isBuilt)
            return;
        var row = List.AddRow();
        row.AddCell(service.ToString(), 220);
        TextButton button = null!;
        button = row.AddButton("", () =>
        {
            SDKDebug.SetTestMode(service, !SDKDebug.IsServiceInTestMode(service));
            Show(button, service);
            ShowLogs(service);
        });
        button.Caption.Color = Color.Black;
        Show(button, service);
    }

    protected override void Build()
    {
        isBuilt = true;
        foreach (var service in SDKDebug.activated_debug_services)
            InitDebugEntry(service);
    }

    private static void Show(TextButton button, SDKDebug.ServiceName service)
    {
        var isEnabled = SDKDebug.IsServiceInTestMode(service);
        button.Caption.Text = isEnabled ? "Enabled" : "Disabled";
        button.Box.Color = isEnabled ? ConsoleParts.Green : ConsoleParts.Red;
    }

    private static void ShowLogs(SDKDebug.ServiceName service)
    {
        foreach (var entry in LogEntry.instances)
        {
            if (entry.Service == service)
                entry.Node.Active = IsShown(service);
        }
    }
}
