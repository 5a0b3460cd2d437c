namespace Utility;

public enum ScreenOrientation
{
    Unknown = 0,
    Portrait = 1,
    PortraitUpsideDown = 2,
    LandscapeLeft = 3,
    LandscapeRight = 4,
    AutoRotation = 5,
}

/// <summary>
/// Which part of the virtual screen no camera hole or round corner covers: all of it on a computer, unless a test or a
/// tool says otherwise.
/// </summary>
public sealed class DeviceScreen
{
    private Rect? safeArea;

    public static DeviceScreen Current => Session.Current.Get<DeviceScreen>();

    public Rect SafeArea
    {
        get => safeArea ?? new(0, 0, ScreenExtensions.Width, ScreenExtensions.Height);
        set => safeArea = value;
    }

    public ScreenOrientation Orientation => Session.Current.Screen.IsPortrait ? ScreenOrientation.Portrait : ScreenOrientation.LandscapeLeft;
}
