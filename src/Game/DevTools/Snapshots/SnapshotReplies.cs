namespace Wumbles.DevTools;

// What the snapshot service answers, named as it does.

/// <summary>The values of <see cref="BaseResponse.status"/>.</summary>
public static class ResponseCodes
{
    public const string STATUS_SUCCESS = "success";
    public const string STATUS_FAILED = "failed";
    public const string STATUS_UNAUTHENTICATED = "unauthenticated";
}

public class BaseResponse
{
    public string status { get; set; } = "";
}

public sealed class UploadResponse : BaseResponse;

public sealed class LoginResponse : BaseResponse
{
    public string SID { get; set; } = "";
}

public sealed class GetSnapshotsResponse : BaseResponse
{
    public List<File> files { get; set; } = [];

    public sealed class File
    {
        public string creation_date { get; set; } = "";
        public string name { get; set; } = "";
        public string url { get; set; } = "";
    }

    public List<GameSnapshot> GetGameSnapshots() =>
        [.. files.Select(static file => new GameSnapshot(SnapshotStorageType.Online, SystemUtils.DateTimeParse(file.creation_date), file.name, file.url))];
}
