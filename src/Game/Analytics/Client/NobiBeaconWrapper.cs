/*
 * Gets the analytics client ready and keeps the state that this takes. OnCreated claims the
 * session's Slot and picks the transport; OnStarted requests install source and device id and, if
 * reports are made, asks for the configuration. The answer starts OnConfigLoaded, which sets the
 * clock, waits for the A/B test, install source and device id, then sets initialized, calls the
 * listeners and has the waiting events sent. FollowConsent stops this path or takes it up when the
 * switch changes. The config field is set before initialized, so only the latter means ready.
 */
using System.Buffers.Binary;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Wumbles.DevTools;

namespace Wumbles.Analytics;

#pragma warning disable CA1708 // both names of one event are in use outside
/// <summary>
/// The analytics client. At the start it asks the service what it wants to hear, and who and where this is; until all
/// that is known, events wait in memory. This file tells how it gets ready; others how it checks and sends events.
/// </summary>
public sealed partial class NobiBeaconWrapper : Component
{
    public const int EVENT_FIELDS_LENGTH_LIMIT = 80;
    public const int MAXIMUM_ALLOWED_DOUBLE_CHARACTERS = 12;
    /// <summary>
    /// No exponent and at most ten decimals: 0.00001 stays 0.00001, and 1 is written without a
    /// point.
    /// </summary>
    public const string DOUBLE_FORMAT_TEXT = "0.##########";

    private const string PSEUDO_ID_LONG_SAVE_KEY = "nobi_beacon_pseudo_id_long";
    private const string PERCENTAGE_KEY = "nobi_beacon_percentage";
    private const string INSTALL_TIMESTAMP_LONG_SAVE_KEY = "nobi_beacon_install_timestamp";
    /// <summary>
    /// Holds "1" from the first run until a configuration has given the install time.
    /// </summary>
    private const string INSTALL_TIMESTAMP_INIT_SAVE_KEY = "nobi_beacon_install_timestamp_init";
    private const int OBJECT_POOL_MAX_SIZE = 100;
    private const int CACHE_ELEMENTS_LIMIT = 100;

    private enum InstallTimestampState
    {
        /// <summary>
        /// No time from the service is saved, so the device's own first launch counts.
        /// </summary>
        Device = 0,

        /// <summary>The service's time of the first configuration counts.</summary>
        WaitingForConfig = 1,
        /// <summary>
        /// An earlier run saved the service's time.
        /// </summary>
        Cached = 2,
    }

    /// <summary>
    /// Belongs to the session rather than to the wrapper, so listeners can be added before a
    /// wrapper exists and stay when it is destroyed.
    /// </summary>
    private sealed class Slot
    {
        public NobiBeaconWrapper? Instance;
        public Action? OnInitialized;
    }

    private readonly StringBuilder stringBuilder = new();
    private IAnalyticsTransport transport = null!;
    /// <summary>
    /// Null until the service has sent a usable configuration; OnConfigLoaded sets it once and
    /// turns later ones away.
    /// </summary>
    private NobiBeaconConfig? config;
    /// <summary>
    /// Keeps FollowConsent from asking a second time while an answer is due or has come.
    /// </summary>
    private bool isAsked;
    private bool initialized;
    private bool installSourceLoaded;
    private bool deviceIdLoaded;
    private InstallRefererData? installSource;
    private string deviceId = "";
    private long userID;
    private double userEventsPercentage;
    private int appVersion;
    private int? abTestId;
    private int? abTestVariantId;
    /// <summary>
    /// RealTime at the moment the configuration was applied, 0 before that.
    /// </summary>
    private double realtimeOffset;
    private string installTimestamp = "";
    private InstallTimestampState installTimestampState;
    private Uri? endpointUri;

    public static NobiBeaconWrapper? instance => Session.Current.Get<Slot>().Instance;

    public static bool IsInitialized => instance is { initialized: true };

    public static NobiBeaconConfig? Config => instance?.config;

