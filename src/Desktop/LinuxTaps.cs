using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Versioning;

namespace Wumbles.Desktop;

/// <summary>
/// On Linux, a light tap may begin and end between two turns of the window, and a quick pull has left what it grasped by then. The
/// screen keeps a record of the buttons that it tells to programs, each with its place: only that is exact on a busy computer.
/// </summary>
[SupportedOSPlatform("linux")]
internal static unsafe partial class LinuxTaps
{
    private const byte ButtonPress = 4;
    private const byte ButtonRelease = 5;
    private const byte SentByProgram = 0x80; // beside the kind
    private const int SizeOfMessage = 192; // of any kind
    private const byte LeftButton = 1; // as left-handed people have set it
    private const nuint RunningPrograms = 1;
    private const nuint NumbersOfProgram = 1 << 18; // each has at least so many for its windows, from its first one on

    private static readonly List<ButtonChange> heard = [];
    private static nint questions; // the record is a connection of its own
    private static nint record;
    private static nint processOfWindow;
    private static uint lastWindow;
    private static bool isLastOwn;
    private static delegate* unmanaged[Cdecl]<nint, nint, int> judge; // of all other errors

    /// <summary>To be called once, when the window is open. Where the screen keeps no record, quick taps stay lost.</summary>
    public static void Listen()
    {
        try
        {
            questions = XOpenDisplay(0);
            if (questions == 0 || XRecordQueryVersion(questions, out _, out _) == 0)
                return;
            judge = XSetErrorHandler(&Forgive);
            processOfWindow = XInternAtom(questions, "_NET_WM_PID", 0);
            var programs = RunningPrograms;
            var buttons = new Range { FirstMessage = ButtonPress, LastMessage = ButtonRelease };
            var ranges = &buttons;
            var order = XRecordCreateContext(questions, 0, &programs, 1, &ranges, 1);
            _ = XSync(questions, 0); // or the other connection wouldn't know it yet
            record = XOpenDisplay(0);
            if (record != 0)
                _ = XRecordEnableContextAsync(record, order, &Hear, 0);
        }
        catch (DllNotFoundException)
        {
            // Quick taps stay lost.
        }
    }

    public static void TellTo(PressHistory presses)
    {
        if (record == 0)
            return;
        var other = stackalloc byte[SizeOfMessage];
        while (XPending(record) > 0) // reads the record, too, but not before all others are gone
            _ = XNextEvent(record, other);
        foreach (var change in heard)
            presses.Hear(change);
        heard.Clear();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(nint closure, Entry* entry)
    {
        var message = entry->Message;
        if (entry->Source == 0 && message->Button == LeftButton && message->Window - entry->Program < NumbersOfProgram && IsOwn(message->Window))
            heard.Add(new((message->Kind & ~SentByProgram) == ButtonPress, new(message->X, message->Y)));
        XRecordFreeData(entry);
    }

    private static bool IsOwn(uint window)
    {
        if (window == lastWindow)
            return isLastOwn;
        lastWindow = window;
        isLastOwn = false;
        if (XGetWindowProperty(questions, window, processOfWindow, 0, 1, 0, 0, out _, out _, out var count, out _, out var process) == 0 && process != null)
        {
            isLastOwn = count == 1 && *process == Environment.ProcessId;
            _ = XFree(process);
        }
        return isLastOwn;
    }

    /// <summary>A window may close while it is asked for, or a screen forbid the record. Without this, the program would end.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Forgive(nint display, nint error) => display == questions || display == record ? 0 : judge(display, error);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XSync(nint display, int isEmptied);

    [LibraryImport("libX11.so.6")]
    private static partial int XPending(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XNextEvent(nint display, byte* message);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfKnown);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetWindowProperty(nint display, nuint window, nint name, nint start, nint length, int isDeleted, nint wantedKind, out nint kind, out int bits, out nuint count, out nuint rest, out nint* values);

    [LibraryImport("libX11.so.6")]
    private static partial int XFree(void* data);

    [LibraryImport("libX11.so.6")]
    private static partial delegate* unmanaged[Cdecl]<nint, nint, int> XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);

    [LibraryImport("libXtst.so.6")]
    private static partial int XRecordQueryVersion(nint display, out int major, out int minor);

    [LibraryImport("libXtst.so.6")]
    private static partial nuint XRecordCreateContext(nint display, int additions, nuint* programs, int programCount, Range** ranges, int rangeCount);

    [LibraryImport("libXtst.so.6")]
    private static partial int XRecordEnableContextAsync(nint display, nuint context, delegate* unmanaged[Cdecl]<nint, Entry*, void> listener, nint closure);

    [LibraryImport("libXtst.so.6")]
    private static partial void XRecordFreeData(Entry* entry);

    /// <summary>What is written down: the rest stays zero.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 32)]
    private struct Range
    {
        [FieldOffset(16)]
        public byte FirstMessage;
        [FieldOffset(17)]
        public byte LastMessage;
    }

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Entry
    {
        public readonly nuint Program; // the first number it may give to a window
        public readonly nuint Time;
        public readonly nuint Request;
        public readonly int Source; // 0 for a message, others say that the record begins or ends
        public readonly int IsSwapped;
        public readonly Message* Message;
    }

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Message
    {
        public readonly byte Kind;
        public readonly byte Button;
        public readonly ushort Request;
        public readonly uint Time;
        public readonly uint Screen;
        public readonly uint Window;
        public readonly uint Child;
        public readonly short ScreenX;
        public readonly short ScreenY;
        public readonly short X;
        public readonly short Y;
    }
}
