using System.Runtime.InteropServices;
using System.Runtime.Versioning;
using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>
/// On Windows, a touch screen tells of a tap only when the finger has left: press and release come together. Raylib looks at the
/// button once in each turn and would see neither.
/// </summary>
[SupportedOSPlatform("windows")]
internal static partial class WindowsTaps
{
    private const uint LeftButtonDown = 0x0201;
    private const uint LeaveInQueue = 0;

    /// <summary>Asked before the window reads its messages.</summary>
    public static unsafe bool IsPressWaiting() =>
        PeekMessage(out _, (nint)Raylib.GetWindowHandle(), LeftButtonDown, LeftButtonDown, LeaveInQueue);

    [LibraryImport("user32.dll", EntryPoint = "PeekMessageW")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool PeekMessage(out Message message, nint window, uint first, uint last, uint remove);

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Message
    {
        public readonly nint Window;
        public readonly uint Kind;
        public readonly nuint First;
        public readonly nint Second;
        public readonly uint Time;
        public readonly int X;
        public readonly int Y;
    }
}
