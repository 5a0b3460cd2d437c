using System.Text.Json;

namespace Wumbles.Sdk;

/// <summary>
/// The saved data on the disk: the file, the copy being written and the one before. At any moment at least one of
/// them is whole.
/// </summary>
public sealed class SavedDataFiles
{
    public const string MainName = "saved_data.json";
    public const string TempName = "saved_data_temp.json";
    public const string BackupName = "saved_data_backup.json";

    private static readonly string[] names = [MainName, TempName, BackupName];

    private readonly SerialQueue writes = new();

    /// <summary>Writes in the background, after all that was asked for before.</summary>
    /// <param name="pairs">Must not change any more.</param>
    public Task<bool> SaveToFile(string folder, Dictionary<string, string> pairs) => writes.Run(() =>
    {
        try
        {
            return WriteNow(folder, SavedDataText.Write(pairs));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Saved data can't be written to {folder}: {exception.Message}");
            return false;
        }
    });

    /// <summary>Waits for the disk.</summary>
    public bool Drain(TimeSpan limit) => writes.Drain(limit);

    /// <summary>Copies that can't be read are put aside, as the next save would write over them.</summary>
    /// <returns>The first copy that can be read, or null.</returns>
    public static Dictionary<string, string>? GetSavedData(string folder) =>
        names.Select(name => ReadSavedData(Path.Combine(folder, name))).FirstOrDefault(pairs => pairs != null);

    /// <returns>Null when the file isn't there or is damaged.</returns>
    public static Dictionary<string, string>? ReadSavedData(string path)
    {
        if (!File.Exists(path))
            return null;
        try
        {
            return SavedDataText.Read(SafeFile.Read(path));
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Report($"SavedData::GetSavedData: Failed To read {path} {exception.Message}", Path.GetDirectoryName(path)!);
            SafeFile.PutAside(path);
            return null;
        }
    }

    public static void Delete(string folder)
    {
        foreach (var name in names.Concat(names.SelectMany(name => SafeFile.PutAsideOf(Path.Combine(folder, name)).Select(Path.GetFileName).OfType<string>())))
        {
            var path = Path.Combine(folder, name);
            if (!File.Exists(path))
                continue;
            NobiLogger.Log("Data cleared from " + name);
            File.Delete(path);
        }
    }

    private static bool WriteNow(string folder, string text)
    {
        var main = Path.Combine(folder, MainName);
        var temp = Path.Combine(folder, TempName);
        SafeFile.Write(temp, text);
        if (!IsJsonFileValid(temp))
            return false;
        if (File.Exists(main))
        {
            var backup = Path.Combine(folder, BackupName);
            SafeFile.ClearWay(backup);
            File.Replace(temp, main, backup);
            SafeFile.Settle(main);
        }
        else
        {
            // The copy stays, as there is no backup yet.
            SafeFile.Replace(main, text);
        }
        return true;
    }

    private static bool IsJsonFileValid(string path)
    {
        var folder = Path.GetDirectoryName(path)!;
        try
        {
            SavedDataText.Read(File.ReadAllText(path));
            return true;
        }
        catch (FileNotFoundException)
        {
            Report("SavedData::IsJsonFileValid: saved data doesn't exists", folder);
        }
        catch (JsonException exception)
        {
            Report("SavedData::IsJsonFileValid: " + exception.Message, folder);
        }
        return false;
    }

    private static void Report(string message, string folder)
    {
        // Folders often hold a family's name, and that is nobody's business.
        Session.Current.Get<SavedDataErrors>().SendError(message.Replace(folder, "", StringComparison.Ordinal));
        NobiLogger.LogError(message);
    }
}
