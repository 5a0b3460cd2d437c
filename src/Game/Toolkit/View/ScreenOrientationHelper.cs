namespace Utility;

/// <summary>
/// The one place that turns the virtual screen. A window has no sensor: what would turn by itself on a tablet only
/// chooses between upright and lying here.
/// </summary>
public static class ScreenOrientationHelper
{
    public static bool PortraitMode => Session.Current.Screen is var screen && screen.Height > screen.Width;

    public static void ForcePortrait() => Turn(portrait: true);

    public static void ForceLandscapeLeft() => Turn(portrait: false);

    public static void ForceLandscapeRight() => Turn(portrait: false);

    public static void SetAutoPortrait() => Turn(portrait: true);

    public static void SetAutoLandscape() => Turn(portrait: false);

    private static void Turn(bool portrait) => Session.Current.Screen.IsPortrait = portrait;
}