    /// <summary>The client's clock: seconds since the configuration was applied, before that since the start.</summary>
    public static float RealtimeSinceStartup => (float)(RealTime - (instance?.realtimeOffset ?? 0));

    public static long UserID => GetUserPseudoId();

    /// <summary>From 0 to 1: kinds of events that fewer users shall send than this are not sent here.</summary>
    public static double UserPercentage => instance?.userEventsPercentage ?? 0;

    public static string UserPercentageString => UserPercentage.ToString(DOUBLE_FORMAT_TEXT, CultureInfo.InvariantCulture);

    /// <summary>Once, when events begin to be sent.</summary>
    public static event Action? OnInitialized
    {
        // The call comes only once, so a listener added after it hears nothing and has to look at
        // IsInitialized too.
        add => Session.Current.Get<Slot>().OnInitialized += value;
        remove => Session.Current.Get<Slot>().OnInitialized -= value;
    }

    /// <inheritdoc cref="OnInitialized"/>
    public static event Action? onInitialized
    {
        add => OnInitialized += value;
        remove => OnInitialized -= value;
    }

    // Without a window a game runs faster than time, and its reports should tell of the game.
    internal static double RealTime => Session.Current.IsSeen ? Session.Current.Clock.Real : Session.Current.Clock.UnscaledNow;

    /// <summary>Drawn once for each installation; tells nothing about anybody.</summary>
    public static long GetUserPseudoId()
    {
        // A missing or unreadable saved id leads to a new one.
        if (long.TryParse(SavedData.GetString(PSEUDO_ID_LONG_SAVE_KEY), CultureInfo.InvariantCulture, out var known))
            return known;
        // Eight random bytes fill the whole range of long, so the id can be negative.
        var id = BinaryPrimitives.ReadInt64LittleEndian(RandomNumberGenerator.GetBytes(sizeof(long)));
        SavedData.SetString(PSEUDO_ID_LONG_SAVE_KEY, id.ToString(CultureInfo.InvariantCulture));
        return id;
    }

    /// <summary>
    /// Drawn at the first call and saved, so an installation stays in the same share of users from
    /// run to run.
    /// </summary>
    public static double GetUserEventsPercentage()
    {
        if (SavedData.HasKey(PERCENTAGE_KEY))
            return SavedData.GetDouble(PERCENTAGE_KEY);
        // GetInt32 leaves out its upper bound, so the result is at least 0 and below 1; without
        // the cast to double the division would give 0.
        var drawn = RandomNumberGenerator.GetInt32(int.MaxValue) / (double)int.MaxValue;
        SavedData.SetDouble(PERCENTAGE_KEY, drawn);
        return drawn;
    }

    public static void SetUserEventsPercentage(double percentage)
    {
        // 1.5 is kept as 1 and -0.2 as 0. The value is saved even without a wrapper, and
        // OnConfigLoaded reads it from there.
        var kept = Math.Clamp((float)percentage, 0, 1);
        SavedData.SetDouble(PERCENTAGE_KEY, kept);
        instance?.userEventsPercentage = kept;
    }

    /// <summary>A grown-up has changed the switch.</summary>
    internal void FollowConsent()
    {
        if (!UsageReports.AreMade)
        {
            DropCachedEvents();
            transport.Stop();
            // If reports stop before the answer, config is null and switching them on asks again;
            // with a configuration at hand there is nothing left to ask.
            isAsked = config != null; // the question was stopped as well
        }
        else if (!isAsked)
            AskForConfig();
    }

    protected override void OnCreated()
    {
        // The first living wrapper stays. A second one destroys itself without touching the slot,
        // and OnDestroyed compares instances so that its end doesn't clear the first one's entry.
        if (instance is { IsDestroyed: false })
        {
            Destroy();
            return;
        }
        Session.Get<Slot>().Instance = this;
        // The analytics host is addressed only where usage reports are offered.
        transport = UsageReports.AreOffered ? new HttpTransport(SdkSettings.Current.AnalyticsHost) : Session.Get<LocalTransport>();
        installTimestampState = FindInstallTimestampState();
    }

