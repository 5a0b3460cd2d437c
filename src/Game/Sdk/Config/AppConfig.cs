namespace Wumbles.Sdk;

/// <summary>
/// The app's remote configuration: placements of ads, tests and some hundred settings. Until it has arrived there are no
/// settings, and readers use values of their own.
/// </summary>
public static class AppConfig
{
    public const int STATE_LOADING = 0;
    public const int STATE_LOADED = 1;
    public const int STATE_FAILED = 2;
    public const int STATE_DISABLED = 3;

    public const int ACCOUNT_NOBIWORKS = 0;

    private static AppConfigStore Store => Session.Current.Get<AppConfigStore>();

    public static event Action<int>? OnStateChanged
    {
        add => Store.StateChanged += value;
        remove => Store.StateChanged -= value;
    }

    /// <summary>A document has been accepted; the state changes right after.</summary>
    public static event Action? OnConfigInitialized
    {
        add => Store.Initialized += value;
        remove => Store.Initialized -= value;
    }

    public static int state => Store.State;

    public static AppConfigInfo? info => Store.Data?.info;

    public static List<AppConfigLocation>? ads => Store.Data?.ads;

    public static AppConfigSettings? settings => Store.Data?.settings;

    public static List<AppConfigAdNetwork>? ad_networks => Store.Data?.ad_networks;

    public static string platform_name => PlatformUtils.Name;

    public static string production_app_id => Store.ProductionAppId;

    public static string app_id => GeneratorConstants.APP_ID;

    /// <summary>The last piece of the bundle identifier, with its point.</summary>
    public static string bundle_id_postfix => Store.BundleIdPostfix;

    /// <summary>The maker's account that publishes the app.</summary>
    public static int account => Store.Account;

    /// <summary>True when no host answered and the packed copy serves.</summary>
    public static bool using_embedded_config => Store.UsesEmbedded;

    public static void Init() => Store.Init();

    public static void Update() => Store.Update();

    public static bool InitData(string? text) => Store.Accept(text);

    public static int GetCurrentAppAcount(string bundle_id) => ACCOUNT_NOBIWORKS;

    public static string GetConfigUrlWithParameters(string @base)
    {
        var url = $"{@base.TrimEnd('/')}/{SystemUtils.GetBundleID()}.{PlatformUtils.Name}.json"
            + $"?lang={SystemUtils.GetSystemLanguageISOCode()}&cl={Uri.EscapeDataString(SystemUtils.GetSystemLanguageBCPCode())}";
        return production_app_id == "0" ? url : $"{url}&production_app_id={Uri.EscapeDataString(production_app_id)}";
    }
}
