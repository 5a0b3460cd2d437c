namespace Wumbles.DevTools;

/// <param name="text">All that was typed, with the command's own name.</param>
public delegate void CommandCallback(string text);

public sealed record DebugConsoleCommand(string command, string description, CommandCallback commandCallback);

/// <summary>What can be typed: a code while it is closed, commands while it is open.</summary>
public sealed partial class DebugConsole
{
    private readonly OrderedDictionary<string, DebugConsoleCommand> command_list = [];
    private readonly Dictionary<string, DebugConsoleCommand> locked_command_list = [];

    /// <param name="_enable_on_locked_console">It can also be typed in place of the code.</param>
    public static void AddCommand(string _name, string _description, CommandCallback _callback, bool _enable_on_locked_console)
    {
        var command = new DebugConsoleCommand(_name, _description, _callback);
        if (_enable_on_locked_console)
            Live.locked_command_list[_name] = command;
        Live.command_list[_name] = command;
    }

    public void OnInputFieldChange(string _entered_text)
    {
        if (input_field is not { Node.Active: true })
            return; // it was hidden while someone was typing
        input_field.Text = "";
        var word = _entered_text.Split(' ')[0];
        if (!console_open)
        {
            Unlock(_entered_text, word);
            return;
        }
        if (word.Length == 0)
            return;
        if (command_list.TryGetValue(word, out var command))
            command.commandCallback(_entered_text);
        else
            console.LogOutput($"Command '{word}' not found, use 'help' to get all commands");
        if (console_open)
            input_field.Focus(); // for the next one
    }

    private void Unlock(string text, string word)
    {
        if (Current.HashKeys.Contains(ComputeHash(text)))
            Show();
        else if (locked_command_list.TryGetValue(word, out var command))
            command.commandCallback(text);
        else
            Close();
    }

    private void ListAllCommands(string _entered_text) => console.LogOutput(
        "List of all available commands:" + string.Concat(command_list.Values.Select(command => $"\n'{command.command}' - {command.description}")));

    /// <summary>Lists a package of the services among the versions.</summary>
    public static void AddSDKVersion(List<PackageVersion>? _package_versions)
    {
        if (_package_versions is { Count: > 0 })
            Instance?.console.LogVersion(string.Concat(_package_versions.Select(version => $"{version}\n")));
    }
}
