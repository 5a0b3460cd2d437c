namespace Wumbles.Ads;

/// <summary>The game's entry to the maker's own ads: loads, shows and hides them, and passes on what happens.</summary>
public sealed partial class NobiAds : Singleton<NobiAds>
{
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

    public void InitNativeBridge() => nobiAds.Connect((id, message) => Tell(new(id, message)));

    public void Init()
    {
        if (is_initialized)
            return;
        nobiAds.Call("init");
        is_initialized = true;
        var calls = Session.Get<Deferred>().Calls;
        while (calls.TryDequeue(out var call))
            call(nobiAds);
    }

    public void LoadInterstitial() => CallIfReady("loadInterstitial");
    public void ShowInterstitial() => CallIfReady("showInterstitial");
    public void ShowCachedInterstitial() => CallIfReady("showCachedInterstitial");
    public void LoadInterstitialVideo() => CallIfReady("loadInterstitialVideo");
    public void ShowInterstitialVideo() => CallIfReady("showInterstitialVideo");
    public void ShowCachedInterstitialVideo() => CallIfReady("showCachedInterstitialVideo");
    public void LoadRewardedVideo() => CallIfReady("loadRewardedVideo");
    public void ShowRewardedVideo() => CallIfReady("showRewardedVideo");
    public void ShowCachedRewardedVideo() => CallIfReady("showCachedRewardedVideo");
    public void LoadPlayable() => CallIfReady("loadPlayable");
    public void ShowPlayable() => CallIfReady("showPlayable");
    public void ShowCachedPlayable() => CallIfReady("showCachedPlayable");
    public void LoadPanel() => CallIfReady("loadPanel");
    public void HidePanel(bool animated) => CallIfReady("hidePanel", animated);

    /// <summary>Takes a full-screen ad away that nobody ends.</summary>
    public void CloseAd() => CallIfReady("closeAd");

    public void ShowPanel(bool animated)
    {
        if (is_initialized)
            nobiAds.ShowPanel(animated, AdServices.GetPanelAdOffset());
    }

    // These may be called at any time and wait for the start.

    public static void AddFilter(string filter) => WhenReady(bridge => bridge.Call("addFilter", filter));

    public static void RemoveFilter(string filter) => WhenReady(bridge => bridge.Call("removeFilter", filter));

    public static void GetFilters(Action<IReadOnlyList<string>> answer) => WhenReady(bridge => answer(bridge.GetFilters()));

    public static Task<IReadOnlyList<string>> GetFilters()
    {
        var answer = new TaskCompletionSource<IReadOnlyList<string>>();
        GetFilters(answer.SetResult);
        return answer.Task;
    }

    /// <summary>Only this one is shown; an empty text lets all show.</summary>
    public static void SetTargetAdCampaign(string campaign) => WhenReady(bridge => bridge.Call("setTargetAdCampaign", campaign));

    public static void GetTargetAdCampaign(Action<string> answer) => WhenReady(bridge => answer(bridge.GetTargetAdCampaign()));

    public static Task<string> GetTargetAdCampaign()
    {
        var answer = new TaskCompletionSource<string>();
        GetTargetAdCampaign(answer.SetResult);
        return answer.Task;
    }

    public ConversionModel? GetConversionModel() => ConversionModel.Read(nobiAds.GetConversionModelJson());

    protected override void ValidAwake()
    {
        Node.KeepAcrossScenes();
        nobiAds = Bridge ?? new NobiAdsDesktop(this);
    }

    private static void WhenReady(Action<INativeBridge> call)
    {
        if (Instance is { is_initialized: true } ads)
            call(ads.nobiAds);
        else
            Session.Current.Get<Deferred>().Calls.Enqueue(call);
    }

    private void CallIfReady(string method, object? argument = null)
    {
        if (is_initialized)
            nobiAds.Call(method, argument);
    }
}
