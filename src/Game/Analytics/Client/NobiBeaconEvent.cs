/*
 * Collects what is known about one event, turns it into flat JSON and tells the listeners how its
 * sending ended. NobiBeaconWrapper takes an instance from its pool, sets name, type and
 * parameters, and fills in the rest from the configuration before ToJson is called. Releasing it
 * to the pool runs Dispose, which readies it for the next event. SetEventParameters and ToJson
 * write through the same StaticJsonBuilder, so the parameters are kept as finished text before the
 * whole is built.
 */
namespace Wumbles.Analytics;

/// <summary>One event with all that the service wants to know about it. Used again for others when it is done.</summary>
public sealed class NobiBeaconEvent
{
    public const string KEY_EVENT_NAME = "ev";
    public const string KEY_TIMESTAMP = "t";
    public const string KEY_INSTALL_TIMESTAMP = "it";
    public const string KEY_USER_ID = "uid";
    public const string KEY_SESSION_NUMBER = "sn";
    public const string KEY_APP_ID = "aid";
    public const string KEY_APP_VERSION_CODE = "av";
    public const string KEY_COUNTRY = "c";
    public const string KEY_COUNTRY_REGION = "cl";
    public const string KEY_PLATFORM = "p";
    public const string KEY_DEVICE_ID = "did";
    public const string KEY_MAJOR_VERSION = "nbmaj";
    public const string KEY_MINOR_VERSION = "nbmin";
    public const string KEY_INSTALL_SOURCE_NAME = "istn";
    public const string KEY_INSTALL_SOURCE_MEDIUM = "istm";
    public const string KEY_INSTALL_SOURCE_SOURCE = "ists";
    public const string KEY_AB_TEST_ID = "abid";
    public const string KEY_AB_TEST_VARIANT_ID = "abv";
    public const string KEY_DEVICE_TYPE = "dt";
    public const string KEY_EVENT_PARAMETERS = "ep";
    public const string KEY_USER_PARAMETERS = "up";

    /// <summary>Milliseconds.</summary>
    public long timeStamp;
    /// <summary>
    /// Milliseconds as text, since the client saves and reads it that way; null leaves the key out.
    /// </summary>
    public string? installTimeStamp;

    /// <summary>On the client's clock, when the event was made.</summary>
    public float realtimeSinceStartup;
    public long userID;
    public string? userParameters;
    public int sessionNumber;

    /// <summary>The run that it tells of, if not the one that sends it.</summary>
    public int? earlierSession;
    public string? appID;
    public int appVersionCode;
    public string? country;
    public int platform;
    public int majorVersion;
    public int minorVersion;
    public string? installSourceName;
    public string? installSourceMedium;
    public string? installSourceSource;
    public string? deviceID;
    public string eventName = "";
    public int? abTestId;
    public int? abTestVariantId;
    public DeviceType deviceType;
    public string? eventParametersJson;
    /// <summary>
    /// Kept beside the text because CanSendEvent compares the number with the limit in the event's
    /// configuration.
    /// </summary>
    public int eventParametersCount;
    public EventType eventType;

    /// <summary>Must survive a restart until it is sent.</summary>
    public bool mandatoryEvent;

    /// <summary>A parameter was cut to its limit.</summary>
    public bool isTrimmed;

    public event Action<SendResult>? SendResultAction;

    /// <summary>
    /// One buffer serves the events of a session, so a text must be taken out with GetJsonString
    /// before the next one is begun.
    /// </summary>
    private static StaticJsonBuilder Json => Session.Current.Get<StaticJsonBuilder>();

    public void SetEventParameters(Dictionary<string, string?>? json)
    {
        // Null and an empty dictionary both end as count 0 and null text, so ToJson leaves the key
        // out. Entries with a null value count too, though the builder skips them: a = 1 with b =
        // null gives a count of 2 and one written key.
        eventParametersCount = json?.Count ?? 0;
        eventParametersJson = eventParametersCount == 0 ? null : Json.CreateFromDictionary(json!);
    }

    /// <summary>
    /// A success turns into SuccessTrimmed if a parameter was cut; failures pass unchanged.
    /// </summary>
    public void InvokeResultAction(SendResult result) =>
        SendResultAction?.Invoke(result == SendResult.Success && isTrimmed ? SendResult.SuccessTrimmed : result);

    public void RemoveEvents() => SendResultAction = null;

    public void SetInstallSourceData(InstallRefererData? data) =>
        (installSourceName, installSourceMedium, installSourceSource) = (data?.name, data?.medium, data?.source);

    /// <summary>
    /// The pool calls this on release. A field added to this class has to be reset here as well, or
    /// its value would turn up in the next event that uses the same instance.
    /// </summary>
    public void Dispose()
    {
        timeStamp = userID = 0;
        realtimeSinceStartup = 0;
        sessionNumber = appVersionCode = platform = majorVersion = minorVersion = eventParametersCount = 0;
        installTimeStamp = userParameters = appID = country = deviceID = eventParametersJson = null;
        eventName = "";
        SetInstallSourceData(null);
        earlierSession = abTestId = abTestVariantId = null;
        deviceType = DeviceType.phone;
        eventType = EventType.defaultEvent;
        mandatoryEvent = isTrimmed = false;
        RemoveEvents();
    }

    /// <summary>
    /// Numbers become quoted texts, so a session number of 3 is written as "sn":"3". Null values
    /// leave out their keys, while 0 and an empty name are written.
    /// </summary>
    public string ToJson()
    {
        var json = Json;
        json.Reset();
        json.AddObjectStart();
        json.AddKeyValuePair(KEY_EVENT_NAME, eventName);
        json.AddKeyValuePair(KEY_TIMESTAMP, timeStamp);
        json.AddKeyValuePair(KEY_INSTALL_TIMESTAMP, installTimeStamp);
        json.AddKeyValuePair(KEY_USER_ID, userID);
        json.AddKeyValuePair(KEY_SESSION_NUMBER, sessionNumber);
        json.AddKeyValuePair(KEY_APP_ID, appID);
        json.AddKeyValuePair(KEY_APP_VERSION_CODE, appVersionCode);
        json.AddKeyValuePair(KEY_COUNTRY, country);
        json.AddKeyValuePair(KEY_PLATFORM, platform);
        json.AddKeyValuePair(KEY_DEVICE_ID, deviceID);
        json.AddKeyValuePair(KEY_MAJOR_VERSION, majorVersion);
        json.AddKeyValuePair(KEY_MINOR_VERSION, minorVersion);
        json.AddKeyValuePair(KEY_INSTALL_SOURCE_NAME, installSourceName);
        json.AddKeyValuePair(KEY_INSTALL_SOURCE_MEDIUM, installSourceMedium);
        json.AddKeyValuePair(KEY_INSTALL_SOURCE_SOURCE, installSourceSource);
        json.AddKeyValuePair(KEY_AB_TEST_ID, abTestId);
        json.AddKeyValuePair(KEY_AB_TEST_VARIANT_ID, abTestVariantId);
        json.AddKeyValuePair(KEY_DEVICE_TYPE, deviceType.ToString());
        // Both are JSON already; as ordinary texts their quotes would be escaped and the objects
        // would arrive as strings.
        json.AddJsonString(KEY_EVENT_PARAMETERS, eventParametersJson);
        json.AddJsonString(KEY_USER_PARAMETERS, userParameters);
        json.AddObjectEnd();
        return json.GetJsonString();
    }
}
