namespace Zudadezadar.Gameplay.Shared;

/// <summary>On the root of a place, it hands out whatever the place has.</summary>
public sealed class GlobalReferencesHolder : Utility.Singleton<GlobalReferencesHolder>
{
    /// <summary>None in a place without one.</summary>
    public static ReferencesHolder? ReferencesHolder => Instance?.Node.GetOrAdd<ReferencesHolder>();
}
