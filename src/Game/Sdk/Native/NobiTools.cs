/*
 * Joins the app to a bridge that talks to the platform. The first instance creates the bridge and
 * the cipher in OnCreated and enters itself in Shared, through which the static members find it.
 * Calls go out through the bridge; what comes back is JSON from any thread, which
 * ReceiveFromAnyThread hands to the executor and OnReceiveNativeEvent sorts by key, to the
 * listeners or to the list of asynchronous values. Until an instance exists, the static calls do
 * nothing or return a fallback.
 */
using Wumbles.DevTools;

namespace Wumbles.Sdk;

/// <summary>
/// What only the device knows, and what it keeps safe for the app. The first one stays for good; a later scene's copy
/// removes itself.
/// </summary>
public sealed partial class NobiTools : Component
{
    public const string EVENT_ON_RECEIVED_DEVICE_APP_SET_ID = "receivedDeviceAppSetId";
    public const string EVENT_ON_RECEIVED_INSTALL_REFERER = "receivedInstallReferer";
    public const string EVENT_ON_RECEIVED_VALUE_ASYNC = "receivedAsyncValue";
    public const string EVENT_ON_RECEIVED_ANR = "receivedANR";

    private const int WATCHDOG_TIMEOUT = 3000; // milliseconds

    /// <summary>
    /// Belongs to the session and not to the component, so listeners can be added before there is
    /// an instance and stay when it is destroyed.
    /// </summary>
    private sealed class Shared
    {
        public NobiTools? Instance;
        public Action<string>? DeviceId;
        public Action<string>? NotResponding;
        public Action<InstallRefererData>? Referer;
    }

    private readonly MainThreadExecutor executor = MainThreadExecutor.Instance;
    private INobiToolsNativeBridge nobiTools = null!;

    private static Shared Current => Session.Current.Get<Shared>();

    public static NobiTools? instance => Current.Instance;

    public static event Action<string>? onReceivedDeviceAppSetId
    {
        add => Current.DeviceId += value;
        remove => Current.DeviceId -= value;
    }

    /// <summary>The platform found the app not responding.</summary>
    public static event Action<string>? onReceivedANR
    {
        add
        {
            // The watchdog starts with a listener. Without an instance there is nothing to start
            // yet, and OnCreated makes up for it.
            Current.NotResponding += value;
            instance?.nobiTools.InitAnrWatchdog(WATCHDOG_TIMEOUT);
        }
        remove => Current.NotResponding -= value;
    }

    public static event Action<InstallRefererData>? onReceivedInstallReferer
    {
        add => Current.Referer += value;
        remove => Current.Referer -= value;
    }

    /// <summary>Stands in for the platform's own. For tests.</summary>
    public Func<Action<string>, INobiToolsNativeBridge> Bridge { get; init; } = static sendToApp => new NobiToolsDesktop(sendToApp);

    /// <summary>Such as "pt-BR".</summary>
    public static string GetDeviceLanguage() => NobiToolsDesktop.DeviceLanguage;

    /// <summary>In megabytes, -1 when not known.</summary>
    public static int GetCurrentlyUsedMemory() => instance?.nobiTools.GetCurrentlyUsedMemory() ?? -1;

    /// <summary>
    /// Also -1 while there is no instance.
    /// </summary>
    public static int GetTotalAvailableMemory() => instance?.nobiTools.GetTotalAvailableMemory() ?? -1;

    public static void SetDebugMode(bool enabled) => instance?.nobiTools.SetDebugMode(enabled);

    public static void SetPlatformName(string name) => instance?.nobiTools.SetPlatformName(name);

    public static void SetProductionAppId(string id) => instance?.nobiTools.SetProductionAppId(id);

    // Between apps of a phone. A computer has nothing there.

    public static string? GetSharedPrefValue(string key) => null;

    public static string? GetSharedStoragePath() => null;

    public static string EncryptAES256(string text) => "";

    public static string DecryptAES256(string text) => "";

    public static string GetInstalledAppsString() => "";

