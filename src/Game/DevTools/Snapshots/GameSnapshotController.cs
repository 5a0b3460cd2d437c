using Wumbles.Parents;

namespace Wumbles.DevTools;

/// <summary>
/// Keeps the whole state of the app under a name and brings it back later. What comes of it is told by events. This file
/// holds what happens on this device.
/// </summary>
public static partial class GameSnapshotController
{
#pragma warning disable CA1708 // both names are in use outside
    public readonly record struct Message(string text, Message.Type type)
    {
        public enum Type
        {
            Info = 0,
            Success = 1,
            Warning = 2,
            Error = 3,
        }

        public Color GetTextColor() => type switch
        {
            Type.Success => ConsoleParts.Green,
            Type.Warning => ConsoleParts.Yellow,
            Type.Error => ConsoleParts.Red,
            _ => Color.White,
        };
    }

    private sealed class State
    {
        public string SessionToken = "";
        public Action? FailedCommunicating;
        public Action<Message>? NotAuthenticated;
        public Action<Message>? Message;
        public Action<GameSnapshot>? Deleted;
    }

    private static State Current => Session.Current.Get<State>();

    public static event Action<Message>? MessageEvent
    {
        add => Current.Message += value;
        remove => Current.Message -= value;
    }

    public static event Action<GameSnapshot>? OnSnapshotDeletedEvent
    {
        add => Current.Deleted += value;
        remove => Current.Deleted -= value;
    }

    public static void CreateSnapshot(string _name, SnapshotStorageType _type)
    {
        if (_type == SnapshotStorageType.Local)
            CreateSnapshotLocal(_name);
        else
            CreateSnapshotOnline(_name);
    }

    public static void Load(GameSnapshot _snapshot)
    {
        if (_snapshot.storage_type == SnapshotStorageType.Local)
            LoadLocal(_snapshot);
        else
            LoadOnline(_snapshot);
    }

    public static void RemoveSnapshot(GameSnapshot _snapshot)
    {
        if (_snapshot.storage_type == SnapshotStorageType.Local)
            RemoveSnapshotLocal(_snapshot);
        else
            RemoveSnapshotOnline(_snapshot);
    }

    /// <summary>Replaces one of the same name, once the new one is complete.</summary>
    public static bool CreateSnapshotLocal(string _name)
    {
        if (_name.Length == 0)
        {
            NobiLogger.LogWarning("GameSnapshotController::CreateSnapshotLocal Empty game snapshot name provided");
            return false;
        }
        return Try("Failed creating snapshot. Check console for details.", () =>
        {
            var path = SnapshotFiles.FindSnapshotPath(_name) ?? throw new IOException($"'{_name}' can't be the name of a snapshot.");
            if (!SavedData.SaveAndWait())
                throw new IOException("The latest changes could not be saved.");
            SnapshotFiles.Keep(path);
        });
    }

    public static IReadOnlyList<GameSnapshot> GetLocalSnapshots()
    {
        try
        {
            var folder = new DirectoryInfo(SnapshotFiles.snapshots_folder_path);
            return folder.Exists ? [.. folder.EnumerateDirectories().Select(Describe)] : [];
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            NobiLogger.LogError(exception.Message);
            return [];
        }
    }

    public static GameSnapshot? GetLocalSnapshot(string _name) =>
        SnapshotFiles.FindSnapshotPath(_name) is { } path && Directory.Exists(path) ? Describe(new(path)) : null;

    /// <summary>Forgets all that the app has saved. Snapshots stay.</summary>
    public static void ResetSavedData() => Try("Failed resetting saved data. Check console for details.", static () =>
    {
        SavedData.Clear();
        SnapshotFiles.ClearCachedFiles();
        ProfileDataController.ProfileDataWrapper = null; // the next change would bring the old children back
        Tell("Saved data resetted", Message.Type.Success);
    });

    public static void LoadLocal(GameSnapshot _snapshot)
    {
        if (!Directory.Exists(_snapshot.path))
        {
            var missing = $"Failed loading '{_snapshot.name}' snapshot. Path doesn't exist.";
            NobiLogger.LogWarning(missing);
            Tell(missing, Message.Type.Warning);
            return;
        }
        if (Restore(_snapshot.name, folder => SnapshotFiles.Copy(_snapshot.path, folder)))
            Tell($"Loaded '{_snapshot.name}'", Message.Type.Success);
    }

    public static void RemoveSnapshotLocal(GameSnapshot _snapshot)
    {
        try
        {
            var path = SnapshotFiles.FindSnapshotPath(_snapshot.name) ?? throw new IOException($"'{_snapshot.name}' is no snapshot.");
            Directory.Delete(path, recursive: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            NobiLogger.LogError("GameSnapshotController:RemoveSnapshot, Failed removing snapshot directory. Reason: " + exception.Message);
            Tell("Failed removing snapshot directory. Check console for details.", Message.Type.Error);
            return;
        }
        Current.Deleted?.Invoke(_snapshot);
    }

    private static bool Restore(string name, Action<string> unpack) => Try($"Failed to load '{name}'", () =>
    {
        SnapshotFiles.Restore(unpack);
        SavedData.Init(true);
        ProfileDataController.LoadProfilesData();
    });

    private static GameSnapshot Describe(DirectoryInfo folder) =>
        new(SnapshotStorageType.Local, folder.CreationTime, folder.Name, folder.FullName);

    private static void Tell(string text, Message.Type type) => Current.Message?.Invoke(new(text, type));

    private static bool Try(string failure, Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            NobiLogger.LogError($"{failure} {exception.Message}");
            Tell(failure, Message.Type.Error);
            return false;
        }
    }
}
