/*
 * Keeps one switch as two independent bits, saved together as one integer, and raises the matching
 * event after a change has been handed to SavedData.
 */
namespace Wumbles.Sdk;

[Flags]
public enum IndicatorSaveFlags
{
    enabled = 1,
    value = 2,
    DEFAULT_STATE = enabled | value,
}

/// <summary>One switch. Only real changes are saved and announced.</summary>
public sealed class IndicatorController
{
    public const string INDICATOR_SAVE_PREFIX = "NobiIndicator_";

    private readonly string saved_data_key;
    private IndicatorSaveFlags state;

    internal IndicatorController(IndicatorType type, IndicatorSaveFlags @default)
    {
        // The member's name is part of the key, as in "NobiIndicator_Music", so renaming it leaves
        // the old state behind.
        saved_data_key = INDICATOR_SAVE_PREFIX + type;
        state = (IndicatorSaveFlags)SavedData.GetIntOrDefault(saved_data_key, (int)@default);
    }

    public event Action<bool>? OnValueChanged;

    public event Action<bool>? OnEnabledChanged;

    /// <summary>Parents are offered this switch.</summary>
    public bool Enabled
    {
        get => state.HasFlag(IndicatorSaveFlags.enabled);
        set => SetFlag(IndicatorSaveFlags.enabled, value, OnEnabledChanged);
    }

    public bool Value
    {
        get => state.HasFlag(IndicatorSaveFlags.value);
        set => SetFlag(IndicatorSaveFlags.value, value, OnValueChanged);
    }

    private void SetFlag(IndicatorSaveFlags flag, bool on, Action<bool>? changed)
    {
        if (state.HasFlag(flag) == on)
            return;
        // The bit is known to differ here, so XOR flips it alone: 3 with value (2) turned off
        // leaves 1.
        state ^= flag;
        SavedData.SetInt(saved_data_key, (int)state);
        changed?.Invoke(on);
    }
}
