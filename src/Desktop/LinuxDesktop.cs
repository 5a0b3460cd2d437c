using System.Runtime.InteropServices;

namespace Wumbles.Desktop;

/// <summary>
/// A desktop on Linux knows best how a window fills the display: its own bar makes room, messages still open above the game,
/// and the way back leads to the old place. Raylib never asks it.
/// </summary>
internal static partial class LinuxDesktop
{
    private const int ClientMessage = 33;
    private const nint ToWhoeverKeepsTheWindows = 1 << 19 | 1 << 20;
    private const nint LeastWindow = 2; // smaller numbers say that no window in particular has the keyboard

    /// <summary>For the window that has the keyboard.</summary>
    /// <returns>False where nobody looks after windows.</returns>
    public static bool TryToggleFullScreen()
    {
        if (!OperatingSystem.IsLinux())
            return false;
        var display = XOpenDisplay(null);
        if (display == 0)
            return false;
        try
        {
            _ = XGetInputFocus(display, out var window, out _);
            if (window < LeastWindow || XGetSelectionOwner(display, XInternAtom(display, "WM_S0", 0)) == 0)
                return false;
            var wish = new StateWish(window, XInternAtom(display, "_NET_WM_STATE", 0), XInternAtom(display, "_NET_WM_STATE_FULLSCREEN", 0));
            return XSendEvent(display, XDefaultRootWindow(display), 0, ToWhoeverKeepsTheWindows, wish) != 0;
        }
        finally
        {
            _ = XCloseDisplay(display); // sends it
        }
    }

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetInputFocus(nint display, out nint window, out int next);

    [LibraryImport("libX11.so.6")]
    private static partial nint XGetSelectionOwner(nint display, nint selection);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfKnown);

    [LibraryImport("libX11.so.6")]
    private static partial int XSendEvent(nint display, nint window, int isForParents, nint kinds, in StateWish message);

    [StructLayout(LayoutKind.Sequential, Size = 192)] // room for every kind
    private readonly struct StateWish(nint window, nint property, nint state)
    {
        public readonly int Type = ClientMessage;
        public readonly nuint Serial;
        public readonly int IsSent;
        public readonly nint Display;
        public readonly nint Window = window;
        public readonly nint Property = property;
        public readonly int Bits = 32;
        public readonly nint Change = 2; // to the other
        public readonly nint State = state;
        public readonly nint SecondState;
        public readonly nint Sender = 1; // a program, no panel
    }
}
