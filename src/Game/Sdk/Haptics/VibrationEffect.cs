namespace Wumbles.Sdk;

/// <summary>A vibration of several pieces. Built once, then played as often as you like.</summary>
public sealed class VibrationEffect
{
    public enum CurvePattern
    {
        None = 0,
        LinearRise = 1,
        LinearFall = 2,
        Thump = 3,
    }

    /// <param name="duration">In milliseconds.</param>
    /// <param name="delay">Before it, in milliseconds.</param>
    internal sealed record VibrationPoint(CurvePattern pattern, double startIntensity, double endIntensity, int duration, int delay);

    private readonly List<VibrationPoint> vibrationPoints = [];
    private bool built;

    /// <summary>What the device is given.</summary>
    public string EffectJson { get; private set; } = "";

    /// <param name="startIntensity">From 0 to 1.</param>
    /// <param name="duration">In milliseconds.</param>
    /// <param name="delay">Before it, in milliseconds.</param>
    public VibrationEffect AddComposition(CurvePattern pattern, double startIntensity, double endIntensity, int duration, int delay = 0)
    {
        if (built)
            throw new InvalidOperationException("Adding effect to already built effect!");
        vibrationPoints.Add(new(pattern, startIntensity, endIntensity, duration, delay));
        return this;
    }

    public VibrationEffect Build()
    {
        if (built)
            throw new InvalidOperationException("Vibration Effect is already built!");
        EffectJson = ToJson();
        built = true;
        return this;
    }

    /// <summary>As the device is given it, also before it is built.</summary>
    public string ToJson() => SdkJson.Write(vibrationPoints);

    public void Play()
    {
        if (!built)
            throw new InvalidOperationException("Vibration Effect is not built! Call Build() method on this object!");
        Haptics.Instance.RunVibrationEffect(this);
    }
}
