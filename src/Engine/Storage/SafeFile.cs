using System.Diagnostics;
using System.Text;

namespace Wumbles.Engine;

/// <summary>
/// Whole files that are either the old or the new text, whenever the power goes. Only this user can read them: they hold the names of
/// children.
/// </summary>
public static class SafeFile
{
    public const string DamagedEnding = ".damaged";

    private const UnixFileMode OwnFile = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    private static readonly UTF8Encoding plain = new(encoderShouldEmitUTF8Identifier: false);

    private static readonly TimeSpan longestHold = TimeSpan.FromSeconds(1);

    /// <summary>A virus scanner may hold a file for a moment: that one is worth waiting for.</summary>
    public static string Read(string path)
    {
        for (var start = Stopwatch.GetTimestamp(); ; Thread.Sleep(50))
        {
            try
            {
                return File.ReadAllText(path);
            }
            catch (IOException exception) when (IsHeld(exception) && Stopwatch.GetElapsedTime(start) < longestHold)
            {
                // Perhaps next time.
            }
        }
    }

    /// <summary>True if another program keeps the file to itself.</summary>
    public static bool IsHeld(Exception exception) => exception.HResult is 11 or 35 or unchecked((int)0x80070020); // as Linux, macOS and Windows count

    /// <summary>Writes through a neighbouring file that then takes the place of the old one.</summary>
    public static void Replace(string path, string text)
    {
        var next = path + ".new";
        Write(next, text);
        ClearWay(path);
        File.Move(next, path, overwrite: true);
        Settle(path);
    }

    /// <summary>Returns when a renamed file is on the disk under its new name: on its own that can take seconds.</summary>
    public static void Settle(string path)
    {
        using var stream = new FileStream(path, FileMode.Open, FileAccess.Write);
        stream.Flush(flushToDisk: true);
    }

    /// <summary>No file can be written where a folder lies, and a link in a data folder from elsewhere may lead to any file.</summary>
    public static void ClearWay(string path)
    {
        if (new FileInfo(path).LinkTarget != null)
            File.Delete(path);
        else if (Directory.Exists(path))
            PutAside(path);
    }

    /// <summary>For a file that can't be read: the next save would write over what could perhaps still be mended.</summary>
    public static void PutAside(string path)
    {
        try
        {
            var place = path + DamagedEnding;
            for (var i = 2; Path.Exists(place); i++) // one that lies there already may be the better one
                place = $"{path}{DamagedEnding}-{i}";
            Directory.Move(path, place); // files, too
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be put aside: {exception.Message}");
        }
    }

    /// <summary>Returns when the text is on the disk and not only on its way there.</summary>
    public static void Write(string path, string text)
    {
        using var stream = Open(path, FileMode.Create);
        stream.Write(plain.GetBytes(text));
        stream.Flush(flushToDisk: true);
    }

    public static void Append(string path, string text)
    {
        using var stream = Open(path, FileMode.Append);
        stream.Write(plain.GetBytes(text));
    }

    /// <summary>What was put aside in this place, however often.</summary>
    public static string[] PutAsideOf(string path) =>
        Directory.Exists(Path.GetDirectoryName(path)) ? Directory.GetFiles(Path.GetDirectoryName(path)!, Path.GetFileName(path) + DamagedEnding + "*") : [];

    /// <summary>A folder that is there already keeps its rights: it may be shared.</summary>
    public static void CreateFolder(string path)
    {
        if (OperatingSystem.IsWindows()) // there a user's folders are closed to others already
            Directory.CreateDirectory(path);
        else
            Directory.CreateDirectory(path, OwnFile | UnixFileMode.UserExecute);
    }

    /// <summary>For a folder of this user alone, new or made before, when others could still look into it.</summary>
    public static void CloseToOthers(string folder)
    {
        if (OperatingSystem.IsWindows() || !Directory.Exists(folder))
            return;
        try
        {
            File.SetUnixFileMode(folder, OwnFile | UnixFileMode.UserExecute);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // It belongs to somebody else, who decides.
        }
    }

    private static FileStream Open(string path, FileMode mode)
    {
        ClearWay(path);
        var stream = new FileStream(path, mode, FileAccess.Write);
        if (!OperatingSystem.IsWindows())
            File.SetUnixFileMode(stream.SafeFileHandle, OwnFile);
        return stream;
    }
}