    public static bool ContainsDataInPackage(string data) => instance?.nobiTools.ContainsDataInPackage(data) ?? false;

    protected override void OnCreated()
    {
        if (instance != null)
        {
            // A second component on the same node must not destroy that node, as the first
            // instance would go with it.
            if (instance.Node != Node)
                Node.Destroy();
            // A copy leaves here without bridge or cipher, so what follows in its life has to
            // check that it is the instance.
            return;
        }
        // Comes first, as the calls below, InitInstallTracker among them, need the bridge.
        nobiTools = Bridge(ReceiveFromAnyThread);
        Current.Instance = this;
        cipher = ValueKeys.CreateCipher();
        Node.KeepAcrossScenes();
        nobiTools.SetPlatformName(PlatformUtils.GetCurrentPlatformName("android"));
        nobiTools.SetProductionAppId(AppConfig.production_app_id);
        InitInstallTracker();
        if (Current.NotResponding != null) // nobody looks where nobody listens
            nobiTools.InitAnrWatchdog(WATCHDOG_TIMEOUT);
    }

    protected override void OnStarted()
    {
        SDKDebug.InitDebugService(SDKDebug.ServiceName.NobiTools);
        // The check for the instance stands first because a copy has no bridge to call.
        if (instance == this && SDKDebug.IsServiceInTestMode(SDKDebug.ServiceName.NobiTools))
            nobiTools.SetDebugMode(true);
    }

    protected override void OnDestroyed()
    {
        // The end of a copy must leave the shared instance and its bridge alone.
        if (instance != this)
            return;
        // The static members fall back from here on, and the next component created can become the
        // instance.
        Current.Instance = null;
        (nobiTools as IDisposable)?.Dispose();
    }

    /// <summary>Answered by <see cref="onReceivedDeviceAppSetId"/>.</summary>
    public void RequestDeviceId() => nobiTools.RequestDeviceId();

    /// <summary>Answered by <see cref="onReceivedInstallReferer"/>, at once when it was asked before.</summary>
    public void RequestInstallReferer()
    {
        // A known referrer is told before this method returns, without asking the platform;
        // otherwise the answer comes through OnReceiveNativeEvent.
        if (InstallRefererData.TryGetFromSavedData(out var known))
            Current.Referer?.Invoke(known!);
        else
            nobiTools.RequestInstallReferer();
    }

    /// <summary>An event of the platform, as JSON, on the game's thread.</summary>
    public void OnReceiveNativeEvent(string? keyValuePair)
    {
        // Null, empty text, a JSON null and an event without a key are passed over.
        if (string.IsNullOrEmpty(keyValuePair) || SdkJson.Read<NobiToolsEventData>(keyValuePair) is not { key.Length: > 0 } received)
            return;
        switch (received.key)
        {
            case EVENT_ON_RECEIVED_DEVICE_APP_SET_ID:
                Current.DeviceId?.Invoke(received.value);
                break;
            case EVENT_ON_RECEIVED_INSTALL_REFERER:
                // Built even when nobody listens, as the constructor call stands outside the
                // conditional one.
                var referer = new InstallRefererData(received.value);
                Current.Referer?.Invoke(referer);
                break;
            case EVENT_ON_RECEIVED_VALUE_ASYNC:
                // The value is itself JSON inside the event's JSON, so it is read a second time.
                // The answer waits in the list until Ask picks it up in one of its looks.
                if (SdkJson.Read<NobiToolsAsyncData>(received.value) is { } answer)
                    receivedAsyncValues.Add(answer);
                break;
            case EVENT_ON_RECEIVED_ANR:
                Current.NotResponding?.Invoke(received.value);
                break;
            default:
                NobiLogger.LogWarning($"Event not registered. Received Key = {received.key}, Values = {received.value}.");
                break;
        }
    }

    /// <summary>
    /// A bridge may call from its own threads, as the desktop's watchdog does, while the listeners
    /// and the list of answers have no lock.
    /// </summary>
    private void ReceiveFromAnyThread(string data) => executor.Execute(() => OnReceiveNativeEvent(data));
}
