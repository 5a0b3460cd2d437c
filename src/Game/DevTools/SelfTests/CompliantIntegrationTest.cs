namespace Wumbles.DevTools;

/// <summary>Some networks may only be in the games of one of the maker's labels.</summary>
public sealed class CompliantIntegrationTest : IntegrationTest
{
    internal const int LabelAccount = 3;

    public override string name => "Compliant Test";

    public override List<IntegrationTestResult> TestIntegration()
    {
        var faults = FindFaults().Select(static text => new IntegrationTestResult(text, IntegrationTestOutcome.Failed)).ToList();
        return [faults.Count == 0 ? new("Compliant test passed") : new("Compliant test failed", IntegrationTestOutcome.Failed), .. faults];
    }

    private IEnumerable<string> FindFaults()
    {
        var isNobiworks = AppConfig.account == AppConfig.ACCOUNT_NOBIWORKS;
        var isLabel = AppConfig.account == LabelAccount;
        if (integration_data.IsOn("ironsource_mediation"))
        {
            if (!isLabel && integration_data.IsOn("ironsource_mediation_pangle"))
                yield return "IS Pangle is only allowed on games of the label, and on iOS on Nobiworks";
            if (isNobiworks && integration_data.IsOn("ironsource_mediation_inmobi"))
                yield return "IS inMobi is only allowed on non Nobiworks";
            if (!isLabel && integration_data.IsOn("ironsource_mediation_facebook"))
                yield return "IS Facebook is only allowed on games of the label";
            if (!isLabel && integration_data.IsOn("ironsource_mediation_applovin"))
                yield return "IS AppLovin is only allowed on games of the label";
        }
        if (isNobiworks && integration_data.IsOn("sfbx_consent"))
            yield return "SFBX Consent should not be added to Nobiworks games";
    }
}
