namespace Wumbles.DevTools;

/// <summary>Every game of the maker should have these.</summary>
public sealed class DefaultPackagesIntegrationTest : IntegrationTest
{
    public override string name => "Default Packages Test";

    public override List<IntegrationTestResult> TestIntegration()
    {
        List<IntegrationTestResult> lines =
        [
            Check("singular", "Singular package is added", "Singular package is not added"),
            Check("firebase_analytics", "Firebase Analytics is added", "Firebase Analytics package is not added"),
        ];
        if (integration_data.IsAnyOn("engine_analytics"))
        {
            lines.Add(AppConfig.account == CompliantIntegrationTest.LabelAccount
                ? new("The engine's analytics are added")
                : new("The engine's analytics are enabled on another account for a kids' game", IntegrationTestOutcome.Failed));
        }
        lines.Add(Check("nobi_beacon", "NobiBeacon is added", "NobiBeacon is not added"));
        var worst = lines.Max(static line => line.result);
        var heading = worst switch
        {
            IntegrationTestOutcome.Succeeded => "All default packages are added",
            IntegrationTestOutcome.Warning => "Missing some default packages",
            _ => "Missing required packages",
        };
        return [new(heading, worst), .. lines];
    }

    private IntegrationTestResult Check(string argument, string added, string missing) =>
        integration_data.IsAnyOn(argument) ? new(added) : new(missing, IntegrationTestOutcome.Warning);
}
