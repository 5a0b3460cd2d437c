namespace Wumbles.Analytics;

public enum EventType
{
    /// <summary>The client's own.</summary>
    defaultEvent = 0,

    /// <summary>The app's.</summary>
    customEvent = 1,
}

/// <summary>How the sending of an event ended.</summary>
public enum SendResult
{
    Success = 0,

    /// <summary>A parameter was cut to its limit.</summary>
    SuccessTrimmed = 1,
    FailedSessionTooLong = 2,
    FailedEventTypeDisabled = 3,
    FailedEventConfigDoesNotExist = 4,
    FailedEventDisabled = 5,

    /// <summary>This user isn't among those whose events of this kind are wanted.</summary>
    FailedEventPercentage = 6,
    FailedEventTrackLimitsReached = 7,
    FailedThrottleLimitsReached = 8,
    FailedParameterCountExceeded = 9,
    FailedServerError = 10,
}

public enum DeviceType
{
    phone = 0,
    tablet = 1,
    desktop = 2,
}

public static class DeviceInfo
{
    /// <summary>The kind of device that this runs on.</summary>
    public static DeviceType GetDeviceType() => DeviceType.desktop;
}
