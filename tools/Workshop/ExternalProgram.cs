using System.ComponentModel;
using System.Diagnostics;

namespace Wumbles.Workshop;

/// <summary>The programs that the workshop leans on, called with lists of arguments, never through a shell.</summary>
public static class ExternalProgram
{
    public const string Python = "/usr/bin/python3";

    private static readonly Dictionary<string, string> packages = new()
    {
        [Python] = "python3 python3-shapely",
        ["sox"] = "sox",
        ["oggenc"] = "vorbis-tools",
        ["fluidsynth"] = "fluidsynth fluid-soundfont-gm",
    };

    /// <summary>Runs a program to its end and returns what it printed.</summary>
    /// <exception cref="ExternalProgramException">It is missing, or says what went wrong.</exception>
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
            throw new ExternalProgramException($"{name} ended with {process.ExitCode}: {errors.Result.Trim()}");
        feeding.Wait();
        return output.ToArray();
    }

    private static Process Start(ProcessStartInfo start)
    {
        try
        {
            return Process.Start(start)!;
        }
        catch (Win32Exception)
        {
            throw new ExternalProgramException($"This needs {start.FileName}, which isn't installed: apt-get install {packages.GetValueOrDefault(start.FileName, start.FileName)}");
        }
    }
}

/// <summary>Its message tells all that the user of the workshop needs.</summary>
public sealed class ExternalProgramException(string message) : Exception(message);
