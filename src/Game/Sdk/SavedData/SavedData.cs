using System.Globalization;

namespace Wumbles.Sdk;

/// <summary>
/// All that the app remembers, as texts under keys. Reading and writing touch only memory; a second after the first
/// change, and at the end, everything goes to the disk in the background. The first use loads the store.
/// </summary>
public static class SavedData
{
    private static SavedDataStore Store
    {
        get
        {
            var store = Session.Current.Get<SavedDataStore>();
            store.Init(false);
            return store;
        }
    }

    public static bool initialized => Session.Current.Get<SavedDataStore>().IsInitialized;

    /// <summary>16 characters, drawn at the first start.</summary>
    public static string player_id => Store.PlayerId;

    /// <summary>Nothing was there when this run began.</summary>
    public static bool first_run => Store.FirstRun;

    /// <summary>1 in the first run.</summary>
    public static int session_num => Store.SessionNumber;

    /// <summary>Seconds over all runs.</summary>
    public static double total_play_time => Store.TotalPlayTime;

    /// <summary>Unix seconds.</summary>
    public static double first_launch_timestamp => Store.FirstLaunchTimestamp;

    public static int first_launch_version_code => Store.FirstLaunchVersionCode;

    /// <summary>The version of the run before this one.</summary>
    public static int last_launch_version_code => Store.LastLaunchVersionCode;

    /// <param name="force">Start over from the files.</param>
    public static void Init(bool force) => Session.Current.Get<SavedDataStore>().Init(force);

    public static string[] Keys => Store.Keys;

    public static bool HasKey(string key) => Store.HasKey(key);

    /// <exception cref="FormatException">Something else than a whole number is stored there.</exception>
    public static int GetInt(string key, int default_val = 0) => Store.GetInt(key, default_val);

    /// <summary>For the app's own numbers: a damaged one counts as missing, as it must not stop a game.</summary>
    public static int GetIntOrDefault(string key, int default_val = 0) => Store.GetIntOrDefault(key, default_val);

    public static double GetDouble(string key, double default_val = 0) => Store.GetDouble(key, default_val);

    public static string GetString(string key, string default_val = "") => Store.GetString(key, default_val);

    /// <summary>Reads what <see cref="SetJSON"/> stored.</summary>
    public static string GetJSON(string key, string default_val = "") =>
        GetString(key, default_val).Replace("\\\"", "\"", StringComparison.Ordinal);

    /// <summary>For a value that is lost or can't be understood: as the engine's preferences have it, and as it was before the last save.</summary>
    public static string[] GetJSONCopies(string key) => Array.ConvertAll(Store.GetCopies(key), static copy => copy.Replace("\\\"", "\"", StringComparison.Ordinal));

    public static void SetInt(string key, int val) => Store.SetInt(key, val);

    public static void SetDouble(string key, double val) => SetString(key, val.ToString(CultureInfo.InvariantCulture));

    public static void SetString(string key, string? val) => Store.SetString(key, val);

    public static void SetJSON(string key, string? val) => SetString(key, val?.Replace("\"", "\\\"", StringComparison.Ordinal));

    public static void DeleteKey(string key) => Store.DeleteKey(key);

    public static void SetModified() => Store.SetModified();

    /// <param name="pairs">Written in place of the store's own values, when given. Must hold the session's keys.</param>
    public static bool Save(Dictionary<string, string>? pairs = null) => Store.Save(pairs);

    /// <summary>For whoever goes on with the files themselves, such as a copy of them.</summary>
    /// <returns>True when everything is on the disk.</returns>
    public static bool SaveAndWait() => Store.SaveAndWait();

    /// <summary>A save did not reach the disk in this run, which may be full or closed to the game.</summary>
    public static bool HasFailed => Store.HasFailed;

    /// <summary>Forgets everything, so that the next start is a first one.</summary>
    public static void Clear() => Store.Clear();

    /// <summary>
    /// Nothing was saved since. To be asked before saving what only the game itself has to tell, such as its play time: or
    /// the next start would no longer be a first one.
    /// </summary>
    public static bool IsCleared => Store.IsCleared;

    /// <summary>Writes a copy of the data files to a folder that exists within the data folder.</summary>
    public static void Export(string subFolder) => Store.Export(subFolder);

    public static void SetAutosaveTimeout(double seconds) => Store.AutosaveTimeout = seconds;

    public static void SetAutosaveState(bool enabled) => Store.AutosaveEnabled = enabled;

    /// <summary>Every step: play time and autosave.</summary>
    public static void Update() => Store.Update();

    /// <summary>Waits until all saves are on the disk.</summary>
    /// <returns>False when the disk took too long.</returns>
    public static bool Drain() => Store.Drain();
}
