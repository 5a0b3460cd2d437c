namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Lengths as a finger feels them, on screens of any size.</summary>
public static class ScreenDensityUtility
{
    private const float MillimetersPerInch = 25.4f;

    public static float GetScreenDpi() => Session.Current.Screen.Dpi;

    /// <returns>Virtual pixels.</returns>
    public static float MillimetersToPixels(float millimeters) => GetScreenDpi() * millimeters / MillimetersPerInch;
}
