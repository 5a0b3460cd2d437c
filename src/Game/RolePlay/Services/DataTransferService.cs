using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// What a stage or scene hands on to a later one: values under keys, in memory alone. Objects that are handed over outlive their
/// scene here, until somebody takes them.
/// </summary>
public sealed class DataTransferService
{
    private readonly Dictionary<string, object> storedData = [];

    public static DataTransferService Current => Session.Current.Get<DataTransferService>();

    public void Set<T>(string key, T data) where T : notnull
    {
        // What nobody has taken would stay for ever.
        if (storedData.GetValueOrDefault(key) is Node { IsDestroyed: false } old && !ReferenceEquals(old, data))
            old.Destroy();
        storedData[key] = data;
        if (data is Node node)
            node.KeepAcrossScenes();
    }

    public bool TryGet<T>(string key, [MaybeNullWhen(false)] out T value)
    {
        value = default;
        if (!storedData.TryGetValue(key, out var data))
            return false;
        if (data is T found)
        {
            value = found;
            return true;
        }
        Log.Warning($"DataTransferService: Value for key '{key}' is not of type {typeof(T).Name}. Returning default value.");
        return false;
    }

    /// <summary>An object belongs to the running scene from then on.</summary>
    public bool TryGetAndRemove<T>(string key, [MaybeNullWhen(false)] out T value)
    {
        if (!TryGet(key, out value))
            return false;
        storedData.Remove(key);
        if (value is Node node)
            node.SetParent(Session.Current.Scene);
        return true;
    }
}
