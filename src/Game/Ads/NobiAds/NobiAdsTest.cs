/*
 * Succeeds when one of the manager's unique ads belongs to an enabled NobiAds service, warns when
 * ads are disabled altogether, and otherwise fails.
 */
using Wumbles.DevTools;

namespace Wumbles.Ads;

public sealed class NobiAdsTest : IntegrationTest
{
    public override string name => "Nobi Ads";

    public override IntegrationTestOutcome CheckIfPackagesInitialised()
    {
        if (AdServices.state == AdServices.STATE_DISABLED)
            return IntegrationTestOutcome.Warning;
        // The pattern also passes over an ad whose ad_service is null.
        return AdServices.unique_ads.Exists(static ad => ad.ad_service is { state: AdService.STATE_ENABLED, service_id: AdService.SERVICE_NOBIADS })
            ? IntegrationTestOutcome.Succeeded
            : IntegrationTestOutcome.Failed;
    }
}
