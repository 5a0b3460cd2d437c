/*
 * Runs a session's ads as a state machine that Update drives. Init leads to STATE_LOADING_CONFIG;
 * once the configuration is there, nothing blocks and any privacy answers waited for are in,
 * ReadAppConfig is called. STATE_ENABLED keeps ads loading, and STATE_SHOWING_AD lasts until the
 * shown ad ends or its time is up. The way back leads through WatchShownAd, EndShow and
 * InvokeAdFinishedCallback, which restore the sound and answer whoever asked. Values live in one
 * Data object of the session, and the state is changed through its property so that listeners hear
 * of it.
 */
namespace Wumbles.Ads;

/// <param name="completed">Whether it counts as watched.</param>
public delegate void OnAdFinished(bool completed);

/// <summary>
/// The ad manager: keeps ads loaded, decides which one may show where, and gives the game back when it is over. This
/// file holds its states; others the configuration, and the rules of showing.
/// </summary>
public static partial class AdServices
{
    public const int STATE_DISABLED = 0;
    public const int STATE_LOADING_CONFIG = 1;
    public const int STATE_WAITING_FOR_PRIVACY_SETTINGS = 2;
    public const int STATE_ENABLED = 3;
    public const int STATE_SHOWING_AD = 4;

    private const int DefaultNextAdDelay = 90;

    // An ad that neither ends nor can be closed gives the game back after this.
    private const float MostShowingSeconds = 60;

    private sealed class Data
    {
        public int State;
        public Action<int>? StateChanged;
        public Action? Impression;
        public Action<InGameAdUnit>? InGameAdUnitAdded;
        public Action<InGameAdUnit>? InGameAdUnitRemoved;
        public Action<Camera>? CameraChanged;
        public Camera? MainCamera;
        public readonly List<AdService> Uninitialized = [];
        public readonly List<AdService> Services = [];
        public readonly List<AdData> UniqueAds = [];
        public readonly List<AdLocation> Locations = [];
        public readonly HashSet<InGameAdUnit> InGameAdUnits = [];
        public readonly Dictionary<string, List<int>> Priorities = [];
        public readonly List<IAdServiceInitBlocker> InitBlockers = [];
        public readonly HashSet<string> CheckedLocations = [];
        public AdPreferences? LoadPreferences;
        public AdService? ActiveService;
        public double ForcedAdsTimeout;
        public int NextAdDelay = DefaultNextAdDelay;
        public bool AdCompleted;
        public float ShowingTimer;
        public AdOffset PanelOffset;
        public OnAdFinished? FinishedCallback;
        public bool Initialized;
        public bool IsMuted;
        public readonly Dictionary<string, int> Shown = [];
    }

    /// <summary>
    /// Looked up in the current session at each use, so the static class keeps no values of its
    /// own.
    /// </summary>
    private static Data Now => Session.Current.Get<Data>();

    public static event Action<int>? OnStateChange
    {
        add => Now.StateChanged += value;
        remove => Now.StateChanged -= value;
    }

    public static event Action<InGameAdUnit>? OnAddInGameAdUnit
    {
        add => Now.InGameAdUnitAdded += value;
        remove => Now.InGameAdUnitAdded -= value;
    }

    public static event Action<InGameAdUnit>? OnRemoveInGameAdUnit
    {
        add => Now.InGameAdUnitRemoved += value;
        remove => Now.InGameAdUnitRemoved -= value;
    }

    public static event Action<Camera>? OnCameraChange
    {
        add => Now.CameraChanged += value;
        remove => Now.CameraChanged -= value;
    }

    /// <summary>The scene's, until one is set.</summary>
    public static Camera? MainCamera
    {
        get => Now.MainCamera.Exists() ? Now.MainCamera : Session.Current.MainCamera;
        set
        {
            Now.MainCamera = value;
            // Null drops the override without an event, and the getter falls back to the session's
            // camera. Listeners therefore get a real camera, and hear of it even when the same one
            // is set again.
            if (value != null)
                Now.CameraChanged?.Invoke(value);
        }
    }

    public static event Action? OnAdImpression
    {
        add => Now.Impression += value;
        remove => Now.Impression -= value;
    }

