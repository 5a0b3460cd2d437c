using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>A helper of a place that also hands out what lies below it.</summary>
public abstract class ReferencesHolderSingleton<THolderType> : Utility.Singleton<THolderType> where THolderType : ReferencesHolderSingleton<THolderType>
{
    private ReferencesHolder ReferencesHolder => field ??= Node.GetOrAdd<ReferencesHolder>();

    public static bool TryGetReference<T>([NotNullWhen(true)] out T? component) where T : Component
    {
        component = null;
        if (Instance is { } holder)
            return holder.ReferencesHolder.TryGetStoredReference(out component);
        ConsoleLogger.LogWarning("THolderType: Instance is not found!");
        return false;
    }
}
