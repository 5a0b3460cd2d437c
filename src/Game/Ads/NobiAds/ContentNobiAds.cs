/*
 * Builds a console page for trying out the ads of NobiAds. Build lays out the rows and fills the
 * lists; from then on the buttons call NobiAds directly, and OnStep recolours the buttons for
 * cached ads. Changes of filters and campaign pass ValidateInput, which also writes the message,
 * and the matching list is read again afterwards.
 */
using Wumbles.DevTools;

namespace Wumbles.Ads;

/// <summary>The console's page of the maker's own ads: what is in stock, what is left out, and which one is wanted.</summary>
public sealed class ContentNobiAds : ConsoleTab
{
    /// <summary>
    /// The types that each button can show, with the box that OnStep colours.
    /// </summary>
    private readonly List<(string[] Types, UiImage Box)> cachedButtons = [];
    private TextField input_ad_filter = null!;
    private TextField input_target_campaign = null!;
    private Label ad_filters_list_text = null!;
    private Label target_campaign_text = null!;
    private Label action_message = null!;

    /// <summary>
    /// Relies on an instance being there before the page is built; the ! does not check it.
    /// </summary>
    private static NobiAds Ads => NobiAds.instance!; // the page comes with them

    protected override void Build()
    {
        var settings = AppConfig.settings;
        // Comparing with true makes missing settings count as off. The settings give just the
        // starting position; after that each switch keeps its own.
        AddSwitch("Campaign capping", settings?.nobi_ads_capping_campaign_capping_enabled == true, Ads.SetCampaignCappingState);
        AddSwitch("Creative capping", settings?.nobi_ads_capping_creative_capping_enabled == true, Ads.SetCreativeCappingState);
        AddSwitch("Game capping", settings?.nobi_ads_capping_game_capping_enabled == true, Ads.SetGameCappingState);

        var cached = List.AddRow();
        cached.AddCell("Show cached", 110);
        // Both video buttons accept either type, so one cached rewarded video turns both of them
        // green.
        string[] videos = [AdData.TYPE_INTERSTITIAL_VIDEO, AdData.TYPE_VIDEO];
        AddCachedButton("Interstitial", [AdData.TYPE_INTERSTITIAL], Ads.ShowCachedInterstitial);
        AddCachedButton("Interstitial video", videos, Ads.ShowCachedInterstitialVideo);
        AddCachedButton("Rewarded video", videos, Ads.ShowCachedRewardedVideo);
        AddCachedButton("Playable", [AdData.TYPE_PLAYABLE], Ads.ShowCachedPlayable);

        var filter = List.AddRow();
        input_ad_filter = filter.AddField("Ad filter", 220);
        filter.AddButton("Add filter", OnAddFilter);
        filter.AddButton("Remove filter", OnRemoveFilter);
        ad_filters_list_text = List.AddText();

        var campaign = List.AddRow();
        input_target_campaign = campaign.AddField("Target campaign", 220);
        campaign.AddButton("Set campaign", OnSetTargetCampaign);
        campaign.AddButton("Clear campaign", OnClearTargetCampaign);
        target_campaign_text = List.AddText();
        action_message = List.AddText();

        // Comes last, as both calls write into labels that are created above.
        ShowFilters();
        ShowCampaign();

        void AddCachedButton(string caption, string[] types, Action show)
        {
            var button = cached.AddButton(caption, show, 130);
            // Black stays readable on both backgrounds that OnStep uses, green and white.
            button.Caption.Color = Color.Black;
            cachedButtons.Add((types, button.Box));
        }
    }

    protected override void OnStep()
    {
        foreach (var (types, box) in cachedButtons)
            box.Color = IsCached(types) ? ConsoleParts.Green : Color.White;
    }

    private static bool IsCached(string[] types)
    {
        var ads = AdServices.unique_ads;
        for (var i = 0; i < ads.Count; i++)
        {
            // All three must hold for the same ad: it is cached, it belongs to this service and
            // its type is one of those asked for. An ad without a service does not count.
            if (ads[i].is_ad_cached && ads[i].ad_service?.service_id == AdService.SERVICE_NOBIADS && types.Contains(ads[i].type))
                return true;
        }
        return false;
    }

    private void AddSwitch(string caption, bool isOn, Action<bool> change)
    {
        // Declared ahead of its value because the click handler and Show both capture it. Show
        // first runs after the assignment, and puts the caption in place of the blank one.
        TextButton button = null!;
        button = Tools.AddButton("", () =>
        {
            // isOn is captured by the closure and so lasts between clicks: a switch that starts
            // off reads "on" after the first click, and change gets true.
            isOn = !isOn;
            Show();
            change(isOn);
        }, 150);
        Show();

        void Show() => button.Caption.Text = $"{caption}: {(isOn ? "on" : "off")}";
    }

    private void OnAddFilter()
    {
        if (ValidateInput(input_ad_filter.Text, "Successfully added filter.", "Ad Filter cannot be empty."))
            NobiAds.AddFilter(input_ad_filter.Text);
        // Runs after refused input too, so the list shows what NobiAds holds either way.
        ShowFilters();
    }

    private void OnRemoveFilter()
    {
        if (ValidateInput(input_ad_filter.Text, "Successfully removed filter.", "Ad Filter cannot be empty."))
            NobiAds.RemoveFilter(input_ad_filter.Text);
        ShowFilters();
    }

    private void OnSetTargetCampaign()
    {
        if (ValidateInput(input_target_campaign.Text, "Successfully set the target campaign.", "Ad Campaign cannot be empty."))
            NobiAds.SetTargetAdCampaign(input_target_campaign.Text);
        ShowCampaign();
    }

    private void OnClearTargetCampaign()
    {
        NobiAds.SetTargetAdCampaign("");
        Say("Cleared target ad campaign.", ConsoleParts.Green);
        ShowCampaign();
    }

    /// <summary>
    /// The filters arrive through a callback, which replaces the whole text. Each gets a line
    /// break, the last one too: a and b take two lines and leave an empty third.
    /// </summary>
    private void ShowFilters() => NobiAds.GetFilters(filters => ad_filters_list_text.Text = string.Concat(filters.Select(filter => filter + "\n")));

    private void ShowCampaign() => NobiAds.GetTargetAdCampaign(campaign => target_campaign_text.Text = campaign + "\n");

    private bool ValidateInput(string input, string success, string failure)
    {
        // Text of nothing but spaces is refused. Otherwise the callers pass the field's text on
        // untrimmed, so spaces around a filter become part of it.
        var isValid = !string.IsNullOrWhiteSpace(input);
        Say(isValid ? success : failure, isValid ? ConsoleParts.Green : ConsoleParts.Red);
        return isValid;
    }

    private void Say(string text, Color color) => (action_message.Text, action_message.Color) = (text, color);
}
