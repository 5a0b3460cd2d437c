/*
 * Loads the configuration and keeps the accepted document together with the loading state. Init
 * builds the addresses and starts the first request; Update, called on each tick, then watches the
 * request, its timeout and the pause before a retry. Whatever the source, text goes through
 * Accept, which swaps in the new document, starts the A/B test and privacy settings and then
 * reports STATE_LOADED. A source that fails leads through FailedToLoad to the next one, and when
 * all have failed the state is STATE_FAILED until the pause is over.
 */
using System.Globalization;
using System.Security;
using Wumbles.Analytics;

namespace Wumbles.Sdk;

/// <summary>
/// What <see cref="AppConfig"/> keeps for one game, and how it comes by its document: two hosts, then the copy of last
/// time, then the one that is packed with the app, then all over again after a pause.
/// </summary>
public sealed class AppConfigStore
{
    private const string CacheName = "app_config.json";
    private const string XmlCacheName = "app_config.xml";
    private const double LoadTimeout = 30;
    private const double RetryPause = 30;

    private readonly Session session = Session.Current;
    private string[] urls = [];
    /// <summary>
    /// The host being asked. Once it has passed the last one, the copies on disk are tried.
    /// </summary>
    private int urlIndex;
    private Task<string?>? request;
    private double loadTime;
    private double retryTimeout;
    private double startTime;
    /// <summary>
    /// Handlers run inside Accept. Should one of them hand in another document, it is refused
    /// instead of replacing the data halfway.
    /// </summary>
    private bool isAccepting;

    public event Action<int>? StateChanged;

    public event Action? Initialized;

    public AppConfigData? Data { get; private set; }

    public string ProductionAppId { get; private set; } = GeneratorConstants.PRODUCTION_APP_ID;

    public string BundleIdPostfix { get; private set; } = ".free";

    public int Account { get; private set; }

    public bool UsesEmbedded { get; private set; }

    public int State { get; private set; } = AppConfig.STATE_LOADING;

    public void Init()
    {
        var bundleId = SystemUtils.GetBundleID();
        Account = AppConfig.GetCurrentAppAcount(bundleId);
        // "com.example.game" gives ".game"; an identifier without a point keeps ".free".
        if (bundleId.LastIndexOf('.') is >= 0 and var dot)
        {
            BundleIdPostfix = bundleId[dot..];
            NobiLogger.Log("Bundle ID postfix: " + BundleIdPostfix);
        }
        var settings = SdkSettings.Current;
        // An empty host is left out, so there may be two addresses, one or none.
        urls = [.. new[] { settings.ConfigHost1, settings.ConfigHost2 }.Where(host => host.Length > 0).Select(AppConfig.GetConfigUrlWithParameters)];
        urlIndex = 0;
        LoadConfig();
        startTime = session.Clock.Real;
    }

    public void Update()
    {
        var time = TimeUtils.capped_unscaled_delta_time;
        if (State == AppConfig.STATE_FAILED)
        {
            retryTimeout -= time;
            if (retryTimeout <= 0)
                LoadConfig();
        }
        else if (State == AppConfig.STATE_LOADING)
        {
            loadTime += time;
            // Looked at before the timeout, so an answer that is there on the last tick still
            // counts. Result doesn't block, as the task has completed.
            if (request is { IsCompleted: true })
                Take(request.Result);
            else if (request == null || loadTime >= LoadTimeout)
                FailedToLoad();
        }
    }

