using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>
/// Raylib crashes where the graphics driver is too old or missing. It tells of it just before, and this hears it. On Linux the
/// processor can draw instead: the game begins anew and asks for that. To be kept while the window is opened.
/// </summary>
internal sealed unsafe partial class GraphicsCheck : IDisposable
{
    private const string SoftwareOnly = "LIBGL_ALWAYS_SOFTWARE";
    private const string Advice = "Wumbles needs a graphics driver with OpenGL 3.3. Installing the newest driver of this computer's graphics card mostly helps.";

    /// <summary>GLFW's numbers for: no OpenGL, not this version, not these colours.</summary>
    private static readonly string[] refusals = ["Error: 65542", "Error: 65543", "Error: 65545"];

    public GraphicsCheck() => Raylib.SetTraceLogCallback(&Hear);

    public void Dispose() => Raylib.SetTraceLogCallback(null);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int level, sbyte* text, sbyte* values)
    {
        var message = Logging.GetLogMessage((nint)text, (nint)values);
        Console.Error.WriteLine(message);
        if (!refusals.Any(message.Contains))
            return;
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable(SoftwareOnly) == null)
            BeginAnew();
        Alert.Show(Advice);
        Environment.Exit(1);
    }

    /// <summary>In the same process: whoever has started the game goes on waiting for it, and the data folder is free again.</summary>
    private static void BeginAnew()
    {
        _ = SetVariable(SoftwareOnly, "1", 1);
        var words = File.ReadAllText("/proc/self/cmdline").Split('\0');
        words[^1] = null!; // the end of the list, where the last word's own end has left an empty one
        _ = Execute(Environment.ProcessPath!, words);
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int replaces);

    [LibraryImport("libc", EntryPoint = "execv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Execute(string program, string?[] words);
}
