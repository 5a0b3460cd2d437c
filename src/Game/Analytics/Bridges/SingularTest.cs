/*
 * Checks the attribution service's integration: its scripting symbol, its key and secret, its
 * start and the account the app runs under. TestIntegration takes the base class's results and
 * adds the account check to them.
 */
using Wumbles.DevTools;

namespace Wumbles.Analytics;

public sealed class SingularTest : IntegrationTest
{
    private const string Symbol = "GEN_SINGULAR";

    public SingularTest()
    {
        scripting_define_symbols.Add(Symbol);
        needed_scripting_symbols.Add(Symbol);
    }

    public override string name => "Singular";

    public override List<IntegrationTestResult> TestIntegration()
    {
        var report = base.TestIntegration();
        // Accounts 0, 1 and 2 pass; any other number fails.
        var isAllowed = AppConfig.account is 0 or 1 or 2;
        report.Add(new($"Package added to Nobiworks game", isAllowed ? IntegrationTestOutcome.Succeeded : IntegrationTestOutcome.Failed));
        // The first result stands for the whole test, so a wrong account turns it to Failed even
        // when the rest succeeded. Any outcome other than Succeeded becomes Failed as well.
        if (report[0].result != IntegrationTestOutcome.Succeeded || !isAllowed)
            report[0] = report[0] with { result = IntegrationTestOutcome.Failed };
        return report;
    }

    /// <summary>Shows the key, but never the secret.</summary>
    public override IntegrationTestOutcome CheckIfConfigsWereLoaded()
    {
        // A missing service fails in the same way as an empty key or secret.
        if (SingularSDK.instance is not { SingularAPIKey.Length: > 0, SingularAPISecret.Length: > 0 } service)
            return IntegrationTestOutcome.Failed;
        network_ids.Add(service.SingularAPIKey);
        return IntegrationTestOutcome.Succeeded;
    }

    public override IntegrationTestOutcome CheckIfPackagesInitialised() =>
        SingularWrapper.is_initialized ? IntegrationTestOutcome.Succeeded : IntegrationTestOutcome.Failed;
}
