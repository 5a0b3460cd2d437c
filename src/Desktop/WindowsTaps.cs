using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Versioning;

namespace Wumbles.Desktop;

/// <summary>
/// On Windows, a touch screen tells of a tap only when the finger has left: press and release come together, and Raylib would see
/// neither. This hears each message that the window takes.
/// </summary>
[SupportedOSPlatform("windows")]
internal static unsafe partial class WindowsTaps
{
    private const int TakenMessages = 3;
    private const int Removed = 1;
    private const uint LeftButtonDown = 0x0201;
    private const uint LeftButtonUp = 0x0202;

    private static readonly List<ButtonChange> heard = [];

    /// <summary>To be called once, on the window's thread.</summary>
    public static void Listen() => _ = SetWindowsHook(TakenMessages, &Hear, 0, GetCurrentThreadId());

    public static void TellTo(PressHistory presses)
    {
        foreach (var change in heard)
            presses.Hear(change);
        heard.Clear();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
    private static nint Hear(int code, nint removed, Message* message)
    {
        if (code >= 0 && removed == Removed && message->Kind is LeftButtonDown or LeftButtonUp)
            heard.Add(new(message->Kind == LeftButtonDown, new((short)message->Place, (short)(message->Place >> 16))));
        return CallNextHook(0, code, removed, message);
    }

    [LibraryImport("user32.dll", EntryPoint = "SetWindowsHookExW")]
    private static partial nint SetWindowsHook(int kind, delegate* unmanaged[Stdcall]<int, nint, Message*, nint> hook, nint module, uint thread);

    [LibraryImport("user32.dll", EntryPoint = "CallNextHookEx")]
    private static partial nint CallNextHook(nint hook, int code, nint removed, Message* message);

    [LibraryImport("kernel32.dll")]
    private static partial uint GetCurrentThreadId();

    /// <summary>Its beginning.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Message
    {
        public readonly nint Window;
        public readonly uint Kind;
        public readonly nuint Keys;
        public readonly nint Place; // in the window: 16 bits from its left edge, above them 16 from its upper one
    }
}
