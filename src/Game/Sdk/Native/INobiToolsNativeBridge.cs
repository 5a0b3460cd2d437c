namespace Wumbles.Sdk;

/// <summary>
/// What a platform tells and keeps for the app. Requests are answered by events, as JSON of
/// <see cref="NobiToolsEventData"/>.
/// </summary>
public interface INobiToolsNativeBridge
{
    void SetDebugMode(bool enabled);

    /// <summary>From now on a game that doesn't respond for so many milliseconds is answered by <see cref="NobiTools.EVENT_ON_RECEIVED_ANR"/>.</summary>
    void InitAnrWatchdog(int timeout);

    void SetPlatformName(string name);

    void SetProductionAppId(string id);

    bool ContainsDataInPackage(string data);

    /// <summary>In megabytes, -1 when not known.</summary>
    int GetCurrentlyUsedMemory();

    /// <summary>In megabytes, -1 when not known.</summary>
    int GetTotalAvailableMemory();

    /// <summary>Answered by <see cref="NobiTools.EVENT_ON_RECEIVED_DEVICE_APP_SET_ID"/>.</summary>
    void RequestDeviceId();

    /// <summary>Answered by <see cref="NobiTools.EVENT_ON_RECEIVED_INSTALL_REFERER"/>.</summary>
    void RequestInstallReferer();

    // Keys and values come here protected.

    string GetValue(string key, string @default);

    void SetValue(string key, string value);

    /// <summary>These three are answered by <see cref="NobiTools.EVENT_ON_RECEIVED_VALUE_ASYNC"/>.</summary>
    void GetValueAsync(string key, string @default);

    void SetValueAsync(string key, string value);

    void RemoveValueAsync(string key);

    /// <returns>A JSON list of <see cref="InstallTrackerData"/>, or nothing.</returns>
    string? GetInstallTrackerByTarget(string target);

    void SaveInstallTracker(InstallTrackerData data);

    void RemoveInstallTackerByTarget(string target);

    void RemoveInstallTackerBySource(string source);

    /// <param name="time">Unix seconds.</param>
    void RemoveInstallTackerOlderThan(long time);
}