    protected override void OnStarted()
    {
        SDKDebug.InitDebugService(SDKDebug.ServiceName.NobiBeacon);
        if (DebugConsole.instance != null)
            DebugConsole.AddTab("NobiBeacon", new NobiBeaconTabController());
        // Listens before requesting, or an answer given at once would be missed.
        NobiTools.onReceivedInstallReferer += OnReceivedInstallReferer;
        NobiTools.onReceivedDeviceAppSetId += OnReceivedDeviceAppSetId;
        NobiTools.instance?.RequestInstallReferer();
        NobiTools.instance?.RequestDeviceId();
        // Otherwise FollowConsent asks once reports are made.
        if (UsageReports.AreMade)
            AskForConfig();
    }

    protected override void OnDestroyed()
    {
        var slot = Session.Get<Slot>();
        if (slot.Instance == this)
            slot.Instance = null;
    }

    private void OnReceivedInstallReferer(InstallRefererData? referer)
    {
        // Only the first answer counts.
        NobiTools.onReceivedInstallReferer -= OnReceivedInstallReferer;
        if (referer is { source.Length: > 0 })
            installSource = referer;
        // Set even if the answer is null or names no source, because OnConfigLoaded waits for it
        // and would otherwise never finish.
        installSourceLoaded = true;
    }

    private void OnReceivedDeviceAppSetId(string id)
    {
        NobiTools.onReceivedDeviceAppSetId -= OnReceivedDeviceAppSetId;
        deviceId = id;
        deviceIdLoaded = true;
    }

    private void AskForConfig()
    {
        isAsked = true;
        if (!SystemUtils.IsBundleIdValid())
        {
            NobiLogger.LogError($"Bundle id is wrong\n{SystemUtils.GetBundleID()}\n{GeneratorConstants.BUNDLE_ID}");
            return;
        }
        // Escaped, so that a letter such as & in an id can't split the query.
        LoadConfig($"{transport.ConfigAddress}?bundle_id={Uri.EscapeDataString(SystemUtils.GetBundleID())}&app_id={Uri.EscapeDataString(AppConfig.app_id)}"
            + $"&platform={PlatformUtils.GetCurrentPlatformName()}&cl={Uri.EscapeDataString(SystemUtils.GetSystemLanguageBCPCode())}");
    }

    private void LoadConfig(string link)
    {
        Logger.LogInfo($"NobiBeaconWrapper::LoadConfig(string) - Config Link\n{link}");
        transport.GetConfig(link, (success, text) =>
        {
            // The answer may come after this component is gone.
            if (IsDestroyed)
                return;
            if (!success)
            {
                Logger.LogError($"NobiBeaconWrapper::LoadConfig(string) - Could not download config\n{text}");
                return;
            }
            try
            {
                var received = SdkJson.Read<NobiBeaconConfig>(text);
                Run(OnConfigLoaded(received));
                // Stands after Run because OnConfigLoaded sets realtimeOffset; 2.5 s are handed
                // over as 2500.
                DefaultEvents.TrackNobibeaconConfigLoaded(link, (int)(realtimeOffset * 1000));
            }
            catch (JsonException exception)
            {
                Logger.LogError($"NobiBeaconWrapper::LoadConfig(string) - {exception.Message}");
            }
        });
    }

