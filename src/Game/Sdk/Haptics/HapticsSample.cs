namespace Wumbles.Sdk;

/// <summary>Lets one feel what a device can do.</summary>
public sealed class HapticsSample : Component
{
    private const int Piece = 500; // milliseconds

    private readonly VibrationEffect effect = new VibrationEffect()
        .AddComposition(VibrationEffect.CurvePattern.LinearRise, 0.1f, 0.5, Piece)
        .AddComposition(VibrationEffect.CurvePattern.LinearFall, 0.5, 0.1f, Piece)
        .AddComposition(VibrationEffect.CurvePattern.Thump, 0.1f, 0.5, Piece)
        .AddComposition(VibrationEffect.CurvePattern.None, 0.5, 0.5, Piece)
        .Build();

    public void SimpleClick() => Haptics.Instance.SimpleClick();

    public void PlayEffect() => effect.Play();
}
