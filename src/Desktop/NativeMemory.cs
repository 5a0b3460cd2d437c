using System.Runtime.InteropServices;
using SkiaSharp;

namespace Wumbles.Desktop;

/// <summary>Large pictures come and go. Linux would keep their memory for later ones, in pieces that rarely fit.</summary>
internal static partial class NativeMemory
{
    private const int TrimThreshold = -1;
    private const int MapThreshold = -3;
    private const int MostArenas = -8;
    private const int Most = 256 * 1024;

    public static void GiveBackEarly()
    {
        if (!OperatingSystem.IsLinux())
            return;
        _ = SetOption(MapThreshold, Most);
        _ = SetOption(TrimThreshold, Most);
        _ = SetOption(MostArenas, 2); // by default each thread that makes pictures keeps one
    }

    /// <summary>What pictures that are made by now have left behind.</summary>
    public static void GiveBack()
    {
        SKGraphics.PurgeAllCaches();
        if (OperatingSystem.IsLinux())
            _ = Trim(0);
    }

    /// <summary>It keeps 7 MB for a next shader, which may never come, and is back in no time.</summary>
    public static void DropShaderCompiler()
    {
        if (SoftwareRenderer.IsInUse)
            ReleaseShaderCompiler();
    }

    /// <summary>
    /// To be called before another framebuffer is drawn on. What is still being drawn then would keep its textures long after
    /// they are deleted: up to 40 MB.
    /// </summary>
    public static void FinishDrawing()
    {
        if (SoftwareRenderer.IsInUse)
            Finish();
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glFinish")]
    private static partial void Finish();

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nint keep);

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);

    [LibraryImport("libGL.so.1", EntryPoint = "glReleaseShaderCompiler")]
    private static partial void ReleaseShaderCompiler();
}
