using System.Text.Json;
using System.Text.Json.Serialization;

namespace Wumbles.Engine;

/// <summary>
/// Small texts under keys, kept apart from what a game stores itself. They live in memory; <see cref="Save"/> brings
/// them to the disk in the background.
/// </summary>
public sealed class Preferences : IDisposable
{
    private readonly string path;
    private readonly SerialQueue writes = new();
    private readonly Dictionary<string, string> values;
    private bool changed;

    public Preferences()
        : this("preferences")
    {
    }

    /// <summary>Another set of values, in a file of that name beside the usual one.</summary>
    public Preferences(string name)
    {
        path = Path.Combine(EngineFolder, name + ".json");
        values = Read();
    }

    /// <summary>The engine's own corner of the data folder. Clearing the game's data leaves it alone.</summary>
    public static string EngineFolder => Path.Combine(Session.Current.Options.DataFolder, "engine");

    public static Preferences Current => Session.Current.Get<Preferences>();

    /// <summary>Everything, as it is now.</summary>
    public Dictionary<string, string> Copy() => new(values);

    public bool Has(string key) => values.ContainsKey(key);

    public string Get(string key, string fallback = "") => values.GetValueOrDefault(key, fallback);

    public void Set(string key, string value)
    {
        values[key] = value;
        changed = true;
    }

    public void Delete(string key) => changed |= values.Remove(key);

    public void Clear()
    {
        values.Clear();
        changed = true;
    }

    public void Save()
    {
        if (!changed)
            return;
        changed = false;
        var snapshot = new Dictionary<string, string>(values);
        writes.Run(() =>
        {
            try
            {
                SafeFile.CreateFolder(Path.GetDirectoryName(path)!);
                SafeFile.Replace(path, JsonSerializer.Serialize(snapshot, PreferencesJson.Default.DictionaryStringString));
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                changed = true; // the next save tries again
                Log.Error($"Preferences can't be written to {path}: {exception.Message}");
            }
        });
    }

    /// <summary>Waits for the disk.</summary>
    public bool Drain(TimeSpan limit) => writes.Drain(limit);

    public void Dispose()
    {
        Save();
        Drain(TimeSpan.FromSeconds(5));
    }

    private Dictionary<string, string> Read()
    {
        try
        {
            if (!File.Exists(path))
                return [];
            var read = JsonSerializer.Deserialize(SafeFile.Read(path), PreferencesJson.Default.DictionaryStringString);
            return read != null && !read.ContainsValue(null!) ? read : throw new JsonException("Some of its values are missing.");
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"Preferences can't be read from {path}: {exception.Message}");
            SafeFile.PutAside(path);
        }
        return [];
    }
}

[JsonSerializable(typeof(Dictionary<string, string>))]
internal sealed partial class PreferencesJson : JsonSerializerContext;
