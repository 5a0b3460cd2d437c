using System.ComponentModel;
using System.Diagnostics;

namespace Wumbles.Workshop;

/// <summary>The programs that the workshop leans on, called with lists of arguments, never through a shell.</summary>
public static class ExternalProgram
{
    /// <summary>Runs a program to its end and returns what it printed.</summary>
    public static byte[] Run(string name, IEnumerable<string> arguments, byte[]? input = null)
    {
        var start = new ProcessStartInfo(name, arguments) { RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true };
        using var process = Start(start);
        var errors = process.StandardError.ReadToEndAsync();
        var feeding = Task.Run(() =>
        {
            using var stream = process.StandardInput.BaseStream;
            stream.Write(input);
        });
        using var output = new MemoryStream();
        process.StandardOutput.BaseStream.CopyTo(output);
        process.WaitForExit();
        if (process.ExitCode != 0)
            throw new InvalidOperationException($"{name} ended with {process.ExitCode}: {errors.Result}");
        feeding.Wait();
        return output.ToArray();
    }

    private static Process Start(ProcessStartInfo start)
    {
        try
        {
            return Process.Start(start)!;
        }
        catch (Win32Exception problem)
        {
            throw new InvalidOperationException($"'{start.FileName}' did not start. The README.md beside the sources names its package.", problem);
        }
    }
}
