namespace Wumbles.DevTools;

/// <summary>A line over everything that tells a tester to look at the log.</summary>
public static class DebugErrorText
{
    private const int Order = 9500;

    private sealed class State
    {
        public string Text = "Check console for errors!";
        public Label? Label;
    }

    /// <summary>Only while the console is open.</summary>
    /// <param name="_text">Null shows the last one again.</param>
    public static void Show(string? _text = null)
    {
        if (!DebugConsole.console_open || DebugConsole.instance is not { } console)
            return;
        var state = Session.Current.Get<State>();
        state.Text = _text ?? state.Text;
        state.Label ??= console.Node.AddCanvas("Error", Order).AddUi("Text", new(1000, 140), new(0, 80), new(0.5f, 0))
            .OutlinedLabel(state.Text, new() { Size = 48, Weight = 150, Color = ConsoleParts.Red }, Color.Black);
        state.Label.Text = state.Text;
        state.Label.Node.Active = true;
    }

    public static void Close() => Session.Current.Get<State>().Label?.Node.Active = false;
}
