/*
 * Gives static access to the components stored in the holder of the current instance. Without an
 * instance, the lookup logs a warning with the name of the holder type and returns false, with a
 * null component.
 */
using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>A helper of a place that has a holder.</summary>
public abstract class ReferencesHolderSingleton<THolderType> : Utility.Singleton<THolderType> where THolderType : ReferencesHolderSingleton<THolderType>
{
    public required ReferencesHolder ReferencesHolder { get; init; }

    public static bool TryGetReference<T>([NotNullWhen(true)] out T? component) where T : Component
    {
        component = null;
        if (Instance is { } holder)
            return holder.ReferencesHolder.TryGetStoredReference(out component);
        ConsoleLogger.LogWarning($"{typeof(THolderType).Name}: Instance is not found!");
        return false;
    }
}
