using System.Runtime.InteropServices;
using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>
/// Where the mouse was when its button went down or up: a light tap may begin and end between two turns of the window, and a quick
/// pull has left what it grasped by then. A second connection to the screen hears of the buttons at once, those of the whole screen.
/// </summary>
internal sealed partial class LinuxTaps
{
    private const int GenericEvent = 35;
    private const int RawButtonPress = 15;
    private const int RawButtonRelease = 16;
    private const int AllMasterDevices = 1;
    private const int LeftButton = 1;

    private const int StackSize = 1 << 18;

    private readonly nint display;
    private readonly List<ButtonChange> heard = []; // by places on the screen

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
            if (taps.TryAsk())
            {
                // It waits for the screen until the program ends.
                new Thread(taps.Listen, StackSize) { IsBackground = true, Name = "Taps" }.Start();
                return taps;
            }
            _ = XCloseDisplay(display);
        }
        catch (DllNotFoundException)
        {
            // Quick taps stay lost.
        }
        return null;
    }

    public void TellTo(PressHistory presses)
    {
        lock (heard)
        {
            if (heard.Count == 0)
                return;
            var corner = Raylib.GetWindowPosition();
            foreach (var change in heard)
                presses.Hear(change with { Place = change.Place - corner });
            heard.Clear();
        }
    }

    private unsafe void Listen()
    {
        while (true)
        {
            XNextEvent(display, out var message);
            if (message.Type != GenericEvent || XGetEventData(display, ref message) == 0)
                continue;
            var button = *(ButtonEvent*)message.Data;
            XFreeEventData(display, ref message);
            if (button.Number != LeftButton)
                continue;
            XQueryPointer(display, XDefaultRootWindow(display), out _, out _, out var x, out var y, out _, out _, out _);
            lock (heard)
                heard.Add(new(button.Kind == RawButtonPress, new(x, y)));
        }
    }

    private unsafe bool TryAsk()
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
    private static partial int XQueryPointer(nint display, nint window, out nint root, out nint child, out int x, out int y, out int innerX, out int innerY, out uint buttons);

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
