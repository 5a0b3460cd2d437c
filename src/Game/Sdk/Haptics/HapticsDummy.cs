namespace Wumbles.Sdk;

/// <summary>For devices that can't vibrate, such as a desktop: effects only reach the log.</summary>
public sealed class HapticsDummy : IHapticsImplementation
{
    public bool SupportsHaptics => false;

    public bool HasAmplitudeControl => false;

    public void SimpleClick()
    {
    }

    public void SoftClick()
    {
    }

    public void VibrateFor(int ms, float intensity)
    {
    }

    public void RunVibrationEffect(VibrationEffect effect) => NobiLogger.Log(effect.EffectJson);

    public void SetEffectLimit(int limit)
    {
    }
}
