using Wumbles.Ads;

namespace Wumbles.DevTools;

/// <summary>Every place for ads should have one, unless the build says that the app comes without.</summary>
public sealed class AdServicesIntegrationTest : IntegrationTest
{
    private static readonly AdLocationKeyword[] WARNING_LOCATIONS = [AdLocation.KEYWORD_IN_GAME, AdLocation.KEYWORD_SCENE_BANNER];

    private List<IntegrationTestResult>? locations;

    public override string name => "Ad Services Test";

    public override List<IntegrationTestResult> TestIntegration()
    {
        var lines = AdServices.state == AdServices.STATE_DISABLED
            ? [new("Ad Services Disabled", IntegrationTestOutcome.Warning)]
            : CheckLocations();
        var failed = lines.Exists(static line => line.result == IntegrationTestOutcome.Failed);
        return [new(name, failed ? IntegrationTestOutcome.Failed : IntegrationTestOutcome.Succeeded), .. lines];
    }

    private List<IntegrationTestResult> CheckLocations()
    {
        if (AppConfig.ads is not { } configured)
            return [new("Ads not initialized disabled", IntegrationTestOutcome.Failed)];
        return locations ??= [.. AdLocation.all_locations.Select(keyword => Check(keyword, configured.Find(location => location.keyword == keyword.keyword)?.ad ?? []))];
    }

    private IntegrationTestResult Check(AdLocationKeyword keyword, List<AppConfigAd> ads)
    {
        var enabled = ads.Count(static ad => ad.enabled);
        var result = enabled > 0 || integration_data.IsOn("without_ads") ? IntegrationTestOutcome.Succeeded
            : WARNING_LOCATIONS.Contains(keyword) ? IntegrationTestOutcome.Warning
            : IntegrationTestOutcome.Failed;
        return new($"Total: {ads.Count} Enabled: {enabled}, Keyword: {keyword.keyword}", result);
    }
}
