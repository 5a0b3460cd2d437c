/*
 * Holds the flat part of the configuration as plain properties with defaults, filled from the
 * document and reached through AppConfig.settings. That property is null until a document has been
 * accepted, and afterwards gives an object in which missing entries have the defaults written
 * here. Each accepted document brings a new object, so a reader that holds on to an old one misses
 * later changes. A property's name is its key in the document, and its initial value decides what
 * an older or shorter document means.
 */
namespace Wumbles.Sdk;

/// <summary>The flat settings of the app's configuration, named as in its document.</summary>
public sealed class AppConfigSettings
{
    /// <summary>
    /// Empty rather than null when the document leaves it out, like the other list here, so loops
    /// over it need no check.
    /// </summary>
    public List<AppConfigAdPriorities> ad_priorities { get; set; } = [];
    /// <summary>
    /// Read by ABTesting.AssignTest in the first run. Without this entry the list of tests is
    /// empty, nothing is drawn and testing ends up disabled.
    /// </summary>
    public AppConfigABTests ab_tests { get; set; } = new();
    public List<AppConfigSettingsAdImpressionRateByNetwork> ad_rates_by_ad_network { get; set; } = [];

    /// <summary>
    /// 10 applies only when the entry is missing. A document that writes 0 gets 0, so a reader
    /// can't count on a positive number.
    /// </summary>
    public float ad_reward_time { get; set; } = 10;
    public float unscaled_delta_time_cap { get; set; } = 5;
    /// <summary>
    /// Starts at 1 and not at the 0 a plain number would have, so leaving it out doesn't mean none.
    /// </summary>
    public double ga_track_amount { get; set; } = 1;
    /// <summary>
    /// The one switch here that is on by default; a document has to say false to turn it off. The
    /// switches below are off unless the document turns them on.
    /// </summary>
    public bool nobi_ads_installed_apps_tracking_enabled { get; set; } = true;

    /// <summary>
    /// For a switch without a default of its own, missing and false look the same once a document
    /// is there. A reader that writes settings?.x ?? true gets true before a document arrives, and
    /// false afterwards if the entry is missing.
    /// </summary>
    public bool nobi_ads_debug_enabled { get; set; }
    public bool nobi_ads_auto_cache_static_enabled { get; set; }
    public bool nobi_ads_auto_cache_video_enabled { get; set; }
    public bool nobi_ads_auto_cache_panel_enabled { get; set; }
    public bool nobi_ads_closable_video_enabled { get; set; }
    public bool nobi_ads_capping_campaign_capping_enabled { get; set; }
    public bool nobi_ads_capping_creative_capping_enabled { get; set; }
    public bool nobi_ads_capping_game_capping_enabled { get; set; }
    public bool nobi_ads_campaigns_in_a_row_capping_enabled { get; set; }
    public bool nobi_ads_capping_creative_in_a_row_capping_enabled { get; set; }
    public bool nobi_ads_capping_game_in_a_row_capping_enabled { get; set; }
    public bool nobi_ads_capping_max_campaigns_per_session_capping_enabled { get; set; }
    public bool nobi_ads_capping_max_creatives_per_session_capping_enabled { get; set; }
    public bool nobi_ads_capping_max_game_per_session_capping_enabled { get; set; }
    public bool nobi_ads_capping_campaigns_capped_by_ad_type { get; set; }
    public bool nobi_ads_capping_creatives_capped_by_ad_type { get; set; }
    public bool nobi_ads_capping_games_by_ad_type { get; set; }
    public bool nobi_ads_singular_enabled { get; set; }
    public bool nobi_ads_queue_enabled { get; set; }
    /// <summary>
    /// Off when the document doesn't mention it, as are rewarded_ads_enabled and
    /// interstitial_ads_enabled, so a shortened document turns these off without any error.
    /// </summary>
    public bool ads_enabled { get; set; }
    public bool ad_tracker_enabled { get; set; }
    public bool branch_tracker_enabled { get; set; }
    public bool disable_external_ads { get; set; }
    public bool kidoz_enabled { get; set; }
    public bool more_apps_enabled { get; set; }
    public bool players_tracker_enabled { get; set; }
    public bool promo_tracker_enabled { get; set; }
    public bool show_privacy_policy { get; set; }
    public bool stats_tracker_enabled { get; set; }
    public bool tracker_enabled { get; set; }
    /// <summary>
    /// Does nothing in PrivacySettings by itself: it has to be true together with one of the two
    /// switches below. With this and override_data_settings true but override_age_settings false,
    /// consent is overridden and the player's age answers still count.
    /// </summary>
    public bool override_privacy_comp { get; set; }
    /// <summary>
    /// With override_privacy_comp, it resets consent to false on acceptance, before saved answers
    /// are read, and keeps later answers from changing the value in use. They are still saved.
    /// </summary>
    public bool override_data_settings { get; set; }
    /// <summary>
    /// Does for the age limit and the age what override_data_settings does for consent: the limit
    /// goes back to false and the age to 1 before saved answers are read.
    /// </summary>
    public bool override_age_settings { get; set; }
    /// <summary>
    /// Written to the log by AppConfigStore.Accept for each accepted document, as is the next one,
    /// which helps when ads are missing.
    /// </summary>
    public bool rewarded_ads_enabled { get; set; }
    public bool interstitial_ads_enabled { get; set; }
    public bool ad_requests_tracker_enabled { get; set; }
    public bool super_awesome_skipable_ads { get; set; }
    public bool ga_disabled { get; set; }
    public bool allow_webview_navigation { get; set; }
    public bool scheduled_notifications_enabled { get; set; }

