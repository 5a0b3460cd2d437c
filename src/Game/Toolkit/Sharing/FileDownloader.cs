namespace Utility;

/// <summary>
/// Fetches a file, such as a sheet to print, into the folder of downloads. One at a time. A sheet that comes with the app
/// is opened there, ready to be printed.
/// </summary>
public sealed class FileDownloader : MonoSingleton<FileDownloader>
{
    private const string PackagedFolder = "worksheets/";

    private Action? cancel;
    private string currentUrl = "";
    private Action<bool, string>? onFileDownloadCompleted;

    private sealed class Place
    {
        public string Folder = Find();

        // On Linux it has a name in the family's language, which stands in a list.
        private static string Find()
        {
            const string Key = "XDG_DOWNLOAD_DIR=";
            var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
            var list = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData), "user-dirs.dirs");
            var line = File.Exists(list) ? File.ReadLines(list).FirstOrDefault(static line => line.StartsWith(Key, StringComparison.Ordinal)) : null;
            return line?[Key.Length..].Trim('"').Replace("$HOME", home, StringComparison.Ordinal) ?? Path.Combine(home, "Downloads");
        }
    }

    public static string DownloadsFolder
    {
        get => Session.Current.Get<Place>().Folder;
        set => Session.Current.Get<Place>().Folder = value;
    }

    /// <param name="url">A web address, or one of the content's worksheets, such as "worksheets/find-the-way.pdf".</param>
    /// <param name="downloadFinishedCallback">Whether it worked, and what to tell the parent. Always called, once.</param>
    public static void StartFileDownload(string url, Action<bool, string>? downloadFinishedCallback)
    {
        var instance = Instance;
        if (instance.currentUrl.Length > 0)
        {
            const string Busy = "A download is already in progress. Please wait until it finishes.";
            Log.Warning(Busy);
            downloadFinishedCallback?.Invoke(false, Busy);
            return;
        }
        instance.currentUrl = url;
        instance.onFileDownloadCompleted = downloadFinishedCallback;
        instance.Run(instance.Download(url));
    }

    protected override void OnDisabled()
    {
        if (currentUrl.Length == 0)
            return;
        Log.Info("Stopping download in progress: " + currentUrl);
        cancel?.Invoke();
        Finish(false, "The download was stopped.");
    }

    private IEnumerator<Wait?> Download(string url)
    {
        Log.Info("Starting download...");
        using var stop = new CancellationTokenSource();
        cancel = stop.Cancel;
        var (folder, sheet, token) = (DownloadsFolder, PackagedSheet(url), stop.Token);
        var download = Task.Run(() => Fetch(url, sheet, folder, token), CancellationToken.None);
        yield return Wait.Until(() => download.IsCompleted);
        cancel = null;
        var (success, message, file) = download.Result;
        if (success && sheet != null)
            NobiURLHandler.OpenSavedFile(file);
        Finish(success, message);
    }

    private void Finish(bool success, string message)
    {
        var completed = onFileDownloadCompleted;
        (currentUrl, onFileDownloadCompleted) = ("", null);
        completed?.Invoke(success, message);
    }

    /// <returns>Its file, or null for a web address.</returns>
    private static string? PackagedSheet(string url) => url.StartsWith(PackagedFolder, StringComparison.Ordinal)
        ? Path.Combine(Session.Current.Options.ContentFolder, PackagedFolder, Path.GetFileName(url))
        : null;

    private static async Task<(bool Success, string Message, string File)> Fetch(string url, string? sheet, string folder, CancellationToken stop)
    {
        byte[] data;
        try
        {
            data = await (sheet != null ? File.ReadAllBytesAsync(sheet, stop) : Web.Client.GetByteArrayAsync(new Uri(url), stop)).ConfigureAwait(false);
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException or UriFormatException
            or InvalidOperationException or NotSupportedException or IOException)
        {
            return (false, "Error downloading file: " + exception.Message, "");
        }
        try
        {
            var name = SaveFileToDownloads(data, folder, sheet != null ? Path.GetFileName(sheet) : NameIn(url));
            return (true, $"File '{name}' was saved to your Downloads folder.", Path.Combine(folder, name));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{url} could not be saved in {folder}: {exception.Message}");
            return (false, "Failed to save file. Check logs for details.", "");
        }
    }

    /// <summary>The address comes from outside: its last part is only a name, never a way to another folder.</summary>
    private static string NameIn(string url)
    {
        var name = new Uri(url).AbsolutePath.Split('/')[^1];
        foreach (var letter in Path.GetInvalidFileNameChars().Append('\\').Append(':'))
            name = name.Replace(letter, '_');
        name = name.TrimStart('.');
        return name.Length == 0 ? "download" : name.TrimToMaxCharacters(120);
    }

    /// <summary>Beside a file of the same name, never over it.</summary>
    private static string SaveFileToDownloads(byte[] data, string folder, string name)
    {
        Directory.CreateDirectory(folder);
        var free = name;
        for (var number = 2; File.Exists(Path.Combine(folder, free)); number++)
            free = $"{Path.GetFileNameWithoutExtension(name)} ({number}){Path.GetExtension(name)}";
        using var stream = new FileStream(Path.Combine(folder, free), FileMode.CreateNew);
        stream.Write(data);
        return free;
    }
}
