using System.Runtime.InteropServices;

namespace Wumbles.Desktop;

/// <summary>Raylib crashes where there is no screen. This says so instead.</summary>
internal static partial class ScreenCheck
{
    public static void Demand()
    {
        if (!OperatingSystem.IsLinux())
            return;
        nint display;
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
        _ = XCloseDisplay(display);
    }

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);
}
