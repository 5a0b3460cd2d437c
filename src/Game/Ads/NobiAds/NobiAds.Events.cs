/*
 * Lets listeners subscribe to one kind of ad event or to all of them. A named event is only a pair
 * of accessors that file the listener under its EventId in one dictionary. The bridge's callback,
 * connected in InitNativeBridge, ends in Tell, which calls the OnEvent listeners first and then
 * those filed under the event's id. Subscribing touches the dictionary alone and so needs no
 * started bridge, but nothing arrives before InitNativeBridge has run.
 */
using static Wumbles.Ads.NobiAdsEvent.EventId;

namespace Wumbles.Ads;

/// <summary>An event for each thing that the native side tells. <see cref="OnEvent"/> hears them all.</summary>
public sealed partial class NobiAds
{
    /// <summary>
    /// A missing key and a null value both mean that nobody listens: Remove leaves null behind when
    /// the last listener goes.
    /// </summary>
    private readonly Dictionary<NobiAdsEvent.EventId, Action<NobiAdsEvent>?> listeners = [];

    /// <summary>
    /// Both accessors must name the same id; with two different ones, unsubscribing would miss and
    /// the listener would go on being called.
    /// </summary>
    public event Action<NobiAdsEvent>? OnInterstitialLoaded { add => Add(INTERSTITIAL_LOADED, value); remove => Remove(INTERSTITIAL_LOADED, value); }
    public event Action<NobiAdsEvent>? OnInterstitialOpened { add => Add(INTERSTITIAL_OPENED, value); remove => Remove(INTERSTITIAL_OPENED, value); }
    public event Action<NobiAdsEvent>? OnInterstitialClicked { add => Add(INTERSTITIAL_CLICKED, value); remove => Remove(INTERSTITIAL_CLICKED, value); }
    public event Action<NobiAdsEvent>? OnInterstitialClosed { add => Add(INTERSTITIAL_CLOSED, value); remove => Remove(INTERSTITIAL_CLOSED, value); }
    public event Action<NobiAdsEvent>? OnInterstitialNoFill { add => Add(INTERSTITIAL_NOFILL, value); remove => Remove(INTERSTITIAL_NOFILL, value); }
    public event Action<NobiAdsEvent>? OnInterstitialError { add => Add(INTERSTITIAL_ERROR, value); remove => Remove(INTERSTITIAL_ERROR, value); }
    /// <summary>
    /// On the desktop this comes just before OnInterstitialLoaded, and only if static ads were set
    /// to be kept when the load began.
    /// </summary>
    public event Action<NobiAdsEvent>? OnInterstitialCached { add => Add(INTERSTITIAL_CACHED, value); remove => Remove(INTERSTITIAL_CACHED, value); }
    public event Action<NobiAdsEvent>? OnInterstitialVideoLoaded { add => Add(INTERSTITIAL_VIDEO_LOADED, value); remove => Remove(INTERSTITIAL_VIDEO_LOADED, value); }
    public event Action<NobiAdsEvent>? OnInterstitialVideoOpened { add => Add(INTERSTITIAL_VIDEO_OPENED, value); remove => Remove(INTERSTITIAL_VIDEO_OPENED, value); }
    public event Action<NobiAdsEvent>? OnInterstitialVideoClosed { add => Add(INTERSTITIAL_VIDEO_CLOSED, value); remove => Remove(INTERSTITIAL_VIDEO_CLOSED, value); }
    public event Action<NobiAdsEvent>? OnInterstitialVideoCompleted { add => Add(INTERSTITIAL_VIDEO_COMPLETED, value); remove => Remove(INTERSTITIAL_VIDEO_COMPLETED, value); }
    public event Action<NobiAdsEvent>? OnInterstitialVideoClicked { add => Add(INTERSTITIAL_VIDEO_CLICKED, value); remove => Remove(INTERSTITIAL_VIDEO_CLICKED, value); }
    public event Action<NobiAdsEvent>? OnInterstitialVideoNoFill { add => Add(INTERSTITIAL_VIDEO_NOFILL, value); remove => Remove(INTERSTITIAL_VIDEO_NOFILL, value); }
    public event Action<NobiAdsEvent>? OnInterstitialVideoError { add => Add(INTERSTITIAL_VIDEO_ERROR, value); remove => Remove(INTERSTITIAL_VIDEO_ERROR, value); }
    public event Action<NobiAdsEvent>? OnInterstitialVideoCached { add => Add(INTERSTITIAL_VIDEO_CACHED, value); remove => Remove(INTERSTITIAL_VIDEO_CACHED, value); }
    public event Action<NobiAdsEvent>? OnRewardedVideoLoaded { add => Add(REWARDED_VIDEO_LOADED, value); remove => Remove(REWARDED_VIDEO_LOADED, value); }
    public event Action<NobiAdsEvent>? OnRewardedVideoOpened { add => Add(REWARDED_VIDEO_OPENED, value); remove => Remove(REWARDED_VIDEO_OPENED, value); }
    public event Action<NobiAdsEvent>? OnRewardedVideoClosed { add => Add(REWARDED_VIDEO_CLOSED, value); remove => Remove(REWARDED_VIDEO_CLOSED, value); }
    /// <summary>
    /// Not each showing gets here: on the desktop a card closed after 4 seconds brings
    /// OnRewardedVideoClosed alone, one closed after 5 brings this first.
    /// </summary>
    public event Action<NobiAdsEvent>? OnRewardedVideoCompleted { add => Add(REWARDED_VIDEO_COMPLETED, value); remove => Remove(REWARDED_VIDEO_COMPLETED, value); }
    public event Action<NobiAdsEvent>? OnRewardedVideoClicked { add => Add(REWARDED_VIDEO_CLICKED, value); remove => Remove(REWARDED_VIDEO_CLICKED, value); }
    public event Action<NobiAdsEvent>? OnRewardedVideoNoFill { add => Add(REWARDED_VIDEO_NOFILL, value); remove => Remove(REWARDED_VIDEO_NOFILL, value); }
    /// <summary>
    /// The desktop tells this when no activity is left to show, or when a cached show finds nothing
    /// kept; the message says which.
    /// </summary>
    public event Action<NobiAdsEvent>? OnRewardedVideoError { add => Add(REWARDED_VIDEO_ERROR, value); remove => Remove(REWARDED_VIDEO_ERROR, value); }
    public event Action<NobiAdsEvent>? OnRewardedVideoCached { add => Add(REWARDED_VIDEO_CACHED, value); remove => Remove(REWARDED_VIDEO_CACHED, value); }
    public event Action<NobiAdsEvent>? OnPlayableLoaded { add => Add(PLAYABLE_LOADED, value); remove => Remove(PLAYABLE_LOADED, value); }
    public event Action<NobiAdsEvent>? OnPlayableOpened { add => Add(PLAYABLE_OPENED, value); remove => Remove(PLAYABLE_OPENED, value); }
    public event Action<NobiAdsEvent>? OnPlayableClosed { add => Add(PLAYABLE_CLOSED, value); remove => Remove(PLAYABLE_CLOSED, value); }
    public event Action<NobiAdsEvent>? OnPlayableCompleted { add => Add(PLAYABLE_COMPLETED, value); remove => Remove(PLAYABLE_COMPLETED, value); }
    public event Action<NobiAdsEvent>? OnPlayableClicked { add => Add(PLAYABLE_CLICKED, value); remove => Remove(PLAYABLE_CLICKED, value); }
    public event Action<NobiAdsEvent>? OnPlayableNoFill { add => Add(PLAYABLE_NOFILL, value); remove => Remove(PLAYABLE_NOFILL, value); }
    public event Action<NobiAdsEvent>? OnPlayableError { add => Add(PLAYABLE_ERROR, value); remove => Remove(PLAYABLE_ERROR, value); }
    public event Action<NobiAdsEvent>? OnPlayableCached { add => Add(PLAYABLE_CACHED, value); remove => Remove(PLAYABLE_CACHED, value); }
    public event Action<NobiAdsEvent>? OnPanelLoaded { add => Add(PANEL_LOADED, value); remove => Remove(PANEL_LOADED, value); }
    /// <summary>
    /// Panels have no event for going away: on the desktop HidePanel takes the panel off without
    /// telling anyone.
    /// </summary>
    public event Action<NobiAdsEvent>? OnPanelShow { add => Add(PANEL_SHOW, value); remove => Remove(PANEL_SHOW, value); }
    public event Action<NobiAdsEvent>? OnPanelClick { add => Add(PANEL_CLICK, value); remove => Remove(PANEL_CLICK, value); }
    public event Action<NobiAdsEvent>? OnPanelNoFill { add => Add(PANEL_NOFILL, value); remove => Remove(PANEL_NOFILL, value); }
    public event Action<NobiAdsEvent>? OnPanelError { add => Add(PANEL_ERROR, value); remove => Remove(PANEL_ERROR, value); }
    /// <summary>
    /// NobiAdsDesktop doesn't tell this one or OnLoggedNativeMessage; they need another bridge.
    /// </summary>
    public event Action<NobiAdsEvent>? OnConversionModelUpdate { add => Add(CONVERSION_MODEL_UPDATE, value); remove => Remove(CONVERSION_MODEL_UPDATE, value); }
    public event Action<NobiAdsEvent>? OnLoggedNativeMessage { add => Add(LOGGED_MESSAGE, value); remove => Remove(LOGGED_MESSAGE, value); }

    /// <summary>
    /// An id without listeners yields null, and null plus a listener is just that listener. One
    /// that is added twice runs twice for each event.
    /// </summary>
    private void Add(NobiAdsEvent.EventId id, Action<NobiAdsEvent>? listener) => listeners[id] = listeners.GetValueOrDefault(id) + listener;

    /// <summary>
    /// Takes out one occurrence, the last; a listener that was never added changes nothing for the
    /// others.
    /// </summary>
    private void Remove(NobiAdsEvent.EventId id, Action<NobiAdsEvent>? listener) => listeners[id] = listeners.GetValueOrDefault(id) - listener;

    private void Tell(NobiAdsEvent told)
    {
        // Runs before the lookup below, so an exception from a listener here keeps the event from
        // the listeners of its id.
        OnEvent?.Invoke(told);
        // Looked up only now, so a listener that an OnEvent handler has just added for this id
        // still hears this event. Delegates are immutable: what changes during this call counts
        // from the next event on.
        listeners.GetValueOrDefault(told.id)?.Invoke(told);
    }
}