    /// <summary>May be set from outside: loading the configuration reads it again.</summary>
    public static int state
    {
        get => Now.State;
        set
        {
            // Setting the same value again is silent. A new one is stored before the event, so a
            // listener that reads state already sees it.
            if (Now.State == value)
                return;
            Now.State = value;
            Now.StateChanged?.Invoke(value);
        }
    }

    /// <summary>Networks that are built in. Those that the configuration names are started.</summary>
    public static List<AdService> unintialized_ad_services => Now.Uninitialized;

    public static List<AdService> ad_services => Now.Services;

    public static List<AdData> unique_ads => Now.UniqueAds;

    public static IReadOnlyList<AdLocation> AdLocations => Now.Locations;

    /// <summary>The network whose full-screen ad shows.</summary>
    public static AdService? active_service
    {
        get => Now.ActiveService;
        set => Now.ActiveService = value;
    }

    public static bool ad_services_initialized => Now.Initialized;

    public static int interstitials_shown => Shown(AdData.TYPE_INTERSTITIAL);
    public static int interstitial_videos_shown => Shown(AdData.TYPE_INTERSTITIAL_VIDEO);
    public static int rewarded_videos_shown => Shown(AdData.TYPE_VIDEO);
    public static int playables_shown => Shown(AdData.TYPE_PLAYABLE);
    public static int in_game_ads_shown => Shown(AdData.TYPE_IN_GAME);

    /// <summary>In this run, without playables and what shows within a scene.</summary>
    public static int total_shown => interstitials_shown + interstitial_videos_shown + rewarded_videos_shown;

    public static void Init()
    {
        Now.ForcedAdsTimeout = 0;
        Now.NextAdDelay = DefaultNextAdDelay;
        // A wait for privacy settings survives another Init; from other states the configuration
        // is gone through again.
        if (state != STATE_WAITING_FOR_PRIVACY_SETTINGS)
            state = STATE_LOADING_CONFIG;
    }

    public static void Update()
    {
        var data = Now;
        // Disabled ads still get their steps while a callback waits or the sound is muted. Leaving
        // on the state alone would keep a game waiting for its answer when ads are disabled in the
        // middle of a show.
        if (data.State == STATE_DISABLED && data.FinishedCallback == null && !data.IsMuted)
            return;
        var time = TimeUtils.capped_unscaled_delta_time;
        data.ForcedAdsTimeout -= time;
        Mute(data.ActiveService is { state: AdService.STATE_SHOWING_AD });
        if (data.State is not (STATE_DISABLED or STATE_LOADING_CONFIG))
        {
            // Networks are updated before the switch below, so an ad that ends in this call is
            // noticed by WatchShownAd in the same step.
            for (var i = 0; i < data.Services.Count; i++)
                data.Services[i].Update();
        }
        switch (data.State)
        {
            case STATE_DISABLED:
                InvokeAdFinishedCallback();
                break;
            // Each guard belongs to its own label, and both share the body. Waiting for privacy
            // asks for two things more: the settings are collected and their start is not locked.
            // When a guard fails, this step does nothing here and the next one checks again.
            case STATE_LOADING_CONFIG when AppConfig.state == AppConfig.STATE_LOADED && !IsBlocked():
            case STATE_WAITING_FOR_PRIVACY_SETTINGS when AppConfig.state == AppConfig.STATE_LOADED && !PrivacySettings.is_privacy_init_locked
                && PrivacySettings.is_privacy_settings_collected && !IsBlocked():
                ReadAppConfig();
                break;
            case STATE_ENABLED:
                LoadAds(time);
                break;
            case STATE_SHOWING_AD:
                WatchShownAd(time);
                break;
        }
    }

    public static void OnApllicationPause(bool paused)
    {
        foreach (var service in ad_services)
            service.OnApplicationPause(paused);
    }

    public static void AddInitBlocker(IAdServiceInitBlocker blocker) => Now.InitBlockers.Add(blocker);

    public static void SetAdLoadPreferences(AdPreferences preferences) => Now.LoadPreferences = preferences;

    public static void SetPanelAdOffset(AdOffset offset) => Now.PanelOffset = offset;

    public static AdOffset GetPanelAdOffset() => Now.PanelOffset;

    public static void InvokeImpressionEvent() => Now.Impression?.Invoke();