    /// <summary>
    /// Whole numbers from here on start at 0, so a missing entry and a written 0 can't be told
    /// apart. Where that matters, give the property another default, as the attempt limits of
    /// AppConfigAdNetworkSettings do with -1.
    /// </summary>
    public int nobi_ads_cache_idle_timeout { get; set; }
    public int nobi_ads_cache_failed_timeout { get; set; }
    public int nobi_ads_cache_handle_timeout { get; set; }
    public int nobi_ads_connection_timeout { get; set; }
    public int nobi_ads_cache_static_limit { get; set; }
    public int nobi_ads_cache_video_limit { get; set; }
    public int nobi_ads_cache_panel_limit { get; set; }
    public int nobi_ads_video_interstitial_duration { get; set; }
    public int nobi_ads_capping_limit_campaigns_in_a_row { get; set; }
    public int nobi_ads_capping_limit_creatives_in_a_row { get; set; }
    public int nobi_ads_capping_limit_games_in_row { get; set; }
    public int nobi_ads_capping_by_campaign_limit { get; set; }
    public int nobi_ads_capping_by_creative_limit { get; set; }
    public int nobi_ads_capping_by_game_limit { get; set; }
    public int nobi_ads_queue_limit { get; set; }
    public int branch_lock_with_video_ad_timeout { get; set; }
    public int branch_video_ad_count { get; set; }
    public int first_ad_delay { get; set; }
    public int first_banner_delay { get; set; }
    public int forced_video_ad_interval { get; set; }
    public int kidoz_publisher_id { get; set; }
    public int next_ad_delay { get; set; }
    public int next_banner_delay { get; set; }
    public int ownership { get; set; }
    public int rate_dialog_interval { get; set; }
    public int rewarded_video_reward { get; set; }
    public int show_rate_us { get; set; }
    public int unlock_all_video_ad_count { get; set; }
    public int sk_ad_network_controller_type { get; set; }
    public int sk_ad_network_controller_measurement_period { get; set; }

    /// <summary>
    /// Texts from here on start empty, not null, so a reader can test their length to learn whether
    /// the document gave a value.
    /// </summary>
    public string adjust_app_token { get; set; } = "";
    public string nobi_ads_vast_url { get; set; } = "";
    public string nobi_ads_get_vast_url { get; set; } = "";
    public string nobi_ads_install_tracking_url { get; set; } = "";
    public string nobi_ads_shared_data_suite_name { get; set; } = "";
    public string ad_tracker_link { get; set; } = "";
    public string gift_box_item_frequent { get; set; } = "";
    public string gift_box_item_infrequent { get; set; } = "";
    public string gift_box_item_special { get; set; } = "";
    public string gift_box_item_very_rare { get; set; } = "";
    public string kidoz_app_token { get; set; } = "";
    public string privacy_policy_link { get; set; } = "";
    public string target_age { get; set; } = "";
    public string target_gender { get; set; } = "";
    public string tracker_link { get; set; } = "";
    public string app_key { get; set; } = "";
    public string flurry_app_key { get; set; } = "";
    public string flurry_id { get; set; } = "";
    public string ga_id { get; set; } = "";
    public string global_ga_id { get; set; } = "";
    public string push_notifications { get; set; } = "";
    public string singular_api_key { get; set; } = "";
    public string singular_api_secret { get; set; } = "";
    public string soomla_app_key { get; set; } = "";
    public string fb_app_id { get; set; } = "";
    public string fb_client_token { get; set; } = "";
    public string app_version_live { get; set; } = "";
    public string update_image_live { get; set; } = "";
    public string iron_source_analytics_app_key { get; set; } = "";
    public string mintegral_api_key { get; set; } = "";
    public string mintegral_interstitial_placement_id { get; set; } = "";
    public string mintegral_rewarded_placement_id { get; set; } = "";
    public string nobi_beacon_config_endpoint { get; set; } = "";
    public string ga_disabled_countries { get; set; } = "";
    public string ump_enabled_countries { get; set; } = "";
    public string terms_of_use_link { get; set; } = "";
    public string sfbx_app_key { get; set; } = "";
    /// <summary>
    /// Arrives as one text; whoever uses it has to parse it and cope with an empty one.
    /// </summary>
    public string custom_game_settings { get; set; } = "";
    public string scheduled_notifications_data { get; set; } = "";
}
