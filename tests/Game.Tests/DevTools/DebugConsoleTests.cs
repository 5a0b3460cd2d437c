using Wumbles.DevTools;
using LogEntry = Wumbles.DevTools.LogEntry;

namespace Wumbles.Game.Tests.DevTools;

/// <summary>How the console is reached, what it understands and what it keeps of the log.</summary>
public sealed class DebugConsoleTests : GameTest
{
    private static readonly Vector2 hiddenPlace = new(960, 1050);

    private static DebugConsole Console => DebugConsole.instance!;

    [Fact]
    public void SevenTapsInARowAndTheCodeOpenIt()
    {
        Begin("open sesame");
        TapTimes(6);
        Tap(new(960, 300));
        TapTimes(6);
        Type("open sesame");
        Assert.False(DebugConsole.console_open);

        TapTimes(1);
        Type("open sesame ");
        Assert.False(DebugConsole.console_open);

        TapTimes(7);
        Assert.True(Field!.IsFocused);
        Type("open sesame");
        Assert.True(DebugConsole.console_open);
        Type("close");
        Assert.False(DebugConsole.console_open);
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheFieldForTheCodeClosesByItself()
    {
        Begin("1");
        TapTimes(7);
        Session.StepFor(16);
        Type("1");
        Assert.False(DebugConsole.console_open);
        Assert.Equal(0, SavedData.GetInt(DebugConsole.KEY_SAVED_STATE, -1));
    }

    [Fact]
    public void WithoutACodeInTheSettingsADrummingChildNeverMeetsIt()
    {
        Begin(code: null);
        Console.Show();
        Relaunch();
        Begin(code: null);
        Assert.False(DebugConsole.console_open);
        TapTimes(20);
        Type("");
        Assert.False(DebugConsole.console_open);
        Assert.Null(Field);
    }

    [Fact]
    public void LeftOpenItOpensAgainForThoseWhoHaveTheCode()
    {
        Begin("1");
        Console.Show();
        Relaunch();
        Begin("1");
        Assert.True(DebugConsole.console_open);
    }

    [Fact]
    public void CommandsGetAllThatWasTyped()
    {
        Begin("1");
        var heard = "";
        DebugConsole.AddCommand("say", "Says something", text => heard = text, false);
        Console.OnInputFieldChange("say nothing");
        Assert.Equal("", heard);

        Console.Show();
        Type("say hello you");
        Assert.Equal("say hello you", heard);
        Type("hlep");
        Type("help");
        Assert.Contains("Command 'hlep' not found, use 'help' to get all commands", Lines);
        Assert.Contains(Lines, line => line.StartsWith("List of all available commands:", StringComparison.Ordinal)
            && line.IndexOf("\n'close' - Closes console\n'help' - List of all commands", StringComparison.Ordinal) is var own and > 0
            && line.IndexOf("\n'say' - Says something", StringComparison.Ordinal) > own);
    }

    [Fact]
    public void ItKeepsTheNewestOfTheLogAndCountsRepeats()
    {
        Begin("1");
        for (var i = 0; i < 2000; i++)
            Log.Info($"line {i}.");
        for (var i = 0; i < 10; i++)
            Log.Warning("Again");
        Session.Step();
        Console.Show();
        ShowTab("Logs");
        Assert.Equal(50, LogEntry.instances.Count(entry => entry.short_text.StartsWith("line", StringComparison.Ordinal)) + 1);
        Assert.Equal(("Again", 10), (LogEntry.instances[^1].short_text, LogEntry.instances[^1].counter));
        Assert.Empty(Errors);
    }

    [Fact]
    public void NotesOfAServiceAreSeenWhileItIsBeingTested()
    {
        Begin("1");
        SDKDebug.InitDebugService(SDKDebug.ServiceName.Kidoz);
        SDKDebug.Log(SDKDebug.ServiceName.Kidoz, "first");
        Console.Show();
        ShowTab("SDK Debugging Logs");
        var note = LogEntry.instances.Single(entry => entry.short_text == "first");
        Assert.False(note.Node.Active);

        ShowTab("SDK Debugging");
        var row = Console.console.content_sdk_debugging.Node.AllBelow<Label>().Single(label => label.Text == "Kidoz").Node.Parent!;
        Tap(row.Child("")!.Rect!.OnScreen.Center);
        Assert.True(SDKDebug.IsServiceInTestMode(SDKDebug.ServiceName.Kidoz));
        Assert.True(note.Node.Active);
    }

    /// <summary>The one for codes and commands, if it is to be seen.</summary>
    private static TextField? Field => Console.Node.AllBelow<TextField>().FirstOrDefault(static input => input.Node.Name == "Input");

    private static IEnumerable<string> Lines => LogEntry.instances.Select(entry => entry.full_text);

    private void Begin(string? code)
    {
        SdkSettings.Current = new() { ConsoleCodeDigest = code == null ? "" : DebugConsole.ComputeHash(code) };
        SdkServices.Start(Session);
        Session.StepFor(0.1f);
    }

    private void TapTimes(int times)
    {
        for (var i = 0; i < times; i++)
            Tap(hiddenPlace);
    }

    private void Type(string text)
    {
        Field?.Focus();
        Session.Input.Type(text);
        Session.Input.PressKey(Key.Enter);
        Session.StepFor(0.05f);
    }

    private void ShowTab(string name)
    {
        Console.console.ShowCustomTab(Console.console.Tabs.Single(tab => tab.Node.Name == "Tab-" + name));
        Session.StepFor(0.1f);
    }
}