    public static void UpdateSessionAdStats(string event_type, string ad_type)
    {
        // Other events are ignored. A type without an entry reads as 0, so its first show stores
        // 1.
        if (event_type == AdService.EVENT_SHOW)
            Now.Shown[ad_type] = Shown(ad_type) + 1;
    }

    private static int Shown(string type) => Now.Shown.GetValueOrDefault(type);

    /// <summary>
    /// One blocker that says yes is enough to hold the start back; with none registered, nothing
    /// does.
    /// </summary>
    private static bool IsBlocked()
    {
        foreach (var blocker in Now.InitBlockers)
        {
            if (blocker.ShouldBlock())
                return true;
        }
        return false;
    }

    // Apart from what parents set: their volumes are as before when the ad is gone.
    private static void Mute(bool isMuted)
    {
        // Update calls this in each step that it runs; the check leaves the mixer alone until the
        // value really changes.
        if (Now.IsMuted == isMuted)
            return;
        Now.IsMuted = isMuted;
        Session.Current.Get<SoundMixer>().Volume = isMuted ? 0 : 1;
    }

    private static void LoadAds(float time)
    {
        var ads = unique_ads;
        for (var i = 0; i < ads.Count; i++)
        {
            var ad = ads[i];
            if (ad.state == AdData.STATE_LOADED)
                continue;
            // One timer with two uses: the wait before an ad may be loaded, and the limit for a
            // load under way. With 0.5 left and steps of 0.2 it reaches -0.1 in the third step and
            // lets the code below act. It stands still while an ad is loaded.
            ad.preload_timeout -= time;
            if (ad.preload_timeout > 0)
                continue;
            // A load that has run out of time is given up. The branches exclude each other, so a
            // new attempt comes in a later step at the earliest.
            if (ad.state == AdData.STATE_LOADING)
                ad.SetEmpty();
            else if (ad.CanLoadAd())
                Load(ad, ad.ad_service!);
        }
    }

    /// <summary>
    /// The ! checks nothing: the network gets whatever preferences are stored at that moment, so
    /// they have to be set before loading starts.
    /// </summary>
    private static void Load(AdData ad, AdService service) => Try("load", service, () => service.LoadAd(ad, Now.LoadPreferences!));

    private static void WatchShownAd(float time)
    {
        Now.ShowingTimer -= time;
        // The show goes on while its network reports it and either time is left or the network
        // waits for the player. The 60 seconds thus end a stuck ad, but not one that
        // WaitsForPlayer vouches for. Without an active service the show ends at once.
        if (Now.ActiveService is { state: AdService.STATE_SHOWING_AD } service && (Now.ShowingTimer > 0 || service.WaitsForPlayer))
            return;
        // The order matters because EndShow calls the callback, which may ask for the next ad.
        // ShowAd accepts that only in STATE_ENABLED, and setting the state afterwards would
        // overwrite the new ad's STATE_SHOWING_AD. The pause is renewed first, so a forced ad
        // asked for in the callback already meets it.
        ResetForcedAdTimeout();
        state = STATE_ENABLED;
        EndShow();
    }

    /// <summary>Gives the game back and answers who asked for the ad.</summary>
    private static void EndShow()
    {
        var data = Now;
        // An ad that still shows, as when its time ran out, is abandoned before its result is
        // read, and the result is read before ActiveService is cleared. With no service the answer
        // is "not completed".
        if (data.ActiveService is { state: AdService.STATE_SHOWING_AD } service)
            service.AbandonAd();
        data.AdCompleted = data.ActiveService?.ad_completed ?? false;
        data.ActiveService = null;
        Mute(false);
        InvokeAdFinishedCallback();
    }

    private static void InvokeAdFinishedCallback()
    {
        if (Now.FinishedCallback is not { } callback)
            return;
        Now.FinishedCallback = null; // it may ask for the next ad
        Session.Current.Guard(() => callback(Now.AdCompleted), nameof(OnAdFinished));
    }

    /// <summary>A network's failure is its own.</summary>
    private static bool Try(string what, AdService service, Func<bool> action)
    {
        // Any exception turns into false, so ShowAd goes on to its next candidate and LoadAds to
        // its next ad.
        try
        {
            return action();
        }
        catch (Exception exception)
        {
            NobiLogger.LogError($"Failed to {what} ad from ad service ID: {service.title} with error: {exception}");
            return false;
        }
    }
}