    private IEnumerator<Wait?> OnConfigLoaded(NobiBeaconConfig? received)
    {
        if (received is not { IsUsable: true })
        {
            Logger.LogError($"NobiBeaconWrapper::OnConfigLoaded(NobiBeaconConfig) - Config is null");
            yield break;
        }
        // A second configuration would move the zero of the clock under events that already hold
        // their time, so it is turned away.
        if (config != null)
        {
            Logger.LogError($"NobiBeaconWrapper::OnConfigLoaded(NobiBeaconConfig) - Config is not null, package is already initialized!");
            yield break;
        }
        config = received;
        // From here the clock counts from 0. With an offset of 5 s, an event made at 2 s becomes
        // -3 and so gets a timestamp 3000 ms before the configuration's.
        realtimeOffset = RealTime;
        foreach (var item in cachedEvents)
            item.realtimeSinceStartup -= (float)realtimeOffset; // or they would seem later than those to come
        config.UpdateEventThrottling();
        userID = GetUserPseudoId();
        userEventsPercentage = GetUserEventsPercentage();
        endpointUri = new(config.trackingEndpoint);

        // Events carry the test and its variant, so the client isn't ready until the test's state
        // is settled.
        while (ABTesting.state == ABTesting.STATE_INITIALIZING)
            yield return Wait.RealSeconds(0.1f);
        // Otherwise both stay null and ToJson leaves out their keys.
        if (ABTesting.state == ABTesting.STATE_ENABLED && ABTesting.test_id != 0)
            (abTestId, abTestVariantId) = (ABTesting.test_id, ABTesting.variant_id);
        appVersion = SystemUtils.ConvertVersionStringToCode(GeneratorConstants.VERSION);
        installTimestamp = GetInstallTimestamp();

        // Events tracked meanwhile still go to the cache, since initialized is false.
        while (!installSourceLoaded || !deviceIdLoaded)
            yield return Wait.RealSeconds(0.1f);
        Logger.LogInfo($"NobiBeaconWrapper::OnConfigLoaded(NobiBeaconConfig) - Package initialized");
        // Set before the listeners are called, since the console's page looks at IsInitialized
        // then and would otherwise leave out its event list.
        initialized = true;
        // A listener that throws must not keep the waiting events from being sent.
        try
        {
            Session.Get<Slot>().OnInitialized?.Invoke();
        }
        catch (Exception exception)
        {
            Logger.LogError($"NobiBeaconWrapper::OnConfigLoaded(NobiBeaconConfig) - OnLoad Exception\n{exception}");
        }
        TrySendCachedEvents();
    }

    // A first run that never reached the service leaves its mark, so that the next one asks again.
    private static InstallTimestampState FindInstallTimestampState()
    {
        if (SavedData.first_run || SavedData.GetString(INSTALL_TIMESTAMP_INIT_SAVE_KEY) == "1")
        {
            SavedData.SetString(INSTALL_TIMESTAMP_INIT_SAVE_KEY, "1");
            return InstallTimestampState.WaitingForConfig;
        }
        return SavedData.HasKey(INSTALL_TIMESTAMP_LONG_SAVE_KEY) ? InstallTimestampState.Cached : InstallTimestampState.Device;
    }

    /// <returns>Milliseconds.</returns>
    private string GetInstallTimestamp()
    {
        if (installTimestampState == InstallTimestampState.WaitingForConfig)
        {
            var time = config!.timestamp.ToString(CultureInfo.InvariantCulture);
            // Saved before the mark is deleted: a run that ends between the two leaves the mark,
            // and the next one takes the time anew.
            SavedData.SetString(INSTALL_TIMESTAMP_LONG_SAVE_KEY, time);
            SavedData.DeleteKey(INSTALL_TIMESTAMP_INIT_SAVE_KEY);
            return time;
        }
        var saved = SavedData.GetString(INSTALL_TIMESTAMP_LONG_SAVE_KEY);
        // An unreadable saved time falls back to the first launch, turned from seconds into
        // milliseconds: 1700 becomes "1700000". The cast to long comes before the multiplication,
        // so the product is worked out in 64 bits.
        return installTimestampState == InstallTimestampState.Cached && long.TryParse(saved, CultureInfo.InvariantCulture, out _)
            ? saved
            : ((long)SavedData.first_launch_timestamp * 1000).ToString(CultureInfo.InvariantCulture);
    }
}
