/*
 * Lists one folding entry per integration test and mirrors the worst outcome on the tab's button
 * in the console. UpdateTestResult brings a test's report and finds its entry by the heading,
 * while UpdateTimer tells of the wait or of full success. Pausing makes both return at once, so
 * what they bring meanwhile is not kept.
 */
using System.Globalization;

namespace Wumbles.DevTools;

/// <summary>How the services' tests of themselves went, in green, yellow and red.</summary>
public sealed class ContentIntegrationTest : ConsoleTab
{
    public const string TabName = "Integration tests";

    private const int StepsToSettle = 3;

    private readonly List<IntegrationTestEntry> integration_test_entries = [];
    private Label? status;
    private string statusText = "";
    private int shouldScrollDown;

    /// <summary>Off: paused, and no tests are run.</summary>
    public bool UpdateTestResult_State { get; private set; } = true;

    public IReadOnlyList<IntegrationTestEntry> Entries => integration_test_entries;

    private static ConsoleButton? consoleButton => DebugConsole.instance?.console.GetButtonForTab(TabName);

    /// <param name="_timer">Seconds until the next run; -1 when all have passed.</param>
    public void UpdateTimer(float _timer)
    {
        if (!UpdateTestResult_State)
            return;
        // Anything above -1 is a wait, even 0 or -0.5.
        if (_timer > -1)
        {
            if (status is { IsActiveAndEnabled: true })
                SetStatus(string.Create(CultureInfo.InvariantCulture, $"Time till next attempt: {MathF.Round(_timer, 2)}"));
            return;
        }
        SetStatus("All integration tests passed");
        consoleButton?.WarningEnabled = false;
        consoleButton?.HasError = false;
    }

    public void UpdateTestResult(IReadOnlyList<IntegrationTestResult> _test_result)
    {
        if (!UpdateTestResult_State)
            return;
        // The first result is the heading: its text names the test and its outcome colours the
        // button, so the list must not be empty.
        var heading = _test_result[0];
        // Red outranks yellow: a warning leaves the button alone while HasError is set, and
        // UpdateTimer clears that when all have passed.
        if (heading.result == IntegrationTestOutcome.Failed)
            consoleButton?.Warn(ConsoleParts.Red, isError: true);
        else if (heading.result == IntegrationTestOutcome.Warning && consoleButton is { HasError: false } button)
            button.Warn(ConsoleParts.Yellow, isError: false);
        var entry = integration_test_entries.Find(entry => entry.TestName == heading.text);
        if (entry == null)
            integration_test_entries.Add(entry = List.AddUi(heading.text, new(400, 20)).Add(new IntegrationTestEntry()));
        // Must follow at once for a new entry, whose TestName can't be read until it has a report.
        entry.Init(_test_result);
        // A reader who has scrolled up is left where they are.
        if (IsActiveAndEnabled && IsNearBottom)
            shouldScrollDown = StepsToSettle;
    }

    protected override void Build()
    {
        Tools.AddButton("Pause", TogglePause);
        Tools.AddButton("Clear Warning", static () => consoleButton?.WarningEnabled = false);
        // Starts with the kept text, since SetStatus may have run before there was a label.
        status = Tools.AddCell(statusText, 400);
    }

    protected override void OnShown() => shouldScrollDown = StepsToSettle;

    protected override void OnStep()
    {
        if (shouldScrollDown == 0)
            return;
        shouldScrollDown--;
        // Repeated for three steps, counted down above, as the content may still be growing.
        View.VerticalPosition = 0;
    }

    private void TogglePause() => UpdateTestResult_State = !UpdateTestResult_State;

    private void SetStatus(string text)
    {
        statusText = text;
        status?.Text = text;
    }
}
