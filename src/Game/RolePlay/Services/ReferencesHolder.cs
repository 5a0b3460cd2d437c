using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Hands out the parts of what lies below it by their kind: those that were named for it first, then whatever is found there.
/// </summary>
public sealed class ReferencesHolder : Component
{
    private readonly List<Component> additionallyRequestedComponents = [];

    public IReadOnlyList<Component> StoredReferences { get; init; } = [];

    public bool TryGetStoredReference<T>([NotNullWhen(true)] out T? found, bool logNotFound = true, bool logMultipleReferencesFound = true) where T : Component
    {
        found = StoredReferences.Concat(additionallyRequestedComponents).OfType<T>().FirstOrDefault(static component => !component.IsDestroyed);
        if (found != null)
            return true;
        T[] below = [.. Node.AllBelow<T>()];
        if (below.Length > 1 && logMultipleReferencesFound)
            LogMultipleReferences(below);
        if (below.Length > 0)
            additionallyRequestedComponents.Add(found = below[0]);
        else if (logNotFound)
            ConsoleLogger.LogError($"{typeof(T).Name} not found in references holder", this);
        return found != null;
    }

    private void LogMultipleReferences<T>(IReadOnlyList<T> found) where T : Component
    {
        const string frame = "------------------";
        ConsoleLogger.LogError(frame);
        ConsoleLogger.LogError($"{GetType()}: Multiple {typeof(T).Name} found in children, wrong component reference can be returned, add required component to the stored references array", this);
        foreach (var component in found)
            ConsoleLogger.LogError($"{GetType()}: Reference found in {component.Node.Name} gameobject", component);
        ConsoleLogger.LogError(frame);
    }
}
