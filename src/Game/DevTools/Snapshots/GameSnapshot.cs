namespace Wumbles.DevTools;

public enum SnapshotStorageType
{
    /// <summary>A folder on this device.</summary>
    Local = 0,

    /// <summary>An archive at the maker's snapshot service.</summary>
    Online = 1,
}

/// <summary>A kept state of the app.</summary>
/// <param name="path">Its folder, or where it can be fetched.</param>
public sealed record GameSnapshot(SnapshotStorageType storage_type, DateTime creation_date, string name, string path);
