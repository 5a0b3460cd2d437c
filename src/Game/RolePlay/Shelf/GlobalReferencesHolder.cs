namespace Zudadezadar.Gameplay.Shared;

/// <summary>That of the whole place.</summary>
public sealed class GlobalReferencesHolder : ReferencesHolderSingleton<GlobalReferencesHolder>;
