using System.ComponentModel;
using System.Diagnostics;

namespace Wumbles.Desktop.Links;

/// <summary>An entry among the user's applications. The system passes over it once its program is gone.</summary>
public static class LinuxLinkEntry
{
    private const string Name = "wumbles-links.desktop";
    private const string TryExec = "TryExec=";

    private static readonly TimeSpan patience = TimeSpan.FromSeconds(10);

    public static void Register(string program)
    {
        var path = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "applications", Name);
        if (!Write(path, program))
            return;
        // Neither finds an entry that isn't named as the one for its links.
        var type = "x-scheme-handler/" + LinkRegistration.Scheme;
        if (!Run("xdg-mime", "default", Name, type) && !Run("gio", "mime", type, Name))
            File.Delete(path); // the next start tries again
    }

    /// <returns>False when there is nothing to change.</returns>
    public static bool Write(string path, string program)
    {
        var before = File.Exists(path) ? File.ReadAllText(path) : "";
        var registered = before.Split('\n').FirstOrDefault(static line => line.StartsWith(TryExec, StringComparison.Ordinal))?[TryExec.Length..].Replace(@"\\", @"\", StringComparison.Ordinal);
        var text = Describe(program);
        if (text == before || LinkRegistration.BelongsToAnother(registered, program))
            return false;
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        SafeFile.Replace(path, text);
        return true;
    }

    private static string Describe(string program)
    {
        var quoted = program;
        foreach (var special in (string[])["\\", "\"", "`", "$"])
            quoted = quoted.Replace(special, "\\" + special, StringComparison.Ordinal);
        // Some systems take the marks for a part of the name, so only a path that needs them has them.
        var word = program.All(static letter => char.IsLetterOrDigit(letter) || letter is '/' or '.' or '-' or '_') ? program : $"\"{AsText(quoted).Replace("%", "%%", StringComparison.Ordinal)}\"";
        // By way of env, as some systems look for the first word as it is written here, with each % twice.
        return $"""
            [Desktop Entry]
            Type=Application
            Name=Wumbles
            Exec=env {word} {StartOptions.LinkOption} %u
            {TryExec}{AsText(program)}
            MimeType=x-scheme-handler/{LinkRegistration.Scheme};
            NoDisplay=true
            Terminal=false

            """;
    }

    private static string AsText(string value) => value.Replace(@"\", @"\\", StringComparison.Ordinal);

    private static bool Run(string tool, params string[] arguments)
    {
        try
        {
            using var process = Process.Start(new ProcessStartInfo(tool, arguments) { RedirectStandardOutput = true, RedirectStandardError = true })!;
            return process.WaitForExit(patience) && process.ExitCode == 0;
        }
        catch (Win32Exception)
        {
            return false; // it isn't installed
        }
    }
}
