namespace Wumbles.DevTools;

/// <summary>Children's games must not ask for the advertising identifier. Those of one label may.</summary>
public sealed class AdvertisingIDIntegrationTest : IntegrationTest
{
    private const string Permission = "com.google.android.gms.permission.AD_ID";

    public override string name => "Advertising ID Test";

    public override List<IntegrationTestResult> TestIntegration()
    {
        var setting = Check(integration_data.IsOn("advertising_id"),
            "Advertising ID setting is set correctly in Generator settings",
            "Enabling the advertising ID in Generator settings is recommended for games of the label",
            "Advertising ID setting should be disabled in Generator settings");
        var manifest = Check(NobiTools.ContainsDataInPackage(Permission),
            "AD_ID permission is set correctly in Android Manifest settings",
            "Adding the AD_ID permission to Android Manifest is recommended for games of the label",
            "AD_ID permission should not be present in Android Manifest");
        return [new(name, (IntegrationTestOutcome)Math.Max((int)setting.result, (int)manifest.result)), setting, manifest];
    }

    private static IntegrationTestResult Check(bool isSet, string correct, string missing, string forbidden)
    {
        var isWanted = AppConfig.account == CompliantIntegrationTest.LabelAccount;
        if (isSet == isWanted)
            return new(correct);
        return isWanted ? new(missing, IntegrationTestOutcome.Warning) : new(forbidden, IntegrationTestOutcome.Failed);
    }
}
