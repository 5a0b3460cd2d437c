/*
 * Holds the latest report of one integration test and gives its text to the folding base class.
 * Init must come before TestName or Outcome is read, as both take the report's first line.
 */
namespace Wumbles.DevTools;

/// <summary>The report of one test: its heading, and when clicked all of it.</summary>
public sealed class IntegrationTestEntry : FoldingEntry
{
    private IReadOnlyList<IntegrationTestResult> report = [];

    public string TestName => report[0].text;

    public IntegrationTestOutcome Outcome => report[0].result;

    protected override bool HasTags => true;

    /// <summary>
    /// Folded, it gives only the heading; each line carries its own colour tag, which is why
    /// HasTags is true.
    /// </summary>
    protected override string ShownText => string.Concat((show_full ? report : report.Take(1)).Select(static line => $"<color={ColorOf(line.result)}>{line.text}</color>\n"));

    public void Init(IReadOnlyList<IntegrationTestResult> _report)
    {
        report = _report;
        Show();
    }

    private static Color ColorOf(IntegrationTestOutcome result) => result switch
    {
        IntegrationTestOutcome.Failed => ConsoleParts.Red,
        IntegrationTestOutcome.Warning => ConsoleParts.Yellow,
        _ => ConsoleParts.Green,
    };
}
