using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>
/// Raylib crashes where the graphics card doesn't know OpenGL 3.3, as those of computers from before 2011. On Linux the processor
/// can draw in its place: the game starts once more and asks for that.
/// </summary>
internal static unsafe class GraphicsCheck
{
    private const string SoftwareOnly = "LIBGL_ALWAYS_SOFTWARE";

    // GLFW's numbers for: no OpenGL, not this version, not this format.
    private static readonly string[] refusals = ["Error: 65542", "Error: 65543", "Error: 65545"];

    /// <summary>To be called before the window opens.</summary>
    public static void Begin() => Raylib.SetTraceLogCallback(&Hear);

    /// <summary>To be called once it is open.</summary>
    public static void End() => Raylib.SetTraceLogCallback(null);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int level, sbyte* format, sbyte* values)
    {
        var message = Logging.GetLogMessage((nint)format, (nint)values);
        Console.Error.WriteLine(message);
        if (!refusals.Any(message.Contains))
            return;
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable(SoftwareOnly) == null && Environment.ProcessPath is { } program)
        {
            var again = new ProcessStartInfo(program, Environment.GetCommandLineArgs().Skip(1));
            again.Environment[SoftwareOnly] = "1";
            Process.Start(again)?.Dispose(); // it waits for the data folder
        }
        else
        {
            Console.Error.WriteLine("The game needs a graphics card with OpenGL 3.3, and its driver.");
        }
        Environment.Exit(1);
    }
}
