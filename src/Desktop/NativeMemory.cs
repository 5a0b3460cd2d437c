using System.Runtime.InteropServices;
using SkiaSharp;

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

    /// <summary>What pictures that are made by now have left behind.</summary>
    public static void GiveBack()
    {
        SKGraphics.PurgeAllCaches();
        if (OperatingSystem.IsLinux())
            _ = Trim(0);
    }

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nint keep);

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
