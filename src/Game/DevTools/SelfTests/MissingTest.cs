namespace Wumbles.DevTools;

/// <summary>Stands for a test that the file names and nobody knows.</summary>
public sealed class MissingTest(string className) : IntegrationTest
{
    public override string name => className;

    public override List<IntegrationTestResult> TestIntegration() =>
        [new(name, IntegrationTestOutcome.Failed), new("Could not find test class", IntegrationTestOutcome.Failed)];
}
