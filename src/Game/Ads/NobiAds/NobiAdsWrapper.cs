/*
 * Connects the NobiAds facade with the ad manager in both directions. LoadAd and ShowAd find the
 * NobiAdsKind for an ad's type and call its delegates. The facade answers through OnEvent, which
 * splits an event id into a kind and a short word, and then updates stock, state and tracking.
 * Init has to run first, since it sets the facade that the other overrides use. The two directions
 * meet in state: ShowAd sets STATE_SHOWING_AD, and a CLOSED or ERROR event ends an ad only while
 * that holds.
 */
using Wumbles.Analytics;
using Wumbles.DevTools;

namespace Wumbles.Ads;

/// <summary>Brings the maker's own ads into the ad manager.</summary>
public sealed class NobiAdsWrapper : AdService
{
    private const SDKDebug.ServiceName Service = SDKDebug.ServiceName.NobiAds;

    /// <summary>
    /// The ad last asked for, by type. Events bring only an id and a payload, so ReportLoad takes
    /// the load time and the attempt from here.
    /// </summary>
    private readonly Dictionary<string, AdData> lastAdData = [];
    private NobiAds ads_facade = null!;
    /// <summary>
    /// Whether the ad on screen counts as watched: set anew at OPENED, raised by COMPLETED and
    /// handed on at CLOSED.
    /// </summary>
    private bool completed;

    public override int service_id => SERVICE_NOBIADS;

    public override bool WaitsForPlayer => ad_started;

    /// <summary>
    /// Holds the handlers of the static event. They are reached through the current session, so
    /// adding, removing and invoking must happen under the same one.
    /// </summary>
    private sealed class Listeners
    {
        public Action<ConversionModel?>? ConversionModelUpdated;
    }

    /// <summary>Where a maker's apps on one phone keep what they share. None here.</summary>
    public static string shared_data_name => "";

    public static event Action<ConversionModel?>? ConversionModelUpdatedEvent
    {
        add => Session.Current.Get<Listeners>().ConversionModelUpdated += value;
        remove => Session.Current.Get<Listeners>().ConversionModelUpdated -= value;
    }

    /// <summary>The manager starts it when the configuration names this network.</summary>
    public static void RegisterAdService() => AdServices.unintialized_ad_services.Add(new NobiAdsWrapper());

    public override void Init()
    {
        SDKDebug.InitDebugService(Service);
        ads_facade = NobiAds.instance ?? Session.Current.Kept.Add("NobiAds").Wake().Add(new NobiAds());
        ads_facade.InitNativeBridge();
        if (shared_data_name.Length > 0)
            ads_facade.InitSharedData(shared_data_name);
        ads_facade.Init();
        ads_facade.SetDebugMode(SDKDebug.IsServiceInTestMode(Service) || AppConfig.settings!.nobi_ads_debug_enabled);
        ads_facade.Configure(AppConfig.settings!);
        // Init is to run once per wrapper: a second call would add this handler again, and each
        // event would be handled twice.
        ads_facade.OnEvent += OnEvent;
        if (SavedData.first_run)
            ads_facade.TrackInstall();
        Note("Initialization sucessful");
        if (DebugConsole.instance != null)
            DebugConsole.AddTab("NobiAds", new ContentNobiAds());
        state = STATE_ENABLED;
    }

    public override bool LoadAd(AdData ad, AdPreferences prefs)
    {
        // Only an empty ad of a known kind starts a load. False means that the facade was asked
        // for nothing.
        if (ad.state != AdData.STATE_EMPTY || Find(ad.type) is not { } kind)
            return false;
        // Stored, and marked as loading, before the facade is asked, so that an answer raised
        // during the call finds both done.
        lastAdData[ad.type] = ad;
        Note($"Load {kind.Title} ad");
        ad.SetStartedLoading();
        kind.Load(ads_facade);
        return true;
    }

    public override bool ShowAd(AdData ad)
    {
        if (Find(ad.type) is not { } kind)
            return false;
        // Read before the ad is emptied below, which may change its state. A fresh ad goes before
        // a cached one: if it is loaded and cached at once, this is false.
        var isCached = ad.state != AdData.STATE_LOADED && ad.is_ad_cached;
        base.ShowAd(ad);
        Note($"Show {kind.Title} ad");
        if (ad.type == AdData.TYPE_PANEL)
        {
            ads_facade.ShowPanel(true);
            return false; // the game goes on beside it
        }
        state = STATE_SHOWING_AD;
        // A cached ad leaves the stock as it is. A fresh one goes on to empty each type that
        // shares it, so showing a video empties interstitial video too.
        if (isCached)
        {
            kind.ShowCached(ads_facade);
            return true;
        }
        // The next ones load while this one shows.
        if (ad.type == AdData.TYPE_INTERSTITIAL)
            ad.SetEmpty();
        else
            Array.ForEach(kind.SharedTypes, type => SetAdEmpty(null, type));
        kind.Show(ads_facade);
        return true;
    }

