using System.Globalization;
using System.Security.Cryptography;
using Wumbles.Analytics;

namespace Wumbles.Sdk;

/// <summary>What <see cref="SavedData"/> keeps for one game.</summary>
public sealed class SavedDataStore : IDisposable
{
    private const string FolderKey = "android_persistentDataPath";
    private const string MirrorKey = "PlayerPref_has_backup";
    private const double RetryPause = 10;

    private static readonly TimeSpan patience = TimeSpan.FromSeconds(5);

    private readonly SavedDataFiles files = new();
    private readonly Session session = Session.Current;
    private Dictionary<string, string> pairs = [];
    private Dictionary<string, string> backup = []; // as this run has found it: the first save writes over it
    private bool has_modifications;
    private double time_since_first_modification;
    private Task<bool> lastSave = Task.FromResult(true);

    public bool IsInitialized { get; private set; }
    public string PlayerId { get; private set; } = "";
    public bool FirstRun { get; private set; }
    public int SessionNumber { get; private set; }
    public double TotalPlayTime { get; private set; }
    public double FirstLaunchTimestamp { get; private set; }
    public int FirstLaunchVersionCode { get; private set; }
    public int LastLaunchVersionCode { get; private set; }
    public bool HasFailed { get; private set; }
    public bool IsCleared { get; private set; }
    public double AutosaveTimeout { get; set; } = 1;
    public bool AutosaveEnabled { get; set; } = true;

    public string[] Keys => [.. pairs.Keys];

    private string Folder => session.Options.DataFolder;

    public void Init(bool force)
    {
        if (IsInitialized && !force)
            return;
        files.Drain(patience); // starting over reads what was written last
        has_modifications = IsCleared = false;
        PlayerId = "";
        SessionNumber = 1;
        TotalPlayTime = FirstLaunchTimestamp = FirstLaunchVersionCode = LastLaunchVersionCode = 0;
        session.Get<SavedDataErrors>().Reset();
        CreateFolder();

        var folderBefore = PlayerPrefsWrapper.GetString(FolderKey, Folder);
        var hadFile = File.Exists(Path.Combine(folderBefore, SavedDataFiles.MainName));
        var read = SavedDataFiles.GetSavedData(Folder);
        if (folderBefore != Folder)
        {
            ReportRecovery("data_path_changed");
            read ??= SavedDataFiles.GetSavedData(folderBefore);
            PlayerPrefsWrapper.SetString(FolderKey, Folder);
        }
        pairs = read ?? [];
        backup = SavedDataFiles.ReadSavedData(Path.Combine(Folder, SavedDataFiles.BackupName)) ?? [];

        var hasMirror = PlayerPrefsWrapper.GetString(MirrorKey, "0") != "0";
        if (pairs.Count == 0 && !hasMirror)
        {
            BeginFirstRun();
        }
        else
        {
            RestoreSession();
            if (pairs.Count == 0)
            {
                ReportRecovery(hadFile ? "file_parse_failed" : "file_does_not_exist");
                pairs = ReadMirror();
            }
            else if (!hasMirror)
                CopyToMirror();
        }
        SetInt("last_launch_version_code", SystemUtils.ConvertVersionStringToCode(GeneratorConstants.VERSION));
        PlayerPrefsWrapper.SetString(MirrorKey, "1");
        Save(null);
        IsInitialized = true;
        session.Get<SavedDataErrors>().TellWaiting();
    }

    public bool HasKey(string key) => pairs.ContainsKey(key) || PlayerPrefsWrapper.HasKey(key);

    public string GetString(string key, string fallback) =>
        pairs.TryGetValue(key, out var value) ? value : PlayerPrefsWrapper.GetString(key, fallback);

    public string[] GetCopies(string key) => [PlayerPrefsWrapper.GetString(key, ""), backup.GetValueOrDefault(key, "")];

    /// <exception cref="FormatException">Something else than a whole number is stored there.</exception>
    public int GetInt(string key, int fallback)
    {
        var text = GetString(key, "");
        if (text.Length == 0 && !HasKey(key))
            return fallback;
        return int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw new FormatException($"The saved value of '{key}' is '{text}', not a whole number. Read it as text.");
    }

    public int GetIntOrDefault(string key, int fallback)
    {
        try
        {
            return GetInt(key, fallback);
        }
        catch (FormatException exception)
        {
            NobiLogger.LogError(exception.Message);
            DeleteKey(key); // or whoever asks in every step fills the log
            return fallback;
        }
    }

    public double GetDouble(string key, double fallback) =>
        HasKey(key) ? MathUtils.ParseDouble(GetString(key, ""), fallback) : fallback;

    public void SetString(string key, string? value)
    {
        Put(key, value ?? "");
        IsCleared = false;
        SetModified();
    }

    public void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public void DeleteKey(string key)
    {
        pairs.Remove(key);
        PlayerPrefsWrapper.DeleteKey(key);
        SetModified();
    }

    public void SetModified()
    {
        if (has_modifications)
            return;
        has_modifications = true;
        time_since_first_modification = 0;
    }

