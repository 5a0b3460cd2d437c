namespace Wumbles.Sdk;

/// <summary>What makes a device tremble.</summary>
public interface IHapticsImplementation
{
    void SimpleClick();

    void SoftClick();

    void VibrateFor(int ms, float intensity);

    void RunVibrationEffect(VibrationEffect effect);

    void SetEffectLimit(int limit);

    bool SupportsHaptics { get; }

    bool HasAmplitudeControl { get; }
}
