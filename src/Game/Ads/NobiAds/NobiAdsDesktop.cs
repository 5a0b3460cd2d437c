using Wumbles.Shell;
using static Wumbles.Ads.NobiAdsEvent.EventId;

namespace Wumbles.Ads;

/// <summary>
/// A desktop has no ad network, and small children should see none. What loads here are the app's own cards: "Have you
/// tried ...?", which lead to its games. A campaign is an activity's name, and a filter leaves out those that hold it.
/// </summary>
public sealed class NobiAdsDesktop(Component owner) : INativeBridge
{
    private const float LoadSeconds = 0.5f;

    /// <summary>Then a card counts as seen to its end.</summary>
    private const float CompleteSeconds = 5;

    private readonly List<string> filters = [];
    private readonly Dictionary<string, object?> settings = [];
    private Action<NobiAdsEvent.EventId, string> tell = static (_, _) => { };
    private string target = "";
    private int shown;
    private HouseAd? card;
    private HouseAd? panel;

    public void Connect(Action<NobiAdsEvent.EventId, string> tell) => this.tell = tell;

    public void Call(string method, object? argument = null)
    {
        switch (method)
        {
            case "loadInterstitial": Load(INTERSTITIAL_LOADED, INTERSTITIAL_NOFILL, "setAutoCacheStaticState", INTERSTITIAL_CACHED); break;
            case "loadInterstitialVideo": Load(INTERSTITIAL_VIDEO_LOADED, INTERSTITIAL_VIDEO_NOFILL, "setAutoCacheVideoState", INTERSTITIAL_VIDEO_CACHED); break;
            case "loadRewardedVideo": Load(REWARDED_VIDEO_LOADED, REWARDED_VIDEO_NOFILL, "setAutoCacheVideoState", REWARDED_VIDEO_CACHED); break;
            case "loadPlayable": Load(PLAYABLE_LOADED, PLAYABLE_NOFILL, "setAutoCacheStaticState", PLAYABLE_CACHED); break;
            case "loadPanel": Load(PANEL_LOADED, PANEL_NOFILL); break;
            case "showInterstitial" or "showCachedInterstitial":
                Show(INTERSTITIAL_OPENED, INTERSTITIAL_CLICKED, null, INTERSTITIAL_CLOSED, INTERSTITIAL_ERROR);
                break;
            case "showInterstitialVideo" or "showCachedInterstitialVideo":
                Show(INTERSTITIAL_VIDEO_OPENED, INTERSTITIAL_VIDEO_CLICKED, INTERSTITIAL_VIDEO_COMPLETED, INTERSTITIAL_VIDEO_CLOSED, INTERSTITIAL_VIDEO_ERROR);
                break;
            case "showRewardedVideo" or "showCachedRewardedVideo":
                Show(REWARDED_VIDEO_OPENED, REWARDED_VIDEO_CLICKED, REWARDED_VIDEO_COMPLETED, REWARDED_VIDEO_CLOSED, REWARDED_VIDEO_ERROR);
                break;
            case "showPlayable" or "showCachedPlayable":
                Show(PLAYABLE_OPENED, PLAYABLE_CLICKED, PLAYABLE_COMPLETED, PLAYABLE_CLOSED, PLAYABLE_ERROR);
                break;
            case "closeAd":
                card?.Remove();
                card = null;
                break;
            case "hidePanel":
                panel?.Remove(isAnimated: argument is true);
                panel = null;
                break;
            case "addFilter" when !filters.Contains((string)argument!): filters.Add((string)argument!); break;
            case "removeFilter": filters.Remove((string)argument!); break;
            case "setTargetAdCampaign": target = (string)argument!; break;
            default: settings[method] = argument; break;
        }
    }

    public void ShowPanel(bool animated, AdOffset offset)
    {
        panel?.Remove();
        if (Choose() is not { } activity)
        {
            tell(PANEL_ERROR, "Nothing to show");
            return;
        }
        panel = HouseAd.AddPanel(activity, offset, animated, clicked: () =>
        {
            tell(PANEL_CLICK, "");
            Call("hidePanel");
            Open(activity);
        });
        tell(PANEL_SHOW, "");
    }

    public IReadOnlyList<string> GetFilters() => [.. filters];

    public string GetTargetAdCampaign() => target;

    public string GetConversionModelJson() => """{"name":"house","keyword":"house","ad_type":"interstitial","levels":[]}""";

    private static void Open(MenuActivity activity) =>
        ActivityEntrance.Open(activity.Data, ActivityCatalogue.BranchOf(activity.Name), activity.Data.ActivityIcon);

    private List<MenuActivity> Available() => [.. ActivityCatalogue.Make().Where(activity =>
        (target.Length == 0 || activity.Name.ToString() == target)
        && !filters.Exists(filter => activity.Name.ToString().Contains(filter, StringComparison.OrdinalIgnoreCase)))];

    /// <summary>One after the other.</summary>
    private MenuActivity? Choose() => Available() is { Count: > 0 } available ? available[shown++ % available.Count] : null;

    /// <param name="caching">The switch that keeps a copy of this kind for later.</param>
    private void Load(NobiAdsEvent.EventId loaded, NobiAdsEvent.EventId nofill, string caching = "", NobiAdsEvent.EventId cached = default)
    {
        owner.Run(Answer());

        IEnumerator<Wait?> Answer()
        {
            yield return Wait.RealSeconds(LoadSeconds);
            var hasSome = (filters.Count == 0 && target.Length == 0) || Available().Count > 0;
            if (hasSome && settings.GetValueOrDefault(caching) is true)
                tell(cached, "");
            tell(hasSome ? loaded : nofill, "");
        }
    }

    private void Show(NobiAdsEvent.EventId opened, NobiAdsEvent.EventId clicked, NobiAdsEvent.EventId? completed, NobiAdsEvent.EventId closed, NobiAdsEvent.EventId error)
    {
        if (Choose() is not { } activity)
        {
            tell(error, "Nothing to show");
            return;
        }
        card?.Remove();
        var start = Time.UnscaledNow;
        card = HouseAd.AddCard(activity, clicked: () =>
        {
            tell(clicked, "");
            Close(true);
            Open(activity);
        }, closed: () => Close(Time.UnscaledNow - start >= CompleteSeconds));
        tell(opened, "");

        void Close(bool isCompleted)
        {
            card?.Remove();
            card = null;
            if (isCompleted && completed is { } id)
                tell(id, "");
            tell(closed, "");
        }
    }
}
