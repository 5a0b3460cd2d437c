/*
 * Turns the app's configuration into running networks, shared ads and the places that show them.
 * ReadAppConfig starts the networks, rebuilds the lists, binds each ad to its network's service
 * and then drops what stayed unbound. SetupTestAds follows the same path but binds one ad of each
 * type to a single test service. Both may run repeatedly, so old ads are forgotten before the
 * places are read, and binding comes before pruning, which would otherwise remove everything.
 */
namespace Wumbles.Ads;

/// <summary>Which networks, ads and places there are: read from the app's configuration.</summary>
public static partial class AdServices
{
    /// <summary>Lets developers try every ad of the configuration without a network.</summary>
    public static void SetupTestAds()
    {
        if (AppConfig.ads == null)
            return;
        // An existing test service is reused, so a second call doesn't add another.
        var service = ad_services.OfType<TestAdsWrapper>().FirstOrDefault();
        if (service == null)
        {
            service = new TestAdsWrapper { title = "Test ads" };
            service.Init();
            ad_services.Add(service);
        }
        EndShow();
        ForgetAds();
        ReadLocations();
        var types = new HashSet<string>();
        // Add returns false for a type already seen, so of three video ads only the first stays.
        unique_ads.RemoveAll(ad => !types.Add(ad.type));
        foreach (var ad in unique_ads)
            Bind(ad, service);
        // Places whose ad was dropped above still point to it; it was never bound, so they go too.
        Now.Locations.RemoveAll(static location => location.ad.ad_service == null);
        if (state == STATE_SHOWING_AD)
            state = STATE_ENABLED;
    }

    /// <summary>
    /// Settings, networks and, when ads are enabled, places must be loaded by now, since null would
    /// throw here.
    /// </summary>
    private static void ReadAppConfig()
    {
        var data = Now;
        data.Initialized = true;
        EndShow(); // developers may ask for this at any time
        NobiLogger.Log($"Initializing AdServices with age over {PrivacySettings.age_over_kids_protection_limit}, age {PrivacySettings.user_age}, data {PrivacySettings.consent_to_collect_data}");
        var settings = AppConfig.settings!;
        if (!settings.ads_enabled)
        {
            state = STATE_DISABLED;
            return;
        }
        // The list is copied, so using it up leaves the configuration intact.
        foreach (var entry in settings.ad_priorities)
            data.Priorities[entry.type] = [.. entry.ad_networks]; // used up by showing
        foreach (var network in AppConfig.ad_networks!)
            StartNetwork(network);
        ForgetAds();
        ReadLocations();
        // An ad whose network isn't running finds no service, and the pruning below removes it
        // with its places.
        foreach (var ad in unique_ads)
        {
            if (ad_services.Find(service => service.service_id == ad.ad_network_id) is { } service)
                Bind(ad, service);
        }
        unique_ads.RemoveAll(static ad => ad.ad_service == null);
        data.Locations.RemoveAll(static location => location.ad.ad_service == null);
        data.ForcedAdsTimeout = settings.first_ad_delay;
        data.NextAdDelay = settings.next_ad_delay;
        data.LoadPreferences ??= new();
        state = ad_services.Count == 0 || unique_ads.Count == 0 ? STATE_DISABLED : STATE_ENABLED;
    }

    private static void StartNetwork(AppConfigAdNetwork network)
    {
        if (!network.settings.enabled)
            return;
        // Running services are searched first, so a second reading refreshes their settings
        // without calling Init again.
        var running = ad_services.Find(service => service.service_id == network.ad_network_id);
        if ((running ?? unintialized_ad_services.Find(service => service.service_id == network.ad_network_id)) is not { } service)
            return;
        // For players over the age limit, only networks that set allow_no_comp go on.
        if (PrivacySettings.age_over_kids_protection_limit && !network.settings.allow_no_comp)
            return;
        // Settings come before Init so that Init can use them, and so that the failure log has a
        // title.
        service.SetData(network);
        service.ad_impression_rate = GetAdImpressionRate(AppConfig.info?.country ?? "", network.ad_network_id);
        if (running != null)
            return;
        // A network that throws stays out of ad_services, and the others still start.
        try
        {
            service.Init();
            ad_services.Add(service);
        }
        catch (Exception exception)
        {
            NobiLogger.Log($"Failed to add ad service ID: {service.title} with error: {exception.Message}");
            for (var inner = exception.InnerException; inner != null; inner = inner.InnerException)
                NobiLogger.Log("Inner Exception: " + inner.Message);
        }
    }

    /// <summary>Or a second reading would list everything twice.</summary>
    private static void ForgetAds()
    {
        unique_ads.Clear();
        Now.Locations.Clear();
        Now.CheckedLocations.Clear();
        foreach (var service in ad_services)
            service.ads.Clear();
    }

    private static void ReadLocations()
    {
        foreach (var place in AppConfig.ads!)
        {
            foreach (var configured in place.ad.Where(static ad => ad is { enabled: true }))
            {
                // Network, key and type together identify an ad. Two places with the same three
                // share one AdData, and so one load, but each gets its own AdLocation.
                var ad = unique_ads.Find(known => known.ad_network_id == configured.ad_network_id && known.key == configured.key && known.type == configured.type);
                if (ad == null)
                {
                    ad = new() { ad_network_id = configured.ad_network_id, key = configured.key, key_no_comp = configured.key_no_comp, type = configured.type };
                    unique_ads.Add(ad);
                }
                var location = new AdLocation
                {
                    keyword = new(place.keyword),
                    ad = ad,
                    location_id = place.location_id,
                    campaign_id = configured.campaign_id,
                    ad_id = configured.ad_id,
                    fill_rate = configured.fill_rate,
                    priority = configured.priority,
                };
                // With several places, the last one read is the ad's place to begin with.
                ad.ad_location = location;
                Now.Locations.Add(location);
            }
        }
    }

    private static void Bind(AdData ad, AdService service)
    {
        // This copies the service's attempt limit into the ad, so the service must have its
        // settings first.
        ad.SetAdService(service);
        service.ads.Add(ad);
    }

    private static AppConfigAdImpressionRate? GetAdImpressionRate(string country, int id)
    {
        var rates = AppConfig.settings!.ad_rates_by_ad_network.Where(entry => entry.ad_service_id == id)
            .SelectMany(static entry => entry.rates_by_country).Where(static rate => rate.country.Length > 0).ToList();
        // A list such as "US;CA" matches "ca", but parts aren't trimmed, so "US; CA" doesn't. A
        // country match beats "all" whatever their order; with neither, the result is null.
        return rates.Find(rate => rate.country.Split(';').Contains(country, StringComparer.OrdinalIgnoreCase))
            ?? rates.Find(static rate => rate.country.Equals("all", StringComparison.OrdinalIgnoreCase));
    }
}