    public bool Save(Dictionary<string, string>? given)
    {
        if (given != null && !TakeSession(given))
        {
            NobiLogger.LogError("Failed saving data.");
            return false;
        }
        has_modifications = false;
        if (IsCleared)
        {
            if (given == null)
                return true; // or the next start would no longer be a first one
            (pairs, IsCleared) = (new(given), false); // or the next save would write the emptied store over it
        }
        Put("player_id", PlayerId);
        Put("session_num", Text(SessionNumber));
        Put("total_play_time", Text(Math.Round(TotalPlayTime)));
        Put("first_launch_timestamp", Text(FirstLaunchTimestamp));
        Put("first_launch_version_code", Text(FirstLaunchVersionCode));
        lastSave = Write(Folder, given ?? pairs);
        lastSave.ContinueWith(task =>
        {
            if (!task.Result)
                session.Post(TryAgainLater);
        }, TaskScheduler.Default);
        PlayerPrefsWrapper.Save();
        return true;
    }

    public void Export(string subFolder) => Write(Path.Combine(Folder, subFolder), pairs);

    public void Clear()
    {
        files.Drain(patience); // a write on its way would bring the data back
        SavedDataFiles.Delete(Folder);
        PlayerPrefsWrapper.DeleteAll();
        PlayerPrefsWrapper.Save();
        pairs.Clear();
        backup.Clear();
        has_modifications = false;
        IsCleared = true;
    }

    public void Update()
    {
        var time = TimeUtils.capped_unscaled_delta_time;
        TotalPlayTime += time;
        if (!has_modifications)
            return;
        time_since_first_modification += time;
        if (AutosaveEnabled && time_since_first_modification >= AutosaveTimeout)
            Save(null);
    }

    public bool SaveAndWait()
    {
        Save(null);
        return Drain() && lastSave.Result;
    }

    /// <summary>Waits until all saves are on the disk.</summary>
    public bool Drain()
    {
        var saved = files.Drain(patience);
        return Preferences.Current.Drain(patience) && saved;
    }

    public void Dispose()
    {
        if (!IsInitialized)
            return;
        if (has_modifications)
            Save(null);
        if (!Drain())
            Log.Error($"The disk took too long: the last changes in {Folder} may be lost.");
    }

    // Where nothing can be kept, a child can still play.
    private void CreateFolder()
    {
        try
        {
            SafeFile.CreateFolder(Folder);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Nothing can be saved in {Folder}: {exception.Message}");
        }
    }

    private void BeginFirstRun()
    {
        FirstRun = true;
        var now = session.Clock.Calendar();
        FirstLaunchTimestamp = now.ToUnixTimeSeconds();
        FirstLaunchVersionCode = LastLaunchVersionCode = SystemUtils.ConvertVersionStringToCode(GeneratorConstants.VERSION);
        NobiLogger.Log("SavedData doesn't exist, creating new.");
        PlayerId = now.Millisecond.ToString("000", CultureInfo.InvariantCulture)
            + RandomNumberGenerator.GetString("0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ", 13);
        PlayerPrefsWrapper.SetString(FolderKey, Folder);
    }

    private void RestoreSession()
    {
        FirstRun = false;
        PlayerId = GetString("player_id", "");
        SessionNumber = GetIntOrDefault("session_num", 0) + 1;
        TotalPlayTime = GetIntOrDefault("total_play_time", 0);
        FirstLaunchTimestamp = GetDouble("first_launch_timestamp", 0);
        FirstLaunchVersionCode = GetIntOrDefault("first_launch_version_code", 0);
        LastLaunchVersionCode = GetIntOrDefault("last_launch_version_code", 0);
    }

    private bool TakeSession(Dictionary<string, string> given)
    {
        if (given.TryGetValue("player_id", out var id)
            && TryInt("session_num", out var number)
            && TryInt("total_play_time", out var playTime)
            && given.TryGetValue("first_launch_timestamp", out var launch)
            && double.TryParse(launch, CultureInfo.InvariantCulture, out var timestamp)
            && TryInt("first_launch_version_code", out var versionCode))
        {
            (PlayerId, SessionNumber, TotalPlayTime) = (id, number, playTime);
            (FirstLaunchTimestamp, FirstLaunchVersionCode) = (timestamp, versionCode);
            return true;
        }
        NobiLogger.LogError("Failed parsing save parameters");
        return false;

        bool TryInt(string key, out int value)
        {
            value = 0;
            return given.TryGetValue(key, out var text) && int.TryParse(text, CultureInfo.InvariantCulture, out value);
        }
    }

    private void Put(string key, string value)
    {
        pairs[key] = value;
        PlayerPrefsWrapper.SetString(key, value);
    }

    private static Dictionary<string, string> ReadMirror()
    {
        var mirror = PlayerPrefsWrapper.Copy();
        mirror.Remove(FolderKey);
        mirror.Remove(MirrorKey);
        return mirror;
    }

    private void CopyToMirror()
    {
        foreach (var (key, value) in pairs)
            PlayerPrefsWrapper.SetString(key, value);
    }

    // Copying is all that the game's thread does for a save.
    private Task<bool> Write(string folder, Dictionary<string, string> map) => files.SaveToFile(folder, new(map));

    private void TryAgainLater()
    {
        HasFailed = true;
        SetModified();
        time_since_first_modification = AutosaveTimeout - RetryPause;
    }

    private static string Text(double value) => value.ToString(CultureInfo.InvariantCulture);

    private static void ReportRecovery(string cause) => FirebaseWrapper.TrackGenericEvent("saved_data_recovered", "error_cause", cause);
}
