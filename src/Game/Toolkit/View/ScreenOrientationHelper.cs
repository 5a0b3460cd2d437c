namespace Utility;

/// <summary>
/// The one place that turns the virtual screen. A window has no sensor: what would turn by itself on a tablet only
/// chooses between upright and lying here.
/// </summary>
public static class ScreenOrientationHelper
{
    private const float NarrowestLying = 5 / 4f;

    public static bool PortraitMode => Session.Current.Screen is var screen && screen.Height > screen.Width;

    public static void ForcePortrait() => Turn(portrait: true);

    public static void ForceLandscapeLeft() => Turn(portrait: false);

    public static void ForceLandscapeRight() => Turn(portrait: false);

    public static void SetAutoPortrait() => Turn(portrait: true);

    public static void SetAutoLandscape() => Turn(portrait: false);

    /// <summary>For cards that can do both: a computer's window can't be turned, so they stand only where it is narrow.</summary>
    public static void FollowWindow()
    {
        if (Session.Current.Screen.WindowAspect < NarrowestLying)
            ForcePortrait();
        else
            ForceLandscapeLeft();
    }

    private static void Turn(bool portrait) => Session.Current.Screen.IsPortrait = portrait;
}
