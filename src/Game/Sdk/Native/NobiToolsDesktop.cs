/*
 * Plays the platform's part on a computer. Device id and protected values lie in one preferences
 * file, and asynchronous requests are carried out at once, with the answer sent before the call
 * returns. Answers travel as JSON events through sendToApp, which must accept calls from other
 * threads because the watchdog reports from a timer. Install records and package data have nothing
 * behind them here, so their lookups come back empty.
 */
using System.Globalization;
using System.Security.Cryptography;

namespace Wumbles.Sdk;

/// <summary>A desktop has no store and no sister apps; what it keeps lies in a file of its own.</summary>
public sealed class NobiToolsDesktop(Action<string> sendToApp) : INobiToolsNativeBridge, IDisposable
{
    private const string DeviceIdKey = "device_id";
    private const int Megabyte = 1024 * 1024;

    // Apart from the preferences: clearing those must not make another device of this one.
    private readonly Preferences values = new("device");

    /// <summary>
    /// Made by the first InitAnrWatchdog, so it stays null when nobody listens for a standstill.
    /// </summary>
    private Watchdog? watchdog;

    /// <summary>
    /// The invariant culture has an empty name, and "en" takes its place.
    /// </summary>
    public static string DeviceLanguage => CultureInfo.CurrentUICulture.Name is { Length: > 0 } name ? name : "en";

    public void SetDebugMode(bool enabled)
    {
    }

    /// <summary>
    /// Can be called once for each listener, but only the first call makes a watchdog, and its
    /// timeout holds. With 3000 ms and a look each 500 ms, it reports at the sixth look without a
    /// step.
    /// </summary>
    public void InitAnrWatchdog(int timeout) => watchdog ??= new(Session.Current, timeout, report => Send(NobiTools.EVENT_ON_RECEIVED_ANR, report));

    public void SetPlatformName(string name)
    {
    }

    public void SetProductionAppId(string id)
    {
    }

    public bool ContainsDataInPackage(string data) => false;

    public int GetCurrentlyUsedMemory() => (int)(Environment.WorkingSet / Megabyte);

    /// <summary>
    /// The limit that the garbage collector works with, which can be lower than the machine's
    /// memory, as in a container.
    /// </summary>
    public int GetTotalAvailableMemory() => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / Megabyte);

    public void RequestDeviceId()
    {
        if (!values.Has(DeviceIdKey))
        {
            // 32 hex digits are 128 random bits. The id is made at the first request and read back
            // at later ones, so it stays the same.
            values.Set(DeviceIdKey, RandomNumberGenerator.GetHexString(32, lowercase: true));
            values.Save();
        }
        Send(NobiTools.EVENT_ON_RECEIVED_DEVICE_APP_SET_ID, values.Get(DeviceIdKey));
    }

    public void RequestInstallReferer() => Send(NobiTools.EVENT_ON_RECEIVED_INSTALL_REFERER, "");

    /// <summary>
    /// The prefix keeps these apart from the device id in the same file: a key "device_id" becomes
    /// "value_device_id".
    /// </summary>
    public string GetValue(string key, string @default) => values.Get("value_" + key, @default);

    public void SetValue(string key, string value)
    {
        values.Set("value_" + key, value);
        values.Save();
    }

    public void GetValueAsync(string key, string @default) => Answer(NobiToolsAsyncData.EVENT_GET, key, GetValue(key, @default));

    public void SetValueAsync(string key, string value)
    {
        SetValue(key, value);
        Answer(NobiToolsAsyncData.EVENT_SET, key, value);
    }

    public void RemoveValueAsync(string key)
    {
        values.Delete("value_" + key);
        values.Save();
        // The value is null but the answer itself isn't, so the waiting Ask ends.
        Answer(NobiToolsAsyncData.EVENT_REMOVE, key, null);
    }

    public string? GetInstallTrackerByTarget(string target) => null;

    public void SaveInstallTracker(InstallTrackerData data) => NobiLogger.Log("Saving Install tracker data:\n" + data.ToJson());

    public void RemoveInstallTackerByTarget(string target)
    {
    }

    public void RemoveInstallTackerBySource(string source)
    {
    }

    public void RemoveInstallTackerOlderThan(long time)
    {
    }

    public void Dispose()
    {
        watchdog?.Dispose();
        values.Dispose();
    }

    /// <summary>
    /// The key goes back just as it was received, since Ask compares it with the encrypted key of
    /// its question.
    /// </summary>
    private void Answer(string operation, string key, string? value) =>
        Send(NobiTools.EVENT_ON_RECEIVED_VALUE_ASYNC, SdkJson.Write(new NobiToolsAsyncData(operation, key, value)));

    private void Send(string key, string value) => sendToApp(SdkJson.Write(new NobiToolsEventData(key, value)));
}
