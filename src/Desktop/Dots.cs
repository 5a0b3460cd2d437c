using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>
/// What the desktop measures windows, displays and the pointer's way in. Only on a Mac are they larger than a pixel, also where
/// others enlarge everything.
/// </summary>
internal static class Dots
{
    /// <summary>Pixels on the side of one.</summary>
    public static float Size => OperatingSystem.IsMacOS() ? (float)Raylib.GetRenderWidth() / Raylib.GetScreenWidth() : 1;

    public static (int Width, int Height) OfWindow => ((int)(Raylib.GetRenderWidth() / Size), (int)(Raylib.GetRenderHeight() / Size));
}
