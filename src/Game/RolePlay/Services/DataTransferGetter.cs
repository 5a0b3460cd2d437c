using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Reads one value that was handed on: its key and its type stand in one place.</summary>
public sealed class DataTransferGetter<T>(string key)
{
    public string Key => key;

    /// <summary>Off: others can still read it.</summary>
    public bool RemoveDataAfterGetting { get; init; } = true;

    public bool TryGetData([MaybeNullWhen(false)] out T data) =>
        RemoveDataAfterGetting ? DataTransferService.Current.TryGetAndRemove(key, out data) : DataTransferService.Current.TryGet(key, out data);

    /// <summary>For what must be there. If it isn't, the log names who has asked.</summary>
    public T? GetData(object? context = null)
    {
        if (TryGetData(out var data))
            return data;
        ConsoleLogger.LogWarning($"Failed to get transfer data of type {typeof(T).Name}.", context);
        return default;
    }
}
