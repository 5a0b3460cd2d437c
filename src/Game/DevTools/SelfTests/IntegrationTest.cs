namespace Wumbles.DevTools;

public enum IntegrationTestOutcome
{
    Succeeded = 0,
    Warning = 1,
    Failed = 2,
}

/// <summary>A line of a report. The first one is the heading and tells how the whole test went.</summary>
public sealed record IntegrationTestResult(string text, IntegrationTestOutcome result = IntegrationTestOutcome.Succeeded);

/// <summary>A check that a package does by itself on the device, for developers.</summary>
public abstract class IntegrationTest
{
    public abstract string name { get; }

    /// <summary>Build flags that the package was built with, and those that it can't do without.</summary>
    public List<string> scripting_define_symbols { get; } = [];

    public List<string> needed_scripting_symbols { get; } = [];

    /// <summary>Lines beside the check of the configuration, which collects them.</summary>
    public List<string> network_ids { get; } = [];

    public IntegrationTestDataRoot integration_data { get; set; } = new();

    public virtual List<IntegrationTestResult> TestIntegration()
    {
        network_ids.Clear();
        var report = new List<IntegrationTestResult> { new(name) };
        void Add(IntegrationTestOutcome result, string succeeded, string? warning, string failed)
        {
            var text = result switch { IntegrationTestOutcome.Failed => failed, IntegrationTestOutcome.Warning => warning, _ => succeeded };
            if (text != null)
                report.Add(new(text, result));
        }

        Add(CheckIfPackagesWereAdded(), "Packages were added", null, "Packages were not added");
        Add(CheckIfScriptingSymbolsWereAdded(), "Scripting symbols were added", null, "Scripting symbols were not added");
        var configs = CheckIfConfigsWereLoaded();
        var info = network_ids.Count > 0 ? "\nInfo:" + string.Concat(network_ids.Select(static id => "\n" + id)) : "";
        Add(configs, "Configs were loaded" + info, "Configs were loaded" + info, "Configs were not loaded" + info);
        Add(CheckIfPackagesInitialised(), "Packages were initialised", "Ad services disabled", "Packages were not initialised");

        var results = report.Skip(1).Select(static line => line.result).ToArray();
        report[0] = new(name, results.Contains(IntegrationTestOutcome.Warning) ? IntegrationTestOutcome.Warning : results.Max());
        return report;
    }

    public virtual IntegrationTestOutcome CheckIfPackagesWereAdded() => IntegrationTestOutcome.Succeeded;

    public virtual IntegrationTestOutcome CheckIfScriptingSymbolsWereAdded() => IntegrationTestOutcome.Succeeded;

    public virtual IntegrationTestOutcome CheckIfConfigsWereLoaded() => IntegrationTestOutcome.Succeeded;

    public virtual IntegrationTestOutcome CheckIfPackagesInitialised() => IntegrationTestOutcome.Succeeded;

    public IEnumerable<IntegrationTestResult> GetScriptingSymbolsResults() => needed_scripting_symbols.Select(symbol =>
        new IntegrationTestResult(symbol, scripting_define_symbols.Contains(symbol) ? IntegrationTestOutcome.Succeeded : IntegrationTestOutcome.Failed));
}
