using System.Runtime.InteropServices;

namespace Wumbles.Desktop;

/// <summary>Large pictures come and go. Linux would keep their memory for later ones, in pieces that rarely fit.</summary>
internal static partial class NativeMemory
{
    private const int TrimThreshold = -1;
    private const int MapThreshold = -3;
    private const int Most = 256 * 1024;

    public static void GiveBackEarly()
    {
        if (!OperatingSystem.IsLinux())
            return;
        _ = SetOption(MapThreshold, Most);
        _ = SetOption(TrimThreshold, Most);
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
