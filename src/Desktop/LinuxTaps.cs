using System.Runtime.InteropServices;
using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>
/// A light tap on a touch pad may press and release between two turns. Raylib looks at the button once in each turn and would
/// see neither, so a second connection to the screen counts along. It hears the whole screen, but only the buttons.
/// </summary>
internal sealed partial class LinuxTaps : IDisposable
{
    private const int GenericEvent = 35;
    private const int RawButtonPress = 15;
    private const int RawButtonRelease = 16;
    private const int AllMasterDevices = 1;
    private const int LeftButton = 1;

    private readonly nint display;
    private bool isPressed; // and the window doesn't know yet
    private bool isTapped;

    private LinuxTaps(nint display) => this.display = display;

    /// <returns>Nothing where the screen can't tell.</returns>
    public static LinuxTaps? TryOpen()
    {
        if (!OperatingSystem.IsLinux())
            return null;
        try
        {
            var display = XOpenDisplay(0);
            if (display == 0)
                return null;
            var taps = new LinuxTaps(display);
            if (taps.TryListen())
                return taps;
            taps.Dispose();
        }
        catch (DllNotFoundException)
        {
            // Quick taps stay lost.
        }
        return null;
    }

    /// <summary>To be called before the window reads its own messages: then it knows all that was heard here.</summary>
    public unsafe void Listen()
    {
        isTapped = false;
        while (XPending(display) > 0)
        {
            XNextEvent(display, out var message);
            if (message.Type != GenericEvent || XGetEventData(display, ref message) == 0)
                continue;
            Hear(*(ButtonEvent*)message.Data);
            XFreeEventData(display, ref message);
        }
    }

    /// <summary>To be called afterwards.</summary>
    /// <returns>True if the window has missed a tap.</returns>
    public bool HasMissedTap()
    {
        if (Raylib.IsMouseButtonDown(MouseButton.Left) || Raylib.IsMouseButtonReleased(MouseButton.Left))
            isPressed = isTapped = false;
        return isTapped && Raylib.IsCursorOnScreen();
    }

    public void Dispose() => _ = XCloseDisplay(display);

    private void Hear(in ButtonEvent button)
    {
        if (button.Number != LeftButton)
            return;
        isTapped |= isPressed && button.Kind == RawButtonRelease;
        isPressed = button.Kind == RawButtonPress;
    }

    private unsafe bool TryListen()
    {
        var (major, minor) = (2, 2); // older ones keep quiet while a button is held
        if (XIQueryVersion(display, ref major, ref minor) != 0)
            return false;
        var kinds = 1 << RawButtonPress | 1 << RawButtonRelease;
        var mask = new EventMask(AllMasterDevices, sizeof(int), &kinds);
        return XISelectEvents(display, XDefaultRootWindow(display), mask, 1) == 0;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XPending(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XNextEvent(nint display, out Message message);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetEventData(nint display, ref Message message);

    [LibraryImport("libX11.so.6")]
    private static partial void XFreeEventData(nint display, ref Message message);

    [LibraryImport("libXi.so.6")]
    private static partial int XIQueryVersion(nint display, ref int major, ref int minor);

    [LibraryImport("libXi.so.6")]
    private static partial int XISelectEvents(nint display, nint window, in EventMask mask, int count);

    [StructLayout(LayoutKind.Sequential, Size = 192)] // room for every kind
    private readonly struct Message
    {
        public readonly int Type;
        public readonly nuint Serial;
        public readonly int IsSent;
        public readonly nint Display;
        public readonly int Extension;
        public readonly int Kind;
        public readonly uint Cookie;
        public readonly nint Data;
    }

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct ButtonEvent
    {
        public readonly int Type;
        public readonly nuint Serial;
        public readonly int IsSent;
        public readonly nint Display;
        public readonly int Extension;
        public readonly int Kind;
        public readonly nuint Time;
        public readonly int Device;
        public readonly int Source;
        public readonly int Number;
    }

    private readonly unsafe struct EventMask(int device, int length, int* kinds)
    {
        public readonly int Device = device;
        public readonly int Length = length;
        public readonly int* Kinds = kinds;
    }
}
