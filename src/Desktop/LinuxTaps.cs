using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Wumbles.Desktop;

/// <summary>
/// Where the mouse was when its button went down or up: a light tap may begin and end between two turns of the window, and a quick
/// pull has left what it grasped by then. A second connection to the screen hears of the buttons at once, also when another program
/// is meant: only presses on this program's own window are told.
/// </summary>
internal sealed partial class LinuxTaps
{
    private const int GenericEvent = 35;
    private const int RawButtonPress = 15;
    private const int RawButtonRelease = 16;
    private const int AllMasterDevices = 1;
    private const int LeftButton = 1;
    private const int MostButtons = 32;

    private const int StackSize = 1 << 18;

    private static unsafe delegate* unmanaged[Cdecl]<nint, nint, int> judge; // of all other errors

    private readonly nint display;
    private readonly nint processOfWindow;
    private readonly List<ButtonChange> heard = [];

    private LinuxTaps(nint display)
    {
        this.display = display;
        processOfWindow = XInternAtom(display, "_NET_WM_PID", 0);
    }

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
                unsafe
                {
                    judge = XSetErrorHandler(&Forgive);
                    _ = XSetIOErrorHandler(&LeaveTheEndToTheWindow);
                }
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
            foreach (var change in heard)
                presses.Hear(change);
            heard.Clear();
        }
    }

    private unsafe void Listen()
    {
        nint pressed = 0;
        while (true)
        {
            XNextEvent(display, out var message);
            if (message.Type != GenericEvent || XGetEventData(display, ref message) == 0)
                continue;
            var button = *(ButtonEvent*)message.Data;
            XFreeEventData(display, ref message);
            var screen = XDefaultRootWindow(display);
            XQueryPointer(display, screen, out _, out _, out var x, out var y, out _, out _, out _); // first of all: a quick mouse moves on
            if (!IsLeft(button.Number))
                continue;
            var isDown = button.Kind == RawButtonPress;
            if (isDown)
                pressed = OwnWindowBelowMouse();
            if (pressed == 0)
                continue;
            _ = XTranslateCoordinates(display, screen, pressed, x, y, out var innerX, out var innerY, out _);
            lock (heard)
                heard.Add(new(isDown, new(innerX, innerY)));
        }
    }

    /// <summary>Left-handed people may have changed them.</summary>
    private unsafe bool IsLeft(int button)
    {
        var meanings = stackalloc byte[MostButtons];
        return button <= XGetPointerMapping(display, meanings, MostButtons) && meanings[button - 1] == LeftButton;
    }

    private unsafe nint OwnWindowBelowMouse()
    {
        var window = XDefaultRootWindow(display);
        while (XQueryPointer(display, window, out _, out var inner, out _, out _, out _, out _, out _) != 0 && inner != 0)
            window = inner;
        if (XGetWindowProperty(display, window, processOfWindow, 0, 1, 0, 0, out _, out _, out var count, out _, out var process) != 0 || process == null)
            return 0;
        var isOwn = count == 1 && *process == Environment.ProcessId;
        _ = XFree(process);
        return isOwn ? window : 0;
    }

    /// <summary>A window may close while it is asked for. Without this, the program would end.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static unsafe int Forgive(nint display, nint error) => Thread.CurrentThread.IsBackground ? 0 : judge(display, error);

    /// <summary>When the screen goes, both connections notice. Two threads that end the program at once make it crash.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int LeaveTheEndToTheWindow(nint display)
    {
        if (Thread.CurrentThread.IsBackground)
            Thread.Sleep(Timeout.Infinite);
        return 0;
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

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfKnown);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XGetWindowProperty(nint display, nint window, nint name, nint start, nint length, int isDeleted, nint wantedKind, out nint kind, out int bits, out nuint count, out nuint rest, out nint* values);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XFree(void* data);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XGetPointerMapping(nint display, byte* meanings, int count);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial delegate* unmanaged[Cdecl]<nint, nint, int> XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);

    [LibraryImport("libX11.so.6")]
    private static partial int XTranslateCoordinates(nint display, nint from, nint to, int x, int y, out int innerX, out int innerY, out nint child);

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
