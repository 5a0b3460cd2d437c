namespace Wumbles.DevTools;

/// <summary>A check that a package does by itself on the device, for developers.</summary>
public abstract class IntegrationTest
{
    public abstract string name { get; }

    /// <returns>Lines for the report; the first is the heading.</returns>
    public virtual List<IntegrationTestResult> TestIntegration() => [new(name)];
}

public enum IntegrationTestOutcome
{
    Succeeded = 0,
    Warning = 1,
    Failed = 2,
}

public sealed record IntegrationTestResult(string text, IntegrationTestOutcome result = IntegrationTestOutcome.Succeeded);