    /// <returns>False when the document is of no use; then everything stays as it was.</returns>
    public bool Accept(string? text, string? country = null)
    {
        // Turns away null, empty text and, for instance, an HTML error page before any parsing.
        // The brace must be the very first character; even a space before it fails.
        if (isAccepting || text is not ['{', ..])
            return false;
        isAccepting = true;
        var before = (Data, ProductionAppId);
        try
        {
            var document = SdkJson.Read<AppConfigData>(text);
            if (document?.info == null)
                return false;
            // The packed copy passes "XX", as it can't know where the device is. Tests for "ALL"
            // still match then, those for "US;DE" don't.
            document.info.country = country ?? document.info.country;
            // Must come before the next calls: AssignTest and PrivacySettings.Init read the new
            // document through AppConfig.
            Data = document;
            ProductionAppId = document.info.production_app_id;
            ABTesting.AssignTest();
            PrivacySettings.Init();
            session.Guard(() => Initialized?.Invoke(), nameof(AppConfig.OnConfigInitialized));
            NobiLogger.Log("Config loaded: " + document.info.bundle_id);
            NobiLogger.Log("App config rewarded_ads_enabled: " + document.settings.rewarded_ads_enabled);
            NobiLogger.Log("App config interstitial_ads_enabled: " + document.settings.interstitial_ads_enabled);
            SetState(AppConfig.STATE_LOADED);
            return true;
        }
        catch (Exception exception) // it comes from outside, and a fault in it must not be met again in every step
        {
            (Data, ProductionAppId) = before;
            NobiLogger.Log("AppConfig: Failed to initialize AppConfig with error: " + exception.Message);
            return false;
        }
        finally
        {
            isAccepting = false;
        }
    }

    private void LoadConfig()
    {
        SetState(AppConfig.STATE_LOADING);
        loadTime = 0;
        // Forgets a request that timed out, so its late answer is never looked at.
        request = null;
        if (urlIndex >= urls.Length)
            return; // no host is set: the next tick goes on with the copies
        NobiLogger.Log("Loading config: " + urls[urlIndex]);
        request = Web.GetText(urls[urlIndex]);
    }

    private void Take(string? text)
    {
        if (!Accept(text))
        {
            FailedToLoad();
            return;
        }
        // Only an answer from a host is written, and only after it was accepted, so a bad one
        // can't replace a good copy. The text can't be null here, since Accept refuses null.
        WriteConfigToFile(text!);
        LogConfigInitData(urls[urlIndex]);
    }

    private void FailedToLoad()
    {
        NobiLogger.Log("Config failed to load");
        // With two hosts, 0 becomes 1 and the second is asked; the next failure makes it 2 and the
        // copies follow. With no host it becomes 1, which also leads to the copies.
        urlIndex++;
        if (urlIndex < urls.Length)
        {
            LoadConfig();
            return;
        }
        request = null;
        if (Accept(ReadIfThere(Path.Combine(session.Options.DataFolder, CacheName))))
        {
            LogConfigInitData("cached");
        }
        else if (Accept(ReadIfThere(Path.Combine(session.Options.ContentFolder, "config", $"app_config.{PlatformUtils.Name}.json")), country: "XX"))
        {
            UsesEmbedded = true;
            LogConfigInitData("embedded");
        }
        else
        {
            // The next round starts with the first host again, after 30 seconds counted down in
            // Update.
            urlIndex = 0;
            retryTimeout = RetryPause;
            SetState(AppConfig.STATE_FAILED);
        }
    }

    private void WriteConfigToFile(string text)
    {
        var folder = session.Options.DataFolder;
        FileWrapper.WriteFileAsync(Path.Combine(folder, CacheName), text);
        // Needs the ProductionAppId that Accept has just taken from the document.
        FileWrapper.WriteFileAsync(Path.Combine(folder, XmlCacheName), GenerateAppConfigXML());
    }

    private void SetState(int state)
    {
        if (State == state)
            return;
        State = state;
        StateChanged?.Invoke(state);
    }

    private void LogConfigInitData(string source)
    {
        NobiLogger.Log("Config loaded from: " + source);
        // Milliseconds since Init, with failed hosts and pauses included: 12.5 seconds are sent as
        // 12500.
        NobiBeaconListener.TrackConfigLoaded(source, (int)((session.Clock.Real - startTime) * 1000));
    }

    // For programs beside the app that read no JSON.
    private string GenerateAppConfigXML() => string.Create(CultureInfo.InvariantCulture,
        $"<?xml version=\"1.0\" encoding=\"utf-8\"?><data><settings><production_app_id>{SecurityElement.Escape(ProductionAppId)}</production_app_id></settings></data>");

    /// <summary>
    /// Null for a missing or unreadable file, which Accept refuses, so the search simply goes on to
    /// the next source.
    /// </summary>
    private static string? ReadIfThere(string path)
    {
        try
        {
            return File.Exists(path) ? File.ReadAllText(path) : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            NobiLogger.LogWarning($"{path} can't be read: {exception.Message}");
            return null;
        }
    }
}
