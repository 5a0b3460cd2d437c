/*
 * Hands out the session's one controller for each indicator type, so callers in a session share
 * its state and its events.
 */
namespace Wumbles.Sdk;

public enum IndicatorType
{
    Music = 0,
    Sounds = 1,
    Vibration = 2,
    Notifications = 3,
}

/// <summary>The switches that parents find in the settings.</summary>
public static class IndicatorManager
{
    private sealed class Switches
    {
        /// <summary>
        /// Vibration starts as 2 instead of 3: it is on, but Enabled is false unless a saved state
        /// or a caller sets it.
        /// </summary>
        public readonly Dictionary<IndicatorType, IndicatorController> All = new()
        {
            [IndicatorType.Music] = new(IndicatorType.Music, IndicatorSaveFlags.DEFAULT_STATE),
            [IndicatorType.Sounds] = new(IndicatorType.Sounds, IndicatorSaveFlags.DEFAULT_STATE),
            [IndicatorType.Vibration] = new(IndicatorType.Vibration, IndicatorSaveFlags.value),
            [IndicatorType.Notifications] = new(IndicatorType.Notifications, IndicatorSaveFlags.DEFAULT_STATE),
        };
    }

    /// <summary>
    /// A number cast to the enum without an entry throws.
    /// </summary>
    public static IndicatorController GetController(IndicatorType type) =>
        Session.Current.Get<Switches>().All.TryGetValue(type, out var controller)
            ? controller
            : throw new ArgumentException("Indicator not added to list", nameof(type));
}