    public override void HidePanelAd(bool show_animation)
    {
        Note("Hide panel ad");
        ads_facade.HidePanel(show_animation);
    }

    public override void AbandonAd()
    {
        ads_facade.CloseAd();
        base.AbandonAd();
    }

    private static NobiAdsKind? Find(string type) => Array.Find(NobiAdsKind.All, kind => kind.Type == type);

    private static void Note(string message) => SDKDebug.Log(Service, "NobiAds: " + message);

    private void OnEvent(NobiAdsEvent told)
    {
        if (told.id == NobiAdsEvent.EventId.LOGGED_MESSAGE)
        {
            SDKDebug.Log(Service, $"NobiAds (native): {told.data}");
        }
        else if (told.id == NobiAdsEvent.EventId.CONVERSION_MODEL_UPDATE)
        {
            Note("Conversion model updated");
            Session.Current.Get<Listeners>().ConversionModelUpdated?.Invoke(ads_facade.GetConversionModel());
        }
        else if (Array.Find(NobiAdsKind.All, kind => told.id >= kind.First && told.id <= kind.Last) is { } kind)
        {
            // For example, REWARDED_VIDEO_NOFILL is 20, within 15 to 22. Cutting the 14 characters
            // of REWARDED_VIDEO and the underscore leaves NOFILL.
            OnEvent(kind, told.id.ToString()[(kind.Name.Length + 1)..], told.data?.ToString() ?? "");
        }
    }

    /// <param name="happened">The event's name without that of the kind.</param>
    private void OnEvent(NobiAdsKind kind, string happened, string message)
    {
        // The switch binds tighter than the plus, so it chooses only the end of the text.
        Note($"Event {kind.Title} ad " + happened switch
        {
            "NOFILL" => "no fill",
            "ERROR" when kind.Type != AdData.TYPE_PANEL => $"error with message: {message}",
            "ERROR" => "error",
            _ => $"{happened.ToLowerInvariant()} {message}".TrimEnd(),
        });
        switch (happened)
        {
            case "LOADED":
                // Stock is set for all types that share it, while tracking and the report name
                // only the kind that told. It must come before ReportLoad, which reads the ad's
                // state to tell whether the load succeeded.
                foreach (var type in kind.SharedTypes)
                    SetAdLoaded(null, type);
                TrackEvent(EVENT_LOADED, location_showing, kind.Type);
                ReportLoad(kind.Type, null);
                break;
            case "CACHED":
                foreach (var type in kind.SharedTypes)
                    SetAdCached(null, type);
                break;
            case "OPENED":
                AdStarted();
                // Plain interstitials have no COMPLETED event, so they count as watched once
                // opened. The others start at false and wait for theirs.
                completed = kind.Type == AdData.TYPE_INTERSTITIAL;
                TrackEvent(EVENT_SHOW, location_showing, kind.Type, GetImpressionData(kind.Type));
                break;
            case "SHOW":
                TrackEvent(EVENT_SHOW, location_showing, kind.Type, GetImpressionData(kind.Type));
                break;
            case "COMPLETED":
                completed = true;
                break;
            case "CLICKED" or "CLICK":
                TrackEvent(EVENT_CLICK, location_showing, kind.Type);
                break;
            case "CLOSED":
                // Only an ad that is still showing gets a result; the event is tracked either way.
                if (state == STATE_SHOWING_AD)
                    AdCompleted(completed);
                TrackEvent(EVENT_FINISHED, location_showing, kind.Type);
                break;
            case "NOFILL":
                SetAdEmpty(null, kind.Type);
                ReportLoad(kind.Type, "nofill");
                break;
            case "ERROR":
                // One that fails to load in the background doesn't end the one that shows.
                if (state == STATE_SHOWING_AD && ad_showing?.type == kind.Type && !message.Contains("TIMEOUT_ERROR", StringComparison.Ordinal))
                    AdCompleted(false);
                // Errors that leave the showing ad alone are reported as well.
                ReportLoad(kind.Type, kind.Type == AdData.TYPE_PANEL ? "error" : message);
                break;
        }
    }

    /// <summary>
    /// Null when there is no rate for the type; the show event is then tracked without impression
    /// data.
    /// </summary>
    private ImpressionData? GetImpressionData(string type) =>
        TryGetImpressionRate(type, out var rate) ? new() { ad_platform = "NobiAds", ad_format = type, currency = "USD", value = rate } : null;

    /// <summary>
    /// A null reason stands for a load without trouble. A type that LoadAd has not yet stored is
    /// passed over.
    /// </summary>
    private void ReportLoad(string type, string? reason)
    {
        if (lastAdData.TryGetValue(type, out var ad))
            NobiBeaconListener.TrackAdLoaded(ad.load_time, ad.state == AdData.STATE_LOADED, reason, ad.attempt, title, type);
    }
}
