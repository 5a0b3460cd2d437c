using System.Runtime.InteropServices;

namespace Wumbles.Desktop;

/// <summary>
/// Raylib crashes where there is no screen. This says so instead. Keep it until the window is open: a virtual screen
/// starts anew when its last guest leaves.
/// </summary>
internal sealed partial class ScreenCheck : IDisposable
{
    private readonly nint display;

    public ScreenCheck()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            display = XOpenDisplay(null);
        }
        catch (DllNotFoundException)
        {
            throw new PlatformNotSupportedException("The game needs a screen, but X11 (libX11.so.6) is not installed.");
        }
        if (display == 0)
            throw new PlatformNotSupportedException("""
                There is no screen to show the game on. Where a virtual one is installed, write this before the command:
                xvfb-run -a -s "-screen 0 1920x1080x24"
                """);
    }

    public void Dispose()
    {
        if (display != 0)
            _ = XCloseDisplay(display);
    }

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);
}
