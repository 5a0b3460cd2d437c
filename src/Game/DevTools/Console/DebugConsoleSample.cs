namespace Wumbles.DevTools;

/// <summary>Shows how a service adds a page and a command of its own to the console.</summary>
public sealed class DebugConsoleSample : Component
{
    public required ConsoleTab Tab { get; init; }

    protected override void OnStarted()
    {
        DebugConsole.AddTab("TAB_NAME", Tab);
        DebugConsole.AddCommand("cmd_name", "Changes some variable", ChangeVariable, _enable_on_locked_console: false);
    }

    private static void ChangeVariable(string text)
    {
        if (text.Split(' ').Length != 2)
            NobiLogger.Log("This command uses 1 argument");
    }
}
