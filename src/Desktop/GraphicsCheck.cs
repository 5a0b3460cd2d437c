using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>
/// Raylib crashes where the graphics driver is too old or missing. It tells of it just before, and this hears it. On Linux the
/// processor can draw instead: the game starts once more and asks for that. To be kept while the window is opened.
/// </summary>
internal sealed unsafe class GraphicsCheck : IDisposable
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
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable(SoftwareOnly) == null && Environment.ProcessPath is { } program)
        {
            var again = new ProcessStartInfo(program, Environment.GetCommandLineArgs().Skip(1));
            again.Environment[SoftwareOnly] = "1";
            Process.Start(again)?.Dispose(); // it waits for the data folder
        }
        else
        {
            Alert.Show(Advice);
        }
        Environment.Exit(1);
    }
}
