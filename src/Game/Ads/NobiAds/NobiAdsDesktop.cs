/*
 * Plays the ad network's part with cards for the app's own activities. A load waits half a second
 * and then tells whether anything passes the filters and the target campaign. It holds no card
 * ready: a show chooses its activity afresh and needs no load before it, except for the cached
 * kinds. Show and ShowPanel put up a HouseAd and turn its clicks and closing into events through
 * tell.
 */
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
    /// <summary>
    /// Holds kinds, not cards: a cached show only asks whether its kind is in here, and showing
    /// doesn't use the entry up.
    /// </summary>
    private readonly HashSet<NobiAdsEvent.EventId> kept = [];
    /// <summary>
    /// Does nothing until InitNativeBridge replaces it, so that telling needs no null check.
    /// </summary>
    private Action<NobiAdsEvent.EventId, string> tell = static (_, _) => { };
    private string target = "";
    private bool keepsStatics;
    private bool keepsVideos;
    /// <summary>
    /// The turn counter for Choose, shared by cards and panels. With 3 activities available and a
    /// count of 4, the one at index 1 comes up and the count goes to 5.
    /// </summary>
    private int shown;
    private HouseAd? card;
    private HouseAd? panel;

    public void InitNativeBridge(Action<NobiAdsEvent.EventId, string> tell) => this.tell = tell;

    public void SetAutoCacheStaticState(bool state) => keepsStatics = state;

    public void SetAutoCacheVideoState(bool state) => keepsVideos = state;

    public void AddFilter(string filter)
    {
        // Compared exactly here and in RemoveFilter, though Available ignores case: "Cat" and
        // "cat" can both be in the list, and removing one leaves the other at work.
        if (!filters.Contains(filter))
            filters.Add(filter);
    }

    public void RemoveFilter(string filter) => filters.Remove(filter);

    /// <summary>
    /// A copy, so that a list handed out doesn't change with later filters.
    /// </summary>
    public IReadOnlyList<string> GetFilters() => [.. filters];

    public void SetTargetAdCampaign(string campaign) => target = campaign;

    public string GetTargetAdCampaign() => target;

    public ConversionModel? GetConversionModel() => ConversionModel.Read("""{"name":"house","keyword":"house","ad_type":"interstitial","levels":[]}""");

    public void LoadInterstitial() => Load(INTERSTITIAL_LOADED, INTERSTITIAL_NOFILL, keepsStatics ? INTERSTITIAL_CACHED : null);

    public void LoadInterstitialVideo() => Load(INTERSTITIAL_VIDEO_LOADED, INTERSTITIAL_VIDEO_NOFILL, keepsVideos ? INTERSTITIAL_VIDEO_CACHED : null);

    public void LoadRewardedVideo() => Load(REWARDED_VIDEO_LOADED, REWARDED_VIDEO_NOFILL, keepsVideos ? REWARDED_VIDEO_CACHED : null);

    public void LoadPlayable() => Load(PLAYABLE_LOADED, PLAYABLE_NOFILL, keepsStatics ? PLAYABLE_CACHED : null);

    public void LoadPanel() => Load(PANEL_LOADED, PANEL_NOFILL, null);

    public void ShowInterstitial() => Show(INTERSTITIAL_OPENED, INTERSTITIAL_CLICKED, null, INTERSTITIAL_CLOSED, INTERSTITIAL_ERROR);

    public void ShowInterstitialVideo() =>
        Show(INTERSTITIAL_VIDEO_OPENED, INTERSTITIAL_VIDEO_CLICKED, INTERSTITIAL_VIDEO_COMPLETED, INTERSTITIAL_VIDEO_CLOSED, INTERSTITIAL_VIDEO_ERROR);

    public void ShowRewardedVideo() => Show(REWARDED_VIDEO_OPENED, REWARDED_VIDEO_CLICKED, REWARDED_VIDEO_COMPLETED, REWARDED_VIDEO_CLOSED, REWARDED_VIDEO_ERROR);

    public void ShowPlayable() => Show(PLAYABLE_OPENED, PLAYABLE_CLICKED, PLAYABLE_COMPLETED, PLAYABLE_CLOSED, PLAYABLE_ERROR);

    public void ShowCachedInterstitial() => ShowKept(ShowInterstitial, INTERSTITIAL_ERROR, INTERSTITIAL_CACHED);

    /// <summary>
    /// A kept copy of either video kind will do, as it will for ShowCachedRewardedVideo.
    /// </summary>
    public void ShowCachedInterstitialVideo() => ShowKept(ShowInterstitialVideo, INTERSTITIAL_VIDEO_ERROR, INTERSTITIAL_VIDEO_CACHED, REWARDED_VIDEO_CACHED);

    public void ShowCachedRewardedVideo() => ShowKept(ShowRewardedVideo, REWARDED_VIDEO_ERROR, INTERSTITIAL_VIDEO_CACHED, REWARDED_VIDEO_CACHED);

    public void ShowCachedPlayable() => ShowKept(ShowPlayable, PLAYABLE_ERROR, PLAYABLE_CACHED);

    public void CloseAd()
    {
        // Tells nothing; the closed event comes from the local Close in Show.
        card?.Remove();
        card = null;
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
            HidePanel(animated: false);
            Open(activity);
        });
        tell(PANEL_SHOW, "");
    }

    public void HidePanel(bool animated)
    {
        panel?.Remove(isAnimated: animated);
        panel = null;
    }

    private static void Open(MenuActivity activity) =>
        ActivityEntrance.Open(activity.Data, ActivityCatalogue.BranchOf(activity.Name), activity.Data.ActivityIcon);

    /// <summary>
    /// The target must equal the whole name, case included, while a filter need only occur
    /// somewhere in it, in any case. Both apply, so a target that a filter hits leaves nothing.
    /// </summary>
    private List<MenuActivity> Available() => [.. ActivityCatalogue.Make().Where(activity =>
        (target.Length == 0 || activity.Name.ToString() == target)
        && !filters.Exists(filter => activity.Name.ToString().Contains(filter, StringComparison.OrdinalIgnoreCase)))];

    /// <summary>One after the other.</summary>
    private MenuActivity? Choose() => Available() is { Count: > 0 } available ? available[shown++ % available.Count] : null;

    /// <param name="cached">Told when a copy of this kind is kept for later.</param>
    private void Load(NobiAdsEvent.EventId loaded, NobiAdsEvent.EventId nofill, NobiAdsEvent.EventId? cached)
    {
        owner.Run(Answer());

        IEnumerator<Wait?> Answer()
        {
            yield return Wait.RealSeconds(LoadSeconds);
            // Judged after the wait, so filters set in the meantime count, whereas the keep flag
            // was read when the load began. With no filter and no target the catalogue isn't asked
            // at all.
            var hasSome = (filters.Count == 0 && target.Length == 0) || Available().Count > 0;
            if (hasSome && cached is { } copy)
            {
                kept.Add(copy);
                tell(copy, "");
            }
            tell(hasSome ? loaded : nofill, "");
        }
    }

    private void ShowKept(Action show, NobiAdsEvent.EventId error, params NobiAdsEvent.EventId[] copies)
    {
        if (kept.Overlaps(copies))
            show();
        else
            tell(error, "Nothing is cached");
    }

    private void Show(NobiAdsEvent.EventId opened, NobiAdsEvent.EventId clicked, NobiAdsEvent.EventId? completed, NobiAdsEvent.EventId closed, NobiAdsEvent.EventId error)
    {
        if (Choose() is not { } activity)
        {
            tell(error, "Nothing to show");
            return;
        }
        // Only after a choice was made, so that a show with nothing to offer leaves the present
        // card up.
        CloseAd();
        // Read by the close button alone: shut after 4.9 seconds the card isn't completed, after 5
        // it is.
        var start = Time.UnscaledNow;
        card = HouseAd.AddCard(activity, clicked: () =>
        {
            tell(clicked, "");
            // A click counts as completed however early it comes. Listeners hear clicked,
            // completed and closed, in that order, before the activity opens.
            Close(true);
            Open(activity);
        }, closed: () => Close(Time.UnscaledNow - start >= CompleteSeconds));
        tell(opened, "");

        void Close(bool isCompleted)
        {
            // Ahead of the events: if a listener shows the next ad on hearing them, removing
            // afterwards would take that new card away.
            CloseAd();
            if (isCompleted && completed is { } id)
                tell(id, "");
            tell(closed, "");
        }
    }
}
