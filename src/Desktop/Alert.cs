using System.Runtime.InteropServices;

namespace Wumbles.Desktop;

/// <summary>Tells why the game can't start, while it has no window.</summary>
internal static partial class Alert
{
    private const uint AboveAll = 0x40000; // a game that hangs may fill the screen

    public static void Show(string message)
    {
        Console.Error.WriteLine(message);
        if (OperatingSystem.IsWindows()) // there nobody sees the line
            _ = MessageBox(0, message, "Wumbles", AboveAll);
    }

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
