namespace Wumbles.DevTools;

/// <summary>
/// The files that make up the state of the app. A copy takes its place only when it is complete, so that neither a full
/// disk nor a power cut leaves half of one.
/// </summary>
public static class SnapshotFiles
{
    public const string FOLDER_NAME_GAME_SNAPSHOTS = "game_snapshots";

    private const string Workshop = "no_backup";
    private const string RestoredNames = "files.txt";

    /// <summary>A path with one of these in it is no part of the state.</summary>
    private static readonly string[] files_exclude_paths =
        [FOLDER_NAME_GAME_SNAPSHOTS, "app_config", "cache/", "engine/", "GoogleService-Info", "vungle_cache/", Workshop + "/", ".DS_Store"];

    private static string DataFolder => Session.Current.Options.DataFolder;

    private static string RestoreFolder => Path.Combine(DataFolder, Workshop, "restore");

    public static string snapshots_folder_path => Path.Combine(DataFolder, FOLDER_NAME_GAME_SNAPSHOTS);

    /// <summary>Paths within the data folder, with "/" between their parts.</summary>
    public static List<string> GetCachedFiles() => [.. FilesIn(DataFolder).Where(IsState)];

    /// <returns>Null unless the name means a folder directly within that of the snapshots.</returns>
    public static string? FindSnapshotPath(string name)
    {
        if (string.IsNullOrWhiteSpace(name) || name.IndexOfAny(['/', '\\', '\0']) >= 0)
            return null;
        var path = Path.GetFullPath(Path.Combine(snapshots_folder_path, name));
        return Path.GetDirectoryName(path) == Path.GetFullPath(snapshots_folder_path) && Path.GetFileName(path) == name ? path : null;
    }

    /// <summary>Copies the state to a folder and replaces what was there.</summary>
    public static void Keep(string path)
    {
        var fresh = Path.Combine(DataFolder, Workshop, "snapshot");
        DeleteFolder(fresh);
        Directory.CreateDirectory(fresh);
        try
        {
            Copy(DataFolder, GetCachedFiles(), fresh);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            DeleteFolder(path);
            Directory.Move(fresh, path);
        }
        finally
        {
            DeleteFolder(fresh);
        }
    }

    /// <summary>Puts a kept state in the place of the present one.</summary>
    /// <param name="unpack">Brings its files into an empty folder. If that fails, the present state stays.</param>
    public static void Restore(Action<string> unpack)
    {
        DeleteFolder(RestoreFolder);
        var files = Path.Combine(RestoreFolder, "files");
        Directory.CreateDirectory(files);
        try
        {
            unpack(files);
            var names = FilesIn(files);
            if (names.Find(static name => !IsInDataFolder(name)) is { } stray)
                throw new IOException($"The snapshot's file {stray} would leave the data folder.");
            if (SavedDataFiles.GetSavedData(files) == null)
                throw new IOException("The snapshot has no saved data that can be read.");
            if (names.Find(name => !IsState(name) && File.Exists(Path.Combine(DataFolder, name))) is { } taken)
                throw new IOException($"The snapshot's file {taken} would replace one that is no part of the state.");
            names.RemoveAll(static name => !IsState(name));
            // From here on there is no way back, only forward, if need be at the next start.
            SafeFile.Replace(Path.Combine(RestoreFolder, RestoredNames), string.Join('\n', names));
        }
        catch
        {
            DeleteFolder(RestoreFolder);
            throw;
        }
        SavedData.Clear();
        FinishRestoring();
    }

    /// <summary>Ends what a power cut may have interrupted. To be called before saved data are read.</summary>
    public static void FinishRestoring()
    {
        var list = Path.Combine(RestoreFolder, RestoredNames);
        if (!File.Exists(list))
            return;
        // The preferences hold a second copy of the saved data: the old one.
        PlayerPrefsWrapper.DeleteAll();
        PlayerPrefsWrapper.Save();
        // Checked once more: the whole data folder may come from somebody else.
        var names = File.ReadAllText(list).Split('\n', StringSplitOptions.RemoveEmptyEntries).Where(static name => IsState(name) && IsInDataFolder(name)).ToArray();
        foreach (var old in GetCachedFiles().Except(names))
            File.Delete(Path.Combine(DataFolder, old));
        foreach (var name in names)
        {
            var file = Path.Combine(RestoreFolder, "files", name);
            if (!File.Exists(file))
                continue; // it has its place already
            var place = Path.Combine(DataFolder, name);
            Directory.CreateDirectory(Path.GetDirectoryName(place)!);
            File.Move(file, place, overwrite: true);
        }
        File.Delete(list);
        DeleteFolder(RestoreFolder);
    }

    /// <summary>Deletes the state. Folders stay.</summary>
    public static void ClearCachedFiles()
    {
        foreach (var name in GetCachedFiles())
            File.Delete(Path.Combine(DataFolder, name));
    }

    public static void Copy(string from, string to) => Copy(from, FilesIn(from), to);

    public static void DeleteFolder(string path)
    {
        if (Directory.Exists(path))
            Directory.Delete(path, recursive: true);
    }

    private static void Copy(string from, List<string> names, string to)
    {
        foreach (var name in names)
        {
            var copy = Path.Combine(to, name);
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(Path.Combine(from, name), copy);
            SafeFile.Settle(copy);
        }
    }

    // "running" says that the game runs in this folder, and the window holds it.
    // Nor do all disks tell "ENGINE" from "engine".
    private static bool IsState(string name) =>
        !name.Equals("running", StringComparison.OrdinalIgnoreCase) && !Array.Exists(files_exclude_paths, part => name.Contains(part, StringComparison.OrdinalIgnoreCase));

    // A backslash is part of a name where the archive was unpacked, and a step up where the name is used. A linked folder leads away, too.
    private static bool IsInDataFolder(string name)
    {
        var root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(DataFolder));
        var place = Path.GetFullPath(Path.Combine(root, name));
        if (!place.StartsWith(root + Path.DirectorySeparatorChar, StringComparison.Ordinal))
            return false;
        var folder = new DirectoryInfo(place).Parent!;
        while (folder.FullName.Length > root.Length && folder.LinkTarget == null)
            folder = folder.Parent!;
        return folder.FullName == root;
    }

    // What lies behind a link is somewhere else, and none of the game's.
    private static List<string> FilesIn(string folder) =>
        [.. Directory.EnumerateFiles(folder, "*", new EnumerationOptions { RecurseSubdirectories = true, AttributesToSkip = FileAttributes.ReparsePoint, IgnoreInaccessible = false }).Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/'))];
}
