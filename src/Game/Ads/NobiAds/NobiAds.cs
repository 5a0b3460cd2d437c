/*
 * Fronts a platform's ad bridge for the game. ValidAwake picks the bridge, InitNativeBridge
 * connects its events to Tell, and Init starts it; connect first, or events told during Init find
 * no listener. Before Init, loading, showing and hiding do nothing, while the static filter and
 * campaign calls wait in a queue that Init empties in order.
 */
namespace Wumbles.Ads;

/// <summary>The game's entry to the maker's own ads: loads, shows and hides them, and passes on what happens.</summary>
public sealed partial class NobiAds : Singleton<NobiAds>
{
    /// <summary>
    /// Kept in the session and not in NobiAds, as calls may come before there is an instance.
    /// </summary>
    private sealed class Deferred
    {
        public readonly Queue<Action<INativeBridge>> Calls = new();
    }

    /// <summary>Stands in for the platform's own. For tests.</summary>
    public INativeBridge? Bridge { get; init; }

    private INativeBridge nobiAds = null!;

    public static NobiAds? instance => Instance;

    /// <summary>Loading and showing work from then on.</summary>
    public bool is_initialized { get; private set; }

    public event Action<NobiAdsEvent>? OnEvent;

    /// <summary>
    /// Null before Init, so the methods below drop such calls for good instead of queueing them.
    /// </summary>
    private INativeBridge? Ready => is_initialized ? nobiAds : null;

    public void InitNativeBridge() => nobiAds.InitNativeBridge((id, message) => Tell(new(id, message)));

    public void Init()
    {
        if (is_initialized)
            return;
        nobiAds.Init();
        // Set before the queue is emptied, so that an answer called from there can already load or
        // show.
        is_initialized = true;
        var calls = Session.Get<Deferred>().Calls;
        // First in, first out matters: a filter that was added and then removed must end up
        // removed.
        while (calls.TryDequeue(out var call))
            call(nobiAds);
    }

    public void LoadInterstitial() => Ready?.LoadInterstitial();
    public void ShowInterstitial() => Ready?.ShowInterstitial();
    public void ShowCachedInterstitial() => Ready?.ShowCachedInterstitial();
    public void LoadInterstitialVideo() => Ready?.LoadInterstitialVideo();
    public void ShowInterstitialVideo() => Ready?.ShowInterstitialVideo();
    public void ShowCachedInterstitialVideo() => Ready?.ShowCachedInterstitialVideo();
    public void LoadRewardedVideo() => Ready?.LoadRewardedVideo();
    public void ShowRewardedVideo() => Ready?.ShowRewardedVideo();
    public void ShowCachedRewardedVideo() => Ready?.ShowCachedRewardedVideo();
    public void LoadPlayable() => Ready?.LoadPlayable();
    public void ShowPlayable() => Ready?.ShowPlayable();
    public void ShowCachedPlayable() => Ready?.ShowCachedPlayable();
    public void LoadPanel() => Ready?.LoadPanel();
    /// <summary>
    /// The offset is read anew for each call, and not at all before Init, since ?. skips the
    /// arguments too.
    /// </summary>
    public void ShowPanel(bool animated) => Ready?.ShowPanel(animated, AdServices.GetPanelAdOffset());
    public void HidePanel(bool animated) => Ready?.HidePanel(animated);

    /// <summary>Takes a full-screen ad away that nobody ends.</summary>
    public void CloseAd() => Ready?.CloseAd();

    // These may be called at any time and wait for the start.

    public static void AddFilter(string filter) => WhenReady(bridge => bridge.AddFilter(filter));

    public static void RemoveFilter(string filter) => WhenReady(bridge => bridge.RemoveFilter(filter));

    /// <summary>
    /// Before Init the answer comes later, from within Init; afterwards it comes before this method
    /// returns.
    /// </summary>
    public static void GetFilters(Action<IReadOnlyList<string>> answer) => WhenReady(bridge => answer(bridge.GetFilters()));

    /// <summary>
    /// The task stays open until Init has run, so blocking the game's thread on it before then
    /// would hang.
    /// </summary>
    public static Task<IReadOnlyList<string>> GetFilters()
    {
        var answer = new TaskCompletionSource<IReadOnlyList<string>>();
        GetFilters(answer.SetResult);
        return answer.Task;
    }

    /// <summary>Only this one is shown; an empty text lets all show.</summary>
    public static void SetTargetAdCampaign(string campaign) => WhenReady(bridge => bridge.SetTargetAdCampaign(campaign));

    public static void GetTargetAdCampaign(Action<string> answer) => WhenReady(bridge => answer(bridge.GetTargetAdCampaign()));

    public static Task<string> GetTargetAdCampaign()
    {
        var answer = new TaskCompletionSource<string>();
        GetTargetAdCampaign(answer.SetResult);
        return answer.Task;
    }

    /// <summary>
    /// Goes past Ready: it needs ValidAwake, but not Init.
    /// </summary>
    public ConversionModel? GetConversionModel() => nobiAds.GetConversionModel();

    protected override void ValidAwake()
    {
        Node.KeepAcrossScenes();
        nobiAds = Bridge ?? new NobiAdsDesktop(this);
    }

    private static void WhenReady(Action<INativeBridge> call)
    {
        // Fails both without an instance and before Init; either way the call is queued.
        if (Instance is { is_initialized: true } ads)
            call(ads.nobiAds);
        else
            Session.Current.Get<Deferred>().Calls.Enqueue(call);
    }
}
