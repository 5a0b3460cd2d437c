namespace Wumbles.DevTools;

/// <summary>
/// Runs all tests, and again with longer and longer pauses until none fails. It sits on the console's window, so that
/// players' devices don't test themselves.
/// </summary>
public sealed class IntegrationTestController(ContentIntegrationTest page) : Component
{
    private List<IntegrationTest> integration_tests = [];
    private float timer = 5;
    private float next_timer = 10;
    private bool all_tests_passed;

    protected override void OnCreated() => integration_tests = IntegrationTestDataRoot.GetTests();

    protected override void OnStep()
    {
        if (all_tests_passed || !page.UpdateTestResult_State)
            return;
        timer -= TimeUtils.capped_unscaled_delta_time;
        page.UpdateTimer(timer);
        if (timer >= 0)
            return;
        timer = next_timer;
        next_timer *= 2;
        all_tests_passed = RunTests();
        if (all_tests_passed)
            page.UpdateTimer(-1);
    }

    private bool RunTests()
    {
        var passed = true;
        var symbols = new List<IntegrationTestResult>();
        foreach (var test in integration_tests)
        {
            List<IntegrationTestResult> report;
            try
            {
                report = test.TestIntegration();
                symbols.AddRange(test.GetScriptingSymbolsResults());
            }
            catch (Exception exception)
            {
                report = [new(test.name, IntegrationTestOutcome.Failed), new(exception.ToString(), IntegrationTestOutcome.Failed)];
            }
            passed &= report[0].result != IntegrationTestOutcome.Failed;
            page.UpdateTestResult(report);
        }
        var missesSymbol = symbols.Exists(static line => line.result == IntegrationTestOutcome.Failed);
        page.UpdateTestResult([new("Scripting Define Symbols", missesSymbol ? IntegrationTestOutcome.Failed : IntegrationTestOutcome.Succeeded), .. symbols]);
        return passed;
    }
}
