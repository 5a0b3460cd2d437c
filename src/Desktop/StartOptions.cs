namespace Wumbles.Desktop;

/// <summary>What the program was asked for when it was started.</summary>
/// <param name="Data">The full path of the folder in which progress is kept.</param>
/// <param name="IsUsualData">Nobody has named another folder.</param>
/// <param name="Link">Where to go, or empty.</param>
public sealed record StartOptions(string Data, bool IsUsualData, bool SkipsLogo, string Link)
{
    public const string LinkOption = "--link";

    /// <summary>Files that only the game leaves in a folder.</summary>
    private static readonly string[] marks = ["running", "saved_data.json", "engine/preferences.json"];

    /// <summary>A link comes from outside: what it brings along after the option is never read as another one.</summary>
    public static StartOptions Read(string[] args)
    {
        // Not verified: where there is no home folder, or none to write to, the game is played without saving.
        var usual = Path.GetFullPath(Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Wumbles"));
        var own = args.TakeWhile(static argument => argument != LinkOption).ToList();
        var data = own.IndexOf("--data") is >= 0 and var option && option + 1 < own.Count && own[option + 1].Length > 0 ? OwnFolder(Path.GetFullPath(own[option + 1])) : usual;
        return new(data, data == usual, own.Contains("--skip-logo"), args.ElementAtOrDefault(own.Count + 1) ?? "");
    }

    /// <summary>Where somebody keeps other things, the game gets a folder of its own: starting over empties it.</summary>
    public static string OwnFolder(string named)
    {
        var isOurs = Array.Exists(marks, mark => File.Exists(Path.Combine(named, mark)));
        return isOurs || !Directory.Exists(named) || !Directory.EnumerateFileSystemEntries(named, "*", new EnumerationOptions { AttributesToSkip = default }).Any()
            ? named
            : Path.Combine(named, "Wumbles");
    }

    /// <summary>True if the game's files are there but another account of this computer has kept them to itself.</summary>
    public static bool AreFilesClosed(string data) => Array.Exists(marks, mark =>
    {
        var path = Path.Combine(data, mark);
        if (Directory.Exists(path))
            return false;
        try
        {
            // Shared in every way: a game that runs may be saving, and Windows would refuse that.
            using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            return false;
        }
        catch (IOException)
        {
            return false; // it isn't there yet, or another program holds it for a moment
        }
        catch (UnauthorizedAccessException)
        {
            return true;
        }
    });
}
