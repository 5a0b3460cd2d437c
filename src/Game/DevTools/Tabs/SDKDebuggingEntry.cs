namespace Wumbles.DevTools;

/// <summary>A service that can be tested, with the switch for its test mode.</summary>
public sealed class SDKDebuggingEntry : Component
{
    private SDKDebug.ServiceName filter;
    private TextButton btn = null!;

    public void Init(SDKDebug.ServiceName _filter)
    {
        filter = _filter;
        Node.AddCell(filter.ToString(), 220);
        btn = Node.AddButton("", OnClick);
        btn.Caption.Color = Color.Black;
        Show();
    }

    private void OnClick()
    {
        SDKDebug.SetTestMode(filter, !SDKDebug.IsServiceInTestMode(filter));
        Show();
        foreach (var entry in LogEntry.instances.OfType<SDKDebuggingLogEntry>())
            entry.ShowWhileTested();
    }

    private void Show()
    {
        var isEnabled = SDKDebug.IsServiceInTestMode(filter);
        btn.Caption.Text = isEnabled ? "Enabled" : "Disabled";
        btn.Box.Color = isEnabled ? ConsoleParts.Green : ConsoleParts.Red;
    }
}
