namespace Wumbles.Sdk;

/// <summary>The time of a step as the services count it: never zero, never a long pause.</summary>
public static class TimeUtils
{
    public const float DEFAULT_UNSCALED_DELTA_TIME_CAP = 5;

    // The window catches up with at most six steps.
    private const float LongestFrame = 6 * Clock.StepSeconds;

    public static float capped_unscaled_delta_time => Math.Clamp(Time.UnscaledDelta, float.Epsilon, LongestFrame);

    public static float unscaled_delta_time => GetUnscaledDeltaTime();

    public static float GetUnscaledDeltaTime()
    {
        var cap = AppConfig.settings?.unscaled_delta_time_cap ?? DEFAULT_UNSCALED_DELTA_TIME_CAP;
        return Math.Clamp(Time.UnscaledDelta, float.Epsilon, Math.Max(cap, float.Epsilon));
    }
}
