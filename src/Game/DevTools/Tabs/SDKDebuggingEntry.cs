/*
 * Puts a service's name and a coloured test mode button in one row. SDKDebug holds the mode, and
 * Show reads it from there each time.
 */
namespace Wumbles.DevTools;

/// <summary>A service, with the switch for its test mode.</summary>
public sealed class SDKDebuggingEntry : Component
{
    private SDKDebug.ServiceName filter;
    private TextButton button = null!;

    /// <summary>
    /// The component has to be on its row before Init, which adds the cells through Node.
    /// </summary>
    public static SDKDebuggingEntry Add(Node list, SDKDebug.ServiceName _filter) => list.AddRow().Add(new SDKDebuggingEntry()).Init(_filter);

    private SDKDebuggingEntry Init(SDKDebug.ServiceName _filter)
    {
        filter = _filter;
        Node.AddCell(filter.ToString(), 220);
        button = Node.AddButton("", Toggle);
        button.Caption.Color = Color.Black;
        Show();
        return this;
    }

    private void Toggle()
    {
        SDKDebug.SetTestMode(filter, !SDKDebug.IsServiceInTestMode(filter));
        Show();
        // Runs after the mode has changed, so the notes already listed follow the new one.
        foreach (var entry in LogEntry.instances.OfType<SDKDebuggingLogEntry>())
            entry.ShowWhileTested();
    }

    private void Show()
    {
        var isEnabled = SDKDebug.IsServiceInTestMode(filter);
        button.Caption.Text = isEnabled ? "Enabled" : "Disabled";
        button.Box.Color = isEnabled ? ConsoleParts.Green : ConsoleParts.Red;
    }
}
