namespace Utility;

/// <summary>The virtual screen's size.</summary>
public static class ScreenExtensions
{
    public static float Width => Session.Current.Screen.Width;

    public static float Height => Session.Current.Screen.Height;
}
