/*
 * Forwards each call to Preferences.Current and holds no state of its own. The current preferences
 * are looked up anew every time, so a change of them counts from the next call on.
 */
namespace Wumbles.Sdk;

/// <summary>The saved data's one door to the engine's preferences.</summary>
public static class PlayerPrefsWrapper
{
    public static bool IsEditor => false;

    public static Dictionary<string, string> Copy() => Preferences.Current.Copy();

    public static bool HasKey(string key) => Preferences.Current.Has(key);

    public static string GetString(string key, string @default) => Preferences.Current.Get(key, @default);

    public static void SetString(string key, string value) => Preferences.Current.Set(key, value);

    public static void DeleteKey(string key) => Preferences.Current.Delete(key);

    public static void DeleteAll() => Preferences.Current.Clear();

    public static void Save() => Preferences.Current.Save();
}
