using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// What a stage or scene hands on to a later one: values under keys, in memory alone, and for each child its own. Objects that are
/// handed over (or components, or lists of both) outlive their scene here, unseen, until somebody takes them.
/// </summary>
public interface IDataTransferService
{
    void Set<T>(string key, T data) where T : notnull;

    bool TryGet<T>(string key, [MaybeNullWhen(false)] out T value);

    /// <summary>Its objects belong to the running scene from then on.</summary>
    bool TryGetAndRemove<T>(string key, [MaybeNullWhen(false)] out T value);
}
