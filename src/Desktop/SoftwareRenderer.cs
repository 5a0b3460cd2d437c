using System.Runtime.InteropServices;

namespace Wumbles.Desktop;

/// <summary>Where there is no graphics card, the processor draws. The window then keeps its picture from one swap to the next.</summary>
public static partial class SoftwareRenderer
{
    private const uint GlRenderer = 0x1F01;

    private static readonly string[] names = ["llvmpipe", "softpipe"];

    /// <summary>Known once a window is open.</summary>
    public static bool IsInUse { get; } = OperatingSystem.IsLinux() && Name() is { } name && names.Any(name.Contains);

    private static string? Name()
    {
        try
        {
            return Marshal.PtrToStringUTF8(GetString(GlRenderer));
        }
        catch (Exception exception) when (exception is DllNotFoundException or EntryPointNotFoundException)
        {
            return null;
        }
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glGetString")]
    private static partial nint GetString(uint name);
}
