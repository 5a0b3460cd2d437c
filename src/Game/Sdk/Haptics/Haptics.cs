namespace Wumbles.Sdk;

/// <summary>Short vibrations, silent while parents have switched them off.</summary>
public sealed class Haptics : IHapticsImplementation
{
    public static Haptics Instance => Session.Current.Get<Haptics>();

    public IHapticsImplementation Implementation { get; set; } = new HapticsDummy();

    public bool SupportsHaptics => Implementation.SupportsHaptics;

    public bool HasAmplitudeControl => Implementation.HasAmplitudeControl;

    public static bool VibrationsEnabled => IndicatorManager.GetController(IndicatorType.Vibration).Value;

    public void SimpleClick()
    {
        if (VibrationsEnabled)
            Implementation.SimpleClick();
    }

    public void SoftClick()
    {
        if (VibrationsEnabled)
            Implementation.SoftClick();
    }

    public void VibrateFor(int ms, float intensity)
    {
        if (VibrationsEnabled)
            Implementation.VibrateFor(ms, intensity);
    }

    public void RunVibrationEffect(VibrationEffect effect)
    {
        if (VibrationsEnabled)
            Implementation.RunVibrationEffect(effect);
    }

    public void SetEffectLimit(int limit) => Implementation.SetEffectLimit(limit);
}
