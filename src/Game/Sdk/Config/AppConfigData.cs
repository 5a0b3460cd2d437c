/*
 * Plain records that SdkJson fills from the configuration document when AppConfigStore accepts it.
 * AppConfigData is the root, and ads, networks, settings and tests hang below it as lists and
 * nested objects. Property names are the document's names, so renaming one here cuts it off from
 * its value. Lists, strings and nested objects start out empty rather than null, which lets
 * readers walk a sparse document; info is the exception and decides whether the document is
 * accepted.
 */
namespace Wumbles.Sdk;

// Records of the app's configuration, named as in its document. Members that are missing there keep their defaults.

public sealed class AppConfigData
{
    /// <summary>
    /// Null when the document has no info, and AppConfigStore.Accept then turns the whole document
    /// down.
    /// </summary>
    public AppConfigInfo? info { get; set; }
    public List<AppConfigLocation> ads { get; set; } = [];
    public List<AppConfigAdNetwork> ad_networks { get; set; } = [];
    /// <summary>
    /// A document that leaves out its settings still yields an object with the defaults of
    /// AppConfigSettings, so Accept can read from it without a null check.
    /// </summary>
    public AppConfigSettings settings { get; set; } = new();
}

public sealed class AppConfigInfo
{
    public string bundle_id { get; set; } = "";
    public string title { get; set; } = "";
    public string updated { get; set; } = "";
    public string updated_readable { get; set; } = "";
    /// <summary>
    /// Copied to AppConfigStore.ProductionAppId on acceptance, where it replaces the built-in
    /// value. GetConfigUrlWithParameters sends it along unless it is "0".
    /// </summary>
    public string production_app_id { get; set; } = "";
    public string app_id { get; set; } = "";
    public string app_version { get; set; } = "";
    public string platform { get; set; } = "";

    /// <summary>Two letters: where the device was when it asked. "XX" when it didn't.</summary>
    public string country { get; set; } = "";
}

/// <summary>A place in the app where ads may show.</summary>
public sealed class AppConfigLocation
{
    public string keyword { get; set; } = "";
    public int location_id { get; set; }
    public List<AppConfigAd> ad { get; set; } = [];
}

public sealed class AppConfigAd
{
    public int campaign_id { get; set; }
    public int ad_id { get; set; }
    public int ad_network_id { get; set; }
    public int fill_rate { get; set; }
    public int priority { get; set; }
    public bool enabled { get; set; }
    public string key { get; set; } = "";
    public string key_no_comp { get; set; } = "";
    public string type { get; set; } = "";
}

public sealed class AppConfigAdNetwork
{
    public int ad_network_id { get; set; }
    public string keyword { get; set; } = "";
    public string title { get; set; } = "";
    public AppConfigAdNetworkSettings settings { get; set; } = new();
}

public sealed class AppConfigAdNetworkSettings
{
    public bool enabled { get; set; }
    public string key1 { get; set; } = "";
    public string key2 { get; set; } = "";
    public string key3 { get; set; } = "";
    public string key1_no_comp { get; set; } = "";
    public string key2_no_comp { get; set; } = "";
    public string key3_no_comp { get; set; } = "";
    public int test_mode { get; set; }
    public bool allow_no_comp { get; set; }
    /// <summary>
    /// This and the other attempt limits start at -1, so a limit the document leaves out can be
    /// told from one it sets to 0.
    /// </summary>
    public int max_interstitial_attempts { get; set; } = -1;
    public int max_interstitial_video_attempts { get; set; } = -1;
    public int max_rewarded_video_attempts { get; set; } = -1;
    public int max_panel_attempts { get; set; } = -1;
    public int max_banner_attempts { get; set; } = -1;
    public int max_in_game_attempts { get; set; } = -1;
}

public sealed class AppConfigAdPriorities
{
    public string type { get; set; } = "";
    public int campaign_id { get; set; }
    public string campaign_title { get; set; } = "";
    public int campaign_priority { get; set; }
    public List<int> ad_networks { get; set; } = [];
}

public sealed class AppConfigSettingsAdImpressionRateByNetwork
{
    /// <summary>
    /// Starts at -1 rather than 0, so an entry without an id isn't taken for one with id 0.
    /// </summary>
    public int ad_service_id { get; set; } = -1;
    public List<AppConfigAdImpressionRate> rates_by_country { get; set; } = [];
}

public sealed class AppConfigAdImpressionRate
{
    public string country { get; set; } = "";
    public double interstitial { get; set; }
    public double interstitial_video { get; set; }
    /// <summary>
    /// The @ only lets a C# keyword serve as a name; the property is called "static", as in the
    /// document.
    /// </summary>
    public double @static { get; set; }
    public double video { get; set; }
    public double banner { get; set; }
    public double more_apps { get; set; }
    public double panel { get; set; }
    public double playable { get; set; }
}

public sealed class AppConfigABTests
{
    /// <summary>"ALL", or country codes with ";" between them.</summary>
    public string enabled_countries { get; set; } = "";

    /// <summary>
    /// The order matters: ABTesting adds up the percentages from the first test on. With 0.7 and
    /// 0.6 the second test gets just the remaining 0.3.
    /// </summary>
    public List<AppConfigABTest> tests { get; set; } = [];
}

public sealed class AppConfigABTest
{
    /// <summary>
    /// Must not be 0, because ABTesting reads a saved 0 as no test and would disable it in the next
    /// run.
    /// </summary>
    public int test_id { get; set; }

    /// <summary>The part of new players that take part, from 0 to 1.</summary>
    public double percentage { get; set; }

    /// <summary>
    /// Left empty, it matches no country and the test is passed over; a test for everyone has to
    /// say "ALL". Codes are compared exactly, so "us" or " US" doesn't match "US".
    /// </summary>
    public string enabled_countries { get; set; } = "";
    /// <summary>
    /// A test without variants is passed over. Otherwise each variant has the same chance: with
    /// four of them, one in four.
    /// </summary>
    public List<AppConfigABTestVariant> variants { get; set; } = [];
}

public sealed class AppConfigABTestVariant
{
    public int variant_id { get; set; }
    /// <summary>
    /// Handed on and saved as it stands, without being parsed.
    /// </summary>
    public string parameters { get; set; } = "";
}
