using System.Text.Json;

namespace Wumbles.Sdk;

public enum FileTaskCode
{
    NotCompleted = 0,
    Success = 1,
    FileNotFound = 2,
    Error = 3,
}

/// <summary>
/// Whole text files in the background. What is asked for one file happens in that order, different files side by side.
/// Callbacks come on the game's thread.
/// </summary>
public static class FileWrapper
{
    private sealed class Queues
    {
        private readonly Dictionary<string, SerialQueue> busy = [];

        public void Run(string path, Func<(FileTaskCode, string)> work, Action<FileTaskCode, string>? callback)
        {
            var session = Session.Current;
            lock (busy)
            {
                foreach (var (idle, _) in busy.Where(queue => queue.Value.IsIdle).ToArray())
                    busy.Remove(idle);
                if (!busy.TryGetValue(path, out var queue))
                    busy[path] = queue = new();
                queue.Run(() =>
                {
                    var (code, text) = Try(work);
                    if (callback != null)
                        session.Post(() => callback(code, text));
                });
            }
        }
    }

    public static void WriteFileAsync(string path, string contents, Action<FileTaskCode>? callback = null) => Run(path, () =>
    {
        SafeFile.Replace(path, contents);
        return (FileTaskCode.Success, "");
    }, CodeOnly(callback));

    public static void AppendFileAsync(string path, string contents, Action<FileTaskCode>? callback = null) => Run(path, () =>
    {
        File.AppendAllText(path, contents);
        return (FileTaskCode.Success, "");
    }, CodeOnly(callback));

    /// <param name="callback">The text is empty when the code isn't success.</param>
    public static void ReadFileAsync(string path, Action<FileTaskCode, string>? callback) => Run(path, () =>
        File.Exists(path) ? (FileTaskCode.Success, File.ReadAllText(path)) : (FileTaskCode.FileNotFound, ""), callback);

    /// <summary>Writes an object as JSON.</summary>
    public static void Serialize<T>(string path, T obj, Action<FileTaskCode>? callback = null) => Run(path, () =>
    {
        SafeFile.Replace(path, SdkJson.Write(obj));
        return (FileTaskCode.Success, "");
    }, CodeOnly(callback));

    /// <param name="callback">Receives nothing when there is no such file or it doesn't fit.</param>
    public static void Deserialize<T>(string path, Action<T?> callback) where T : class
    {
        T? result = null;
        Run(path, () =>
        {
            result = SdkJson.Read<T>(File.ReadAllText(path));
            return (FileTaskCode.Success, "");
        }, (_, _) => callback(result));
    }

    private static void Run(string path, Func<(FileTaskCode, string)> work, Action<FileTaskCode, string>? callback)
    {
        if (string.IsNullOrEmpty(path))
            callback?.Invoke(FileTaskCode.FileNotFound, "");
        else
            Session.Current.Get<Queues>().Run(path, work, callback);
    }

    private static Action<FileTaskCode, string>? CodeOnly(Action<FileTaskCode>? callback) =>
        callback == null ? null : (code, _) => callback(code);

    private static (FileTaskCode, string) Try(Func<(FileTaskCode, string)> work)
    {
        try
        {
            return work();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException or NotSupportedException
            or ArgumentException or InvalidOperationException)
        {
            if (exception is NotSupportedException) // the code tells nobody that a type has to be listed
                Log.Error(exception.Message);
            return (FileTaskCode.Error, "");
        }
    }
}
