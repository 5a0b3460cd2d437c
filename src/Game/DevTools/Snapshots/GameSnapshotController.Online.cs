using System.IO.Compression;

namespace Wumbles.DevTools;

/// <summary>What happens at the maker's snapshot service. Needs a login in each run.</summary>
public static partial class GameSnapshotController
{
    private static readonly Message not_authenticated_message = new("Not authenticated", Message.Type.Error);

    /// <summary>The service could not be reached.</summary>
    public static event Action? FailedCommunicatingWithServerEvent
    {
        add => Current.FailedCommunicating += value;
        remove => Current.FailedCommunicating -= value;
    }

    /// <summary>Something online needs a login first.</summary>
    public static event Action<Message>? NotAuthenticatedActionEvent
    {
        add => Current.NotAuthenticated += value;
        remove => Current.NotAuthenticated -= value;
    }

    public static bool HasSessionToken() => Current.SessionToken.Length > 0;

    /// <param name="done">Gets null when no reply came.</param>
    public static void Authenticate(string _login_username, string _login_password, Action<LoginResponse?> done) =>
        Await(SnapshotService.GetSessionToken(_login_username, _login_password), answer =>
        {
            if (answer.Error != null)
                ReportNoAnswer(answer);
            var reply = answer.Read<LoginResponse>();
            if (reply != null)
                Current.SessionToken = reply.SID;
            done(reply);
        });

    /// <param name="done">Always called.</param>
    public static void GetSnapshots(SnapshotStorageType _type, Action<IReadOnlyList<GameSnapshot>> done)
    {
        if (_type == SnapshotStorageType.Local)
            done(GetLocalSnapshots());
        else
            GetOnlineSnapshots(done);
    }

    /// <inheritdoc cref="GetSnapshots"/>
    public static void GetOnlineSnapshots(Action<IReadOnlyList<GameSnapshot>> done)
    {
        if (IsLoggedIn())
            Await(SnapshotService.List(Current.SessionToken), answer => done(ReadList(answer)));
        else
            done([]);
    }

    public static void CreateSnapshotOnline(string _name)
    {
        if (!IsLoggedIn())
            return;
        Tell($"Creating '{_name}' snapshot...", Message.Type.Info);
        if (Pack() is { } archive)
            Await(SnapshotService.Upload(Current.SessionToken, _name, archive), ReportUpload);
    }

    public static void LoadOnline(GameSnapshot _snapshot)
    {
        if (!IsLoggedIn())
            return;
        Tell($"Loading '{_snapshot.name}' snapshot...", Message.Type.Info);
        Await(SnapshotService.Download(_snapshot.path), answer =>
        {
            if (answer.Error != null)
                Current.FailedCommunicating?.Invoke();
            else if (answer.ContentType == SnapshotService.CONTENT_TYPE_JSON)
                ReportFailure(answer.Read<BaseResponse>(), "Server failed to return a snapshot.", "Unhandled response from server.");
            else if (answer.ContentType != SnapshotService.CONTENT_TYPE_ZIP)
                Tell("Unknown content-type for received file.", Message.Type.Error);
            else if (answer.Body.Length == 0)
                Tell("Server returned an empty file", Message.Type.Warning);
            else if (Restore(_snapshot.name, folder => Unpack(answer.Body, folder)))
                Tell($"Loaded '{_snapshot.name}' snapshot", Message.Type.Success);
        });
    }

    public static void RemoveSnapshotOnline(GameSnapshot _snapshot)
    {
        if (!IsLoggedIn())
            return;
        Tell($"Removing {_snapshot.name} snapshot...", Message.Type.Info);
        Await(SnapshotService.Delete(Current.SessionToken, _snapshot.name), answer =>
        {
            var reply = answer.Read<BaseResponse>();
            if (answer.Error != null)
                ReportNoAnswer(answer);
            else if (reply?.status == ResponseCodes.STATUS_SUCCESS)
                Current.Deleted?.Invoke(_snapshot);
            else
                ReportFailure(reply, "Failed deleting snapshot", "Unhandled response from server");
        });
    }

    private static bool IsLoggedIn()
    {
        if (!HasSessionToken())
            Current.NotAuthenticated?.Invoke(not_authenticated_message);
        return HasSessionToken();
    }

    private static List<GameSnapshot> ReadList(SnapshotAnswer answer)
    {
        if (answer.Error != null)
        {
            NobiLogger.Log(answer.Error);
            Current.FailedCommunicating?.Invoke();
            return [];
        }
        var reply = answer.Read<GetSnapshotsResponse>();
        if (reply?.status == ResponseCodes.STATUS_SUCCESS)
            return reply.GetGameSnapshots();
        if (reply?.status is ResponseCodes.STATUS_FAILED or ResponseCodes.STATUS_UNAUTHENTICATED)
            ReportFailure(reply, "Failed retrieving snapshots from server", "");
        return [];
    }

    /// <returns>An archive of the state without what is the family's own; null when that failed.</returns>
    private static byte[]? Pack()
    {
        var copy = Guid.NewGuid().ToString();
        var archive = Path.Combine(Path.GetTempPath(), copy + ".zip");
        if (!CreateSnapshotLocal(copy) || GetLocalSnapshot(copy) is not { } snapshot)
        {
            Tell("Couldn't create local temp snapshot", Message.Type.Error);
            return null;
        }
        try
        {
            SnapshotPrivacy.Clean(snapshot.path);
            if (ZipUtils.Zip(snapshot.path, archive, CompressionLevel.Optimal, false))
                return File.ReadAllBytes(archive);
            Tell("Failed zipping snapshot", Message.Type.Error);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            NobiLogger.LogError($"Failed creating online snapshot. Message: {exception.Message}");
            Tell("Failed creating snapshot. Check console for details.", Message.Type.Error);
        }
        finally
        {
            RemoveSnapshot(snapshot);
            File.Delete(archive);
        }
        return null;
    }

    private static void Unpack(byte[] archive, string folder)
    {
        if (!ZipUtils.Extract(new MemoryStream(archive), folder))
            throw new IOException("The archive can't be unpacked.");
    }

    private static void ReportUpload(SnapshotAnswer answer)
    {
        if (answer.Error != null)
        {
            NobiLogger.LogError("Failed communicating with server, error: " + answer.Error);
            Current.FailedCommunicating?.Invoke();
        }
        else if (answer.Read<UploadResponse>()?.status == ResponseCodes.STATUS_SUCCESS)
        {
            Tell("Successfully uploaded game snapshot to server.", Message.Type.Success);
        }
        else
        {
            Tell("Failed uploading to server", Message.Type.Error);
        }
    }

    private static void ReportNoAnswer(SnapshotAnswer answer)
    {
        NobiLogger.LogError(answer.Error);
        Current.FailedCommunicating?.Invoke();
    }

    private static void ReportFailure(BaseResponse? reply, string failed, string other)
    {
        if (reply?.status == ResponseCodes.STATUS_UNAUTHENTICATED)
            Current.NotAuthenticated?.Invoke(not_authenticated_message);
        else
            Tell(reply?.status == ResponseCodes.STATUS_FAILED ? failed : other, Message.Type.Error);
    }

    /// <summary>Goes on with the answer on the game's thread.</summary>
    private static void Await(Task<SnapshotAnswer> request, Action<SnapshotAnswer> next)
    {
        var session = Session.Current;
        request.ContinueWith(task => session.Post(() => next(task.Result)), TaskScheduler.Default);
    }
}
